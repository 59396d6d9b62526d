import { refusals } from '../userPool/refusals';
import type { Scenario } from './scenario';

/** Ways in which sessions end, and in which signing in fails. */
export const sessions = {
  'short-sessions': {
    title: 'Short sessions',
    description: 'New tokens live for a minute, then the app renews them unseen.',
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
      'Neither session nor stored password are accepted: the traveller goes on as a guest.',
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
    description: 'The user pool takes no password for now.',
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
