/*
 * Draws one row for a passenger type, with its title, age band, and either a counter or a radio
 * button. The row holds no count of its own: a press sends the wanted count to onChange, and the
 * display changes once the parent passes a new passengerCount. An error message and a hint follow
 * below the controls when they are given.
 */
import { isValidElement, useId } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { RadioButton } from '@/components/shared/RadioButton';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { describeHint } from '@/platform/roles';

import { Counter } from './Counter';
import { PassengerError } from './PassengerError';
import { getAgeBandKey } from './texts';
import type { PassengerRowType } from './texts';
import { PassengerType } from './types';
import type { PassengerErrorType } from './types';

export type PassengerSelectProps = {
  type: PassengerRowType;
  passengerCount: number;
  /**
   * Called with the requested count, even one that isn't allowed, so that the parent can explain
   * why.
   */
  onChange: (count: number) => void;
  /**
   * Selects the wheelchair age band for the types that have one; youth, for example, falls back to
   * its normal text. It also adds the icon to the title, except for companions.
   */
  isWheelchair?: boolean;
  /** True if removing IS allowed. Otherwise the icon is greyed out. */
  minusDisabled?: boolean;
  /** True if adding IS allowed. Otherwise the icon is greyed out. */
  plusDisabled?: boolean;
  /**
   * Appended to the test IDs, so that 'adult' turns ps-select into ps-select-adult. Without it,
   * several rows on one screen share the same IDs.
   */
  testId?: string;
  /** Must be an element; plain texts aren't shown. */
  info?: ReactNode;
  /**
   * An empty text means no error, whatever errorType says.
   */
  error?: string;
  errorType?: PassengerErrorType;
  /**
   * Offers a choice between none and one instead of a counter. Any count above zero shows as
   * checked, and pressing it then requests 0, so 3 becomes 0 and not 2.
   */
  showAsRadio?: boolean;
};

export function PassengerSelect({
  type,
  passengerCount,
  onChange,
  isWheelchair = false,
  minusDisabled = false,
  plusDisabled = false,
  testId,
  info,
  error = '',
  errorType,
  showAsRadio = false,
}: PassengerSelectProps) {
  // Also handed to Counter and PassengerError, so that their test IDs can get the same suffix as
  // the row's.
  const id = (base: string) => (testId ? `${base}-${testId}` : base);
  // Links the title element to the hint built by describeHint. useId keeps the ID different for
  // each row, which a fixed string would not.
  const titleId = useId();
  const title = i18n.t(`passengerSelector.${type}`);

  return (
    <View testID={id('ps-select')} style={styles.row}>
      <View style={styles.line}>
        <View style={styles.texts}>
          <View style={styles.title}>
            <CorvantaText id={titleId} testID={id('ps-select-title')} variant="BodyLBold">
              {title}
            </CorvantaText>
            {isWheelchair && type !== PassengerType.Companion && (
              <Icon icon="wheelChair" color={Colours.Greyscale.Black} />
            )}
          </View>
          <CorvantaText
            testID={id('ps-select-sub-title')}
            variant="BodyM"
            colour={Colours.Greyscale.SteelGrey}
          >
            {i18n.t(getAgeBandKey(type, isWheelchair))}
          </CorvantaText>
        </View>
        {showAsRadio ? (
          <RadioButton
            testID={id('ps-select-radio')}
            aria-label={title}
            variant="light"
            checked={passengerCount > 0}
            disabled={minusDisabled && plusDisabled}
            onPress={() => onChange(passengerCount > 0 ? 0 : 1)}
          />
        ) : (
          <Counter
            id={id}
            hint={describeHint(title, [titleId])}
            count={passengerCount}
            onChange={onChange}
            canRemove={minusDisabled}
            canAdd={plusDisabled}
          />
        )}
      </View>
      {error !== '' && (
        <View testID={id('ps-select-error')} style={styles.hint}>
          <PassengerError id={id} error={error} errorType={errorType} />
        </View>
      )}
      {isValidElement(info) && (
        <View testID={id('ps-select-info')} style={styles.hint}>
          {info}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-start',
    marginTop: spaceTokens.m,
    paddingBottom: spaceTokens.m,
    borderBottomWidth: 1,
    borderBottomColor: Colours.Greyscale.CloudGrey,
    backgroundColor: Colours.Greyscale.White,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
  },
  texts: { flexShrink: 1, width: 200 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.xxs },
  hint: { width: '100%', marginVertical: spaceTokens.m },
});
