import type { ShowAlert } from './contract';

export const showAlert: ShowAlert = (title, message) => window.alert([title, message].join('\n'));
