/*
 * Draws a full-height sheet of guidance for travellers using Amsterdam or Rotterdam. The flag for
 * the station picks a few texts, and the others are shared by both. Small components below the
 * main one turn translation keys into headings, bold lines, paragraphs and closing times, so the
 * body reads as a list of keys in display order. Whether the sheet is open is the caller's state.
 */
import { ScrollView, View } from 'react-native';

import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { PictogramName } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

import { styles as S } from './TravelInfo.styles';

const { CoreNavy } = Colours.Core;

export type TravelInfoProps = {
  /**
   * The sheet doesn't hide itself: `onClose` has to lead the caller to pass false here.
   */
  show: boolean;
  /** Whether to show the guidance for Amsterdam instead of Rotterdam. */
  isAmsLeg: boolean;
  onClose: () => void;
};

/** Explains how to get from the street to the train, and when to be there. */
export function TravelInfo({ show, isAmsLeg, onClose }: TravelInfoProps) {
  // This becomes the first part of a translation key, so both values must match the keys exactly:
  // for Rotterdam the title is 'rotterdam.travelInfo.title'. Keys that start with
  // 'amsterdam.rotterdam.' belong to both stations and stay the same whichever is chosen.
  const station = isAmsLeg ? 'amsterdam' : 'rotterdam';

  return (
    <CorvantaActionSheet
      testID="ams_rot_travel_info"
      isVisible={show}
      fullHeight
      showCloseButton
      closeOnTouchBackdrop={false}
      onClose={onClose}
    >
      <ScrollView style={S.scrollView}>
        <View style={S.titleBlock}>
          <Pictogram icon="amsterdamDark" size={64} />
          <CorvantaText
            testID="title"
            role="heading"
            variant="FunctionalHeadingM"
            colour={CoreNavy}
            textAlign="center"
            margin={spaceTokens.xs}
            style={S.title}
          >
            {i18n.t(`${station}.travelInfo.title`)}
          </CorvantaText>
          <CorvantaText colour={Colours.Greyscale.Black} textAlign="center">
            {i18n.t(`${station}.travelInfo.subTitle`)}
          </CorvantaText>
        </View>

        <View style={S.content}>
          <Heading id="amsterdam.rotterdam.travelInfo.using.title" pictogram="ticketGateDark" />
          <Text id={`${station}.travelInfo.using.description`} />
          <BoldLine id="amsterdam.rotterdam.travelInfo.using.mobile" />
          <Text id="amsterdam.rotterdam.travelInfo.using.mobile.description1" />
          <Text id="amsterdam.rotterdam.travelInfo.using.mobile.description2" />
          <Text id="amsterdam.rotterdam.travelInfo.using.mobile.description3" />
          <Text id="amsterdam.rotterdam.travelInfo.using.mobile.description4" />
          <View style={S.divider} />

          <Heading id="amsterdam.rotterdam.travelInfo.departure.title" pictogram="trainDark" />
          <Text id="amsterdam.rotterdam.travelInfo.departure.description1" />
          <Text id={`${station}.travelInfo.departure.description2`} />
          <BoldLine id="amsterdam.rotterdam.travelInfo.departure.before.corvanta" />
          <ClosingTime travelClass="standard" />
          <ClosingTime travelClass="orbelle" />
          <View style={S.divider} />

          <Heading id="amsterdam.rotterdam.travelInfo.business.lounge" pictogram="loungeDark" />
          <Text id="amsterdam.rotterdam.travelInfo.business.description1" />
          <Text id="amsterdam.rotterdam.travelInfo.business.description2" />
          <BoldLine id="amsterdam.rotterdam.travelInfo.business.lounge.opening" />
          <Text id="amsterdam.rotterdam.travelInfo.business.lounge.opening.mon.fri" />
          <Text id="amsterdam.rotterdam.travelInfo.business.lounge.opening.sat.sun" />
        </View>
      </ScrollView>
    </CorvantaActionSheet>
  );
}

/**
 * With `TranslationKey` instead of a string, the type checker rejects a key that doesn't exist.
 * That covers the keys built from `station` too, since it can have just two values.
 */
type TextOf = { id: TranslationKey };

/**
 * The heading role lets a screen reader move from section to section. This and the next two
 * components are constants defined after `TravelInfo`, which works because it reads them when it
 * renders, once the module has loaded.
 */
const Heading = ({ id, pictogram }: TextOf & { pictogram: PictogramName }) => (
  <View style={S.centredItem}>
    <CorvantaText role="heading" variant="FunctionalHeadingXS" colour={CoreNavy} textAlign="center">
      {i18n.t(id)}
    </CorvantaText>
    <Pictogram icon={pictogram} size={48} />
  </View>
);

const Text = ({ id }: TextOf) => <CorvantaText>{i18n.t(id)}</CorvantaText>;

/**
 * Stands out by weight alone. It has no heading role, so a screen reader treats it as ordinary
 * text.
 */
const BoldLine = ({ id }: TextOf) => <CorvantaText variant="BodyLBold">{i18n.t(id)}</CorvantaText>;

/** How long before departure the ticket checks close. */
function ClosingTime({ travelClass }: { travelClass: 'standard' | 'orbelle' }) {
  // Without `as const` the key would widen to a string, and `Text` would reject the one built from
  // it. The label and its time share a stem: 'standard' leads to '...before.standard' and
  // '...before.standard.time', so another travel class needs both translations.
  const id = `amsterdam.rotterdam.travelInfo.departure.before.${travelClass}` as const;
  return (
    <View style={S.row}>
      <CorvantaText style={S.travelClass}>{i18n.t(id)}</CorvantaText>
      <Text id={`${id}.time`} />
    </View>
  );
}
