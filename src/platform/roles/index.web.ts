import type { SpokenRoles } from './contract';

export const spokenAs: SpokenRoles = {
  imageButton: { role: 'button' },
  adjustable: { role: 'switch' },
  summary: { role: 'button' },
};
