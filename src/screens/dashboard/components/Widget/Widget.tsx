/*
 * Draws an offer as a pressable card with texts and a picture, in the colours of the chosen
 * variant. A press runs the caller's action if there is a connection or the action works offline,
 * and otherwise opens the offline dialog. With large text the card becomes a column, so that the
 * texts get the full width and the picture moves below them.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { getImageAspectRatio } from '@/components/shared/getImageAspectRatio';
import { useIsTextLarge } from '@/components/shared/Pair';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { OfflineDialog } from '@/core/services/OfflineDialog';
import { useAppSelector } from '@/core/store/hooks';

import { styles as S } from './Widget.styles';
import { widgetVariants } from './widgetVariants';
import type { WidgetVariant } from './widgetVariants';

export type WidgetProps = {
  title: string;
  /**
   * An empty text counts as none, as with the note. Boolean keeps it from landing in the View as a
   * bare string, which React Native accepts only inside a Text.
   */
  subtitle?: string;
  note?: string;
  cta: string;
  asset: ImageSourcePropType;
  variant: WidgetVariant;
  onPress: () => void;
  /**
   * Swaps the arrow beside the call to action for a link icon. Opening the link is still up to
   * onPress.
   */
  isExternalLink?: boolean;
  /** Set if it works without a network. */
  availableOffline?: boolean;
  withMargin?: boolean;
  /**
   * The bare name, to which the tile adds its prefixes: lff gives widget-lff for the card and
   * widget-image-lff for the picture, while the call to action gets lff itself.
   */
  testID: string;
};

/** The tile used for all offers on the dashboard. */
export function Widget({
  title,
  subtitle,
  note,
  cta,
  asset,
  variant,
  onPress,
  isExternalLink = false,
  availableOffline = false,
  withMargin = true,
  testID,
}: WidgetProps) {
  const isConnected = useAppSelector(state => state.connectionState.isConnected);
  const isTextLarge = useIsTextLarge();
  const { background, color, ctaVariant } = widgetVariants[variant];

  // The connection comes from the selector above, so a change redraws the tile and the next press
  // goes by the new state.
  const press = () => {
    if (isConnected || availableOffline) onPress();
    else OfflineDialog(`navigateToWidget-${testID}`);
  };

  // Later styles win in these lists, so stacked has to follow card to turn its row into a column,
  // and wideTexts has to follow texts to replace the 56% width.
  return (
    <Touchable
      testID={`widget-${testID}`}
      pressedOpacity={CARD_PRESSED_OPACITY}
      onPress={press}
      style={[
        S.card,
        isTextLarge && S.stacked,
        { backgroundColor: background },
        withMargin && S.withMargin,
      ]}
    >
      <View style={[S.texts, isTextLarge && S.wideTexts]}>
        <View style={S.heading}>
          <CorvantaText variant="FunctionalHeadingS" colour={color} margin={spaceTokens.none}>
            {title}
          </CorvantaText>
          {Boolean(subtitle) && (
            <CorvantaText variant="BodyShortM" colour={color}>
              {subtitle}
            </CorvantaText>
          )}
          {Boolean(note) && (
            <CorvantaText variant="BodyS" colour={color}>
              {note}
            </CorvantaText>
          )}
        </View>
        <TextWithIcon
          testId={testID}
          textVariant="BodyLBold"
          colourVariant={ctaVariant}
          icon={isExternalLink ? 'link' : 'arrowInCircleRightFilled'}
          iconPosition="right"
        >
          {cta}
        </TextWithIcon>
      </View>
      <View style={[S.picture, isTextLarge && S.pictureBelow]}>
        <Image
          testID={`widget-image-${testID}`}
          source={asset}
          style={[S.image, { aspectRatio: getImageAspectRatio(asset) }]}
        />
      </View>
    </Touchable>
  );
}

/** The column of tiles. */
export const Widgets = ({ children }: { children: ReactNode }) => (
  <View style={S.column}>{children}</View>
);
