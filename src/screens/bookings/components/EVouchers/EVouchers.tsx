/*
 * Renders a sheet with an icon, a heading, a list of bullet points and a footer that can contain
 * links. It keeps no state: the parent decides through `show` whether the sheet is open, and has
 * to change that value itself when `onClose` is called.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { HyperLinkText } from '@/components/shared/HyperLinkText';
import { Icon } from '@/components/shared/Icon';
import { InformationSheet } from '@/components/shared/InformationSheet';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { BulletPoint } from '@/screens/bookings/components/BulletPoint';

import { styles as S } from './EVouchers.styles';

const { CoreNavy } = Colours.Core;

/**
 * The order here is the order on the screen. The keys also serve as React keys, so they must
 * differ. `as const` keeps them as literal types instead of plain strings, which lets i18n.t check
 * them.
 */
const POINTS = [
  'eVoucherScreen.option1',
  'eVoucherScreen.option2',
  'eVoucherScreen.option3',
  'eVoucherScreen.option4',
  'eVoucherScreen.option5',
  'eVoucherScreen.option6',
] as const;

export type EVouchersProps = { show: boolean; onClose: () => void };

/**
 * Explains what e-vouchers can be used for, how long they are valid, and how they are delivered.
 */
export const EVouchers = ({ show, onClose }: EVouchersProps) => (
  <InformationSheet show={show} onClose={onClose}>
    <View style={S.texts}>
      <Icon icon="infoFilled" width={64} color={CoreNavy} style={S.icon} />
      <CorvantaText
        role="heading"
        variant="FunctionalHeadingS"
        colour={CoreNavy}
        textAlign="center"
      >
        {i18n.t('eVoucherScreen.title')}
      </CorvantaText>
      {POINTS.map(point => (
        <BulletPoint key={point}>
          <CorvantaText>{i18n.t(point)}</CorvantaText>
        </BulletPoint>
      ))}
      <HyperLinkText
        string={i18n.t('eVoucherScreen.footer')}
        linkColour={Colours.Shades.BlueShade20}
      />
    </View>
  </InformationSheet>
);
