import { openInbox as chooseEmailApp } from 'react-native-email-link';

import type { OpenInbox } from './contract';

export const openInbox: OpenInbox = async () => {
  try {
    await chooseEmailApp();
  } catch (error) {
    console.log('No e-mail app could be opened', error);
  }
};
