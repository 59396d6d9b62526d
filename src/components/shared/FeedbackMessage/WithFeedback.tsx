import { Component, type ComponentProps, type ComponentType } from 'react';

import { Background } from '@/components/shared/Background';

import type { FeedbackRecord } from './feedback';
import { FeedbackMessage } from './FeedbackMessage';

/** What a wrapped screen receives beside its own properties. */
export type WithFeedbackProps = { setFeedbackState: (feedback: FeedbackRecord) => void };

type Options = Pick<
  ComponentProps<typeof Background>,
  'background' | 'drawUnderNavBar' | 'tabBarVisible'
>;

/** Gives a screen its background and a toast. Screens hang their navigation options on the class. */
export function WithFeedback<Props extends object>(
  Screen: ComponentType<Props & WithFeedbackProps>,
  { background, drawUnderNavBar, tabBarVisible }: Options = {},
) {
  return class Feedback extends Component<Props, FeedbackRecord> {
    static options: unknown;

    override state: FeedbackRecord = {};

    setFeedbackState = ({
      message,
      link,
      isError,
      hasBottomTabs,
      onPressHyperLink,
    }: FeedbackRecord) =>
      // Naming every field clears what the last message brought.
      this.setState({ message, link, isError, hasBottomTabs, onPressHyperLink });

    handleAnimationEnded = () => this.setState({ message: null });

    override render() {
      const { message, ...look } = this.state;
      return (
        <Background
          background={background}
          drawUnderNavBar={drawUnderNavBar}
          tabBarVisible={tabBarVisible}
        >
          <FeedbackMessage text={message} {...look} onAnimationEnded={this.handleAnimationEnded} />
          <Screen {...this.props} setFeedbackState={this.setFeedbackState} />
        </Background>
      );
    }
  };
}
