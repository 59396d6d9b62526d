/*
 * Sample toasts for a states page, each playing over and over. Every sample passes its props
 * through one wrapper, which counts the rounds and draws the toast anew when the last one has slid
 * away.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { FeedbackMessage } from './FeedbackMessage';
import type { FeedbackMessageProps } from './FeedbackMessage';

/** Shows the toast again as soon as it has gone. */
function Toast(props: FeedbackMessageProps) {
  // The count is the toast's key, so each round mounts a fresh toast that starts from below. Under
  // an unchanged key the same text wouldn't slide in again.
  const [round, setRound] = useState(0);
  return (
    <View style={styles.foot}>
      <FeedbackMessage {...props} key={round} onAnimationEnded={() => setRound(round + 1)} />
    </View>
  );
}

/**
 * The toast sits at the bottom of this box, which clips it while it is moved down.
 */
const styles = StyleSheet.create({
  foot: { height: 160, overflow: 'hidden' },
});

const ignorePress = () => {};

export const specimens: Specimens = {
  success: { isWide: true, Draw: () => <Toast text="Your card has been removed." /> },
  error: {
    isWide: true,
    Draw: () => <Toast isError text="We couldn't save your details. Please try again." />,
  },
  'with a link below': {
    isWide: true,
    Draw: () => (
      <Toast
        isError
        text="E-mail address or password is wrong."
        link={{ text: 'Forgot password?', action: ignorePress }}
      />
    ),
  },
  'with a link in the message': {
    isWide: true,
    // The handler is what turns the brackets into a link; without it they would show as plain
    // text.
    Draw: () => (
      <Toast
        text="Saved. You can change it [in your settings](corvanta://dl/settings) at any time."
        onPressHyperLink={ignorePress}
      />
    ),
  },
  'long German text': {
    isWide: true,
    Draw: () => (
      <Toast
        isError
        text="Ihre Kundenkontodaten konnten nicht aktualisiert werden. Überprüfen Sie bitte die Internetverbindung und versuchen Sie es erneut."
      />
    ),
  },
};
