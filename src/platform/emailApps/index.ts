import { openInbox as chooseEmailApp } from 'react-native-email-link';

import { i18n } from '@/localisation';

import type { OpenInbox } from './contract';

export const openInbox: OpenInbox = async () => {
  try {
    await chooseEmailApp({
      title: i18n.t('verifyEmail.openEmailApp'),
      message: i18n.t('verifyEmail.chooseEmailApp'),
      cancelLabel: i18n.t('common.cancel'),
    });
  } catch (error) {
    console.log('No e-mail app could be opened', error);
  }
};
