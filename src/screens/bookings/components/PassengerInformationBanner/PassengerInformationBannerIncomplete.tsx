/*
 * Draws a warning heading and, depending on where the banner is and how many passengers lack
 * information, a list, an explanation or a button below it. Off the dashboard with some missing,
 * the heading unfolds the list and the button opens the form. On the dashboard the heading itself
 * opens the form, and the button appears only if all are missing. Off the dashboard with all
 * missing, the heading can't be pressed and the button is the way in. The counts are derived from
 * the passengers on each render; the sole state is whether the list is folded.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button, ButtonSize, ButtonTypes } from '@/components/shared/Button';
import { Collapsible } from '@/components/shared/Collapsible';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { getPassengerName, hasMissingPassengerInformation } from '@/data/bookings/rules';
import type { BookingPassenger } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { styles } from './PassengerInformationBanner.styles';

const { ErrorRed, SuccessGreen } = Colours.Messaging;

type PassengerInformationBannerIncompleteProps = {
  /**
   * Drawn in the order given, so the caller must sort it. It must not be empty: 0 missing of 0
   * would count as all missing.
   */
  passengers: BookingPassenger[];
  onOpen: () => void;
  displayingInDashboard: boolean;
  /**
   * Ignored unless displayingInDashboard is true.
   */
  addBorder: boolean;
};

export function PassengerInformationBannerIncomplete({
  passengers,
  onOpen,
  displayingInDashboard,
  addBorder,
}: PassengerInformationBannerIncompleteProps) {
  // Matters only while `folds` is true. Otherwise no list is drawn and the heading doesn't change
  // it.
  const [collapsed, setCollapsed] = useState(true);
  const missing = passengers.filter(hasMissingPassengerInformation).length;
  const total = passengers.length;
  const isAllMissing = missing === total;
  // If all are missing, a list would repeat the same state for everyone, so the explanation takes
  // its place.
  const folds = !displayingInDashboard && !isAllMissing;

  // Built once and placed either in a Touchable or in a plain View. The translation calls its
  // first number `complete`, but it receives the number of passengers who lack information: 1 of 3
  // gives "1/3", and a testID ending in -1-3.
  const heading = (
    <Heading
      testID={`passenger-information-banner-${missing}-${total}`}
      text={
        isAllMissing
          ? i18n.t('passengerInformationBannerIncomplete.shortTitle')
          : i18n.t('passengerInformationBannerIncomplete.title', { complete: missing, total })
      }
      arrow={isAllMissing ? undefined : getArrow(folds, collapsed)}
    />
  );
  // Used only when the heading is a Touchable, which means on the dashboard or when the list
  // folds. On the dashboard `folds` is false, so the press opens the form.
  const press = folds ? () => setCollapsed(!collapsed) : onOpen;

  // The two conditions below overlap on purpose in one case: on the dashboard with all missing,
  // both the heading and the button call onOpen. aria-expanded is left undefined when nothing
  // folds, so that screen readers don't announce a state that can't change.
  return (
    <View
      testID="passenger-information-banner-incomplete"
      style={[
        styles.incomplete,
        displayingInDashboard && (addBorder ? styles.insetInCard : styles.acrossCard),
      ]}
    >
      {displayingInDashboard || folds ? (
        <Touchable
          testID="passenger-information-banner-incomplete-toggle"
          aria-expanded={folds ? !collapsed : undefined}
          onPress={press}
        >
          {heading}
        </Touchable>
      ) : (
        <View testID="passenger-information-banner-incomplete-toggle">{heading}</View>
      )}

      {isAllMissing && (
        <CorvantaText
          testID="passenger-information-banner-incomplete-subtitle"
          textAlign="center"
          style={styles.description}
        >
          {i18n.t('passengerInformationBannerIncomplete.description')}
        </CorvantaText>
      )}
      {folds && (
        <Collapsible collapsed={collapsed}>
          <View
            role="list"
            testID="passenger-information-banner-incomplete-details"
            style={styles.passengers}
          >
            {passengers.map(passenger => (
              <Passenger key={passenger.id} passenger={passenger} />
            ))}
          </View>
        </Collapsible>
      )}
      {(!displayingInDashboard || isAllMissing) && (
        <Button
          text={i18n.t('passengerInformationBannerIncomplete.button')}
          variant={ButtonTypes.TERTIARY_BLUE}
          size={ButtonSize.SMALL}
          rightIcon="chevronRight"
          rightIconSize={13}
          testId="passenger-information-banner-incomplete-add"
          onPressHandler={onOpen}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * Right means that a press leads to another screen; down and up show whether the list is folded.
 * The caller skips this if all are missing, as the heading then has no arrow.
 */
function getArrow(folds: boolean, collapsed: boolean): IconName {
  if (!folds) return 'chevronRight';
  return collapsed ? 'chevronDown' : 'chevronUp';
}

type HeadingProps = { testID: string; text: string; arrow?: IconName };

/**
 * Without an arrow, the icon and text are centred together. With one, the text gets the free
 * width, so the arrow sits at the far edge and long titles wrap.
 */
const Heading = ({ testID, text, arrow }: HeadingProps) => (
  <View testID={testID} style={[styles.heading, !arrow && styles.centred]}>
    <Icon icon="warningTriangleFilled" color={ErrorRed} style={styles.warning} />
    <CorvantaText variant="BodyLBold" style={arrow && styles.title}>
      {text}
    </CorvantaText>
    {arrow && <Icon icon={arrow} width={16} />}
  </View>
);

/**
 * One row of the unfolded list, with a warning or a tick in front of the name.
 */
function Passenger({ passenger }: { passenger: BookingPassenger }) {
  const isMissing = hasMissingPassengerInformation(passenger);
  const name = getPassengerName(passenger);
  const state = isMissing
    ? i18n.t('passengerInformationBannerIncomplete.shortTitle')
    : i18n.t('passengerInformationBannerComplete.title');

  // The state is visible only as an icon and its colour. `accessible` merges the row into one
  // element, and the label adds the state in words, such as "Tomas Verhaege, Information
  // required".
  return (
    <View
      accessible
      role="listitem"
      aria-label={`${name}, ${state}`}
      testID="passenger-information-banner-incomplete-passenger"
      style={styles.passenger}
    >
      <Icon
        icon={isMissing ? 'warningTriangleFilled' : 'tickInCircleFilled'}
        width={16}
        color={isMissing ? ErrorRed : SuccessGreen}
      />
      <CorvantaText style={styles.title}>{name}</CorvantaText>
    </View>
  );
}
