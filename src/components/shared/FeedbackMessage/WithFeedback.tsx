/*
 * Wraps a screen in a background and, inside that, the provider that draws its toasts.
 */
import type { ComponentProps, ComponentType } from 'react';

import { Background } from '@/components/shared/Background';

import { FeedbackStateProvider } from './FeedbackState';

/**
 * Taken from the background's own props, so the types can't drift apart.
 */
type Options = Pick<
  ComponentProps<typeof Background>,
  'background' | 'drawUnderNavBar' | 'tabBarVisible'
>;

/** Gives a screen a background and a toast. Anything inside can show it with `useFeedbackState`. */
export function WithFeedback<Props extends object>(
  Screen: ComponentType<Props>,
  { background, drawUnderNavBar, tabBarVisible }: Options = {},
) {
  // Each call makes a new component type. Call it once outside rendering, or the screen would be
  // mounted afresh and lose its state.
  return function Feedback(props: Props) {
    return (
      <Background
        background={background}
        drawUnderNavBar={drawUnderNavBar}
        tabBarVisible={tabBarVisible}
      >
        <FeedbackStateProvider>
          <Screen {...props} />
        </FeedbackStateProvider>
      </Background>
    );
  };
}
