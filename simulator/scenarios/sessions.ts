import { refusals } from '../userPool/refusals';
import type { Scenario } from './scenario';

/** Ways in which sessions end, and in which signing in fails. */
export const sessions = {
  'short-sessions': {
    title: 'Short sessions',
    description: 'New tokens expire after a minute, and the app renews them in the background.',
  },
  'session-refused': {
    title: 'Session refused',
    description:
      'The next renewal of a session is refused, and the app signs in with the stored password.',
    faults: [
      {
        service: 'userPool',
        operation: 'InitiateAuth',
        times: 1,
        kind: 'answer',
        answer: refusals.renewalRefused,
      },
    ],
  },
  'password-changed': {
    title: 'Password changed elsewhere',
    description:
      'Neither the session nor the stored password is accepted. The traveller continues as a guest.',
    faults: [
      {
        service: 'userPool',
        operation: 'InitiateAuth',
        kind: 'answer',
        answer: refusals.wrongPassword,
      },
    ],
  },
  'password-locked': {
    title: 'Too many wrong passwords',
    description: 'Every password is refused for now, even the right one.',
    faults: [
      {
        service: 'userPool',
        operation: 'InitiateAuth',
        kind: 'answer',
        answer: refusals.attemptsExceeded,
      },
    ],
  },
} satisfies Record<string, Scenario>;
