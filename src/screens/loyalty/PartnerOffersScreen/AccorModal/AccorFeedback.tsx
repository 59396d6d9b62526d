/*
 * Turns the outcome of an exchange into a title, a text and one button: a failure offers another
 * try, and any other state closes the sheet.
 */
import { i18n } from '@/localisation';
import { SheetOutcome } from '@/screens/loyalty/components/SheetOutcome';
import type { MoveOutcome } from '@/screens/loyalty/movePoints';

type AccorFeedbackProps = {
  outcome: MoveOutcome['state'];
  message: string;
  onClose: () => void;
  tryAgain: () => void;
};

/** The outcome of an exchange, in place of the form. */
export function AccorFeedback({ outcome, message, onClose, tryAgain }: AccorFeedbackProps) {
  // A cancelled exchange would count as a success here, so the caller has to hold it back, as
  // AccorModal does.
  const isError = outcome === 'failed';
  const button = isError
    ? { testId: 'feedback-error', text: i18n.t('accorModal.errorCTA'), onPressHandler: tryAgain }
    : {
        testId: 'feedback-success',
        text: i18n.t('accorModal.successCTA'),
        onPressHandler: onClose,
      };
  const title = i18n.t(isError ? 'accorModal.error' : 'accorModal.success');
  return <SheetOutcome isError={isError} title={title} text={message} button={button} />;
}
