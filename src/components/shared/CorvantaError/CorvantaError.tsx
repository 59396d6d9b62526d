/*
 * Draws a centred column with an optional pictogram, a heading, an optional body and an optional
 * button. The heading and the button have default texts, so the component also works without
 * props. Title and body are joined to one sentence pair for iOS, "A. B", or just "A" without a
 * body. Android passes an empty list instead of skipping the call, because a hook has to run at
 * every render.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { PictogramName } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { useSpokenNews } from '@/components/shared/useSpokenNews';
import { isIOS } from '@/config/device';
import { i18n } from '@/localisation';

export type CorvantaErrorProps = {
  pictogram?: PictogramName;
  /**
   * The default, a general service error, applies if this is undefined, as when `useOfflineText`
   * returns an empty object.
   */
  title?: string;
  body?: string;
  /**
   * Also the button's accessibility label. It has no effect without `onPress`.
   */
  ctaLabel?: string;
  /** Without it there is no button. */
  onPress?: () => void;
};

/** An error that fills the screen when there is nothing else to show. */
export function CorvantaError({
  pictogram,
  title = i18n.t('cognito.error.serviceError'),
  body,
  ctaLabel = i18n.t('common.goBack'),
  onPress,
}: CorvantaErrorProps) {
  // Android reads it out because of `aria-live`.
  useSpokenNews(isIOS ? [[title, body].filter(Boolean).join('. ')] : []);
  // A part that is left out takes no space, since `gap` lies only between children that are drawn.
  return (
    <View role="alert" aria-live="polite" style={styles.view} testID="corvanta-error">
      {pictogram && <Pictogram icon={pictogram} size={64} />}
      <CorvantaText
        role="heading"
        variant="BrandBlackHeadingS"
        colour={Colours.Core.CoreNavy}
        textAlign="center"
        margin={spaceTokens.none}
      >
        {title}
      </CorvantaText>
      {body && <CorvantaText textAlign="center">{body}</CorvantaText>}
      {onPress && (
        <Button
          text={ctaLabel}
          accessibilityLabel={ctaLabel}
          testId="corvanta-error-cta"
          onPressHandler={onPress}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * The view centres its children, so the button needs `alignSelf` to get the full width.
 */
const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.l,
    padding: spaceTokens.l,
    backgroundColor: Colours.Greyscale.White,
  },
  button: { alignSelf: 'stretch' },
});
