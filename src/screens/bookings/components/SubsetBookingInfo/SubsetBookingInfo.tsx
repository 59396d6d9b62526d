import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { HyperLinkText } from '@/components/shared/HyperLinkText';
import { Icon } from '@/components/shared/Icon';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';

import { styles as S } from './SubsetBookingInfo.styles';

export type SubsetBookingInfoProps = {
  title: string;
  /** Like `linkCopy`, it can contain [text](address) links and <bold> passages. */
  description: string;
  linkCopy?: string;
  onPress?: () => void;
};

/** Says that a booking's passengers no longer all travel together. */
export function SubsetBookingInfo({
  title,
  description,
  linkCopy,
  onPress,
}: SubsetBookingInfoProps) {
  const content = (
    <>
      <Icon icon="information" style={S.subsetIcon} />
      <View style={S.subsetAlertInnerContainer}>
        <CorvantaText variant="BodyLBold">{title}</CorvantaText>
        <HyperLinkText string={description} />
        {linkCopy && <HyperLinkText string={linkCopy} style={S.subsetBody} />}
      </View>
      {onPress && <Icon icon="chevronRight" style={S.chevronIcon} />}
    </>
  );
  const box = { testID: 'subset-booking-info', style: S.subsetAlertContainer };

  // Only a button if it can be pressed. Otherwise screen readers couldn't reach its links.
  return onPress ? (
    <Touchable {...box} pressedOpacity={CARD_PRESSED_OPACITY} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View {...box}>{content}</View>
  );
}
