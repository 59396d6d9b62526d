import { Component, type ComponentProps, type ComponentType } from 'react';

import { Background } from '@/components/shared/Background';

import type { Feedback } from './feedback';
import { FeedbackMessage } from './FeedbackMessage';

/** What a wrapped screen receives beside its own properties. */
export type WithFeedbackProps = { setFeedbackState: (feedback: Feedback) => void };

type Options = Pick<
  ComponentProps<typeof Background>,
  'background' | 'drawUnderNavBar' | 'tabBarVisible'
>;

/** Gives a screen its background and a toast. Screens hang their navigation options on the class. */
export function WithFeedback<Props extends object>(
  Screen: ComponentType<Props & WithFeedbackProps>,
  { background, drawUnderNavBar, tabBarVisible }: Options = {},
) {
  return class FeedbackScreen extends Component<Props, Feedback> {
    static options: unknown;

    override state: Feedback = {};

    setFeedbackState = ({ message, link, isError, hasBottomTabs, onPressHyperLink }: Feedback) =>
      this.setState({ message, link, isError, hasBottomTabs, onPressHyperLink });

    handleAnimationEnded = () =>
      this.setState({ message: null, isError: false, hasBottomTabs: true });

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
