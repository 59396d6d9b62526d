/*
 * Shows the choice of e-mail apps with texts in the app's language.
 */
import { openInbox as chooseEmailApp } from 'react-native-email-link';

import { isAndroid } from '@/config/device';
import { i18n } from '@/localisation';

import type { OpenInbox } from './contract';

export const openInbox: OpenInbox = async () => {
  try {
    await chooseEmailApp({
      // Android shows no message, so there the question is the title.
      title: i18n.t(isAndroid ? 'verifyEmail.chooseEmailApp' : 'verifyEmail.openEmailApp'),
      message: i18n.t('verifyEmail.chooseEmailApp'),
      cancelLabel: i18n.t('common.cancel'),
    });
  } catch (error) {
    // The error ends here, so the promise resolves even if no app opened, and callers can't tell
    // the difference.
    console.log('No e-mail app could be opened', error);
  }
};
