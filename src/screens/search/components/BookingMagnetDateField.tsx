import dayjs from 'dayjs';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';
import { useFontScale } from '@/platform/text';

import { FieldBox } from './FieldBox';
import type { FieldVariant } from './FieldBox';

type BookingMagnetDateFieldProps = {
  label?: string;
  /** Tells screen readers which date it is, where the page shows it without words. */
  spokenLabel?: string;
  value?: string;
  placeholder?: string;
  onPress?: () => void;
  clearable?: boolean;
  onClear?: () => void;
  variant?: FieldVariant;
  testID?: string;
};

const DATE_SELECTOR_DATE_FORMAT = 'ddd D MMM';

/** A date, formatted for display. */
export const showSearchDay = (day?: string) => day && dayjs(day).format(DATE_SELECTOR_DATE_FORMAT);

/** Enlarges the touch area of the small close button. */
const BM_FIELD_HITSLOP = { left: 10, right: 10, top: 10, bottom: 10 };

export function BookingMagnetDateField({
  label,
  spokenLabel = label,
  value,
  placeholder,
  onPress,
  clearable = false,
  onClear,
  variant = 'primary',
  testID = 'pressable',
}: BookingMagnetDateFieldProps) {
  const flexBasis = NARROWEST * useFontScale();
  const field = useRef<View>(null);
  const clear = () => {
    // The cross disappears, and the keyboard focus with it.
    field.current?.focus();
    onClear?.();
  };
  const shown = value ?? placeholder;
  return (
    <View style={[styles.field, { flexBasis }]}>
      <FieldBox
        ref={field}
        testID={`bookingMagnetField-${variant}-${testID}`}
        label={[value && spokenLabel, shown].filter(Boolean).join(' ')}
        variant={variant}
        onPress={onPress}
      >
        <View style={clearable && styles.besideCross}>
          {label && <CorvantaText variant="BodySBold">{label}</CorvantaText>}
          <CorvantaText
            numberOfLines={1}
            adjustsFontSizeToFit
            colour={value ? Colours.Greyscale.Charcoal : Colours.Greyscale.SteelGrey}
          >
            {shown}
          </CorvantaText>
        </View>
      </FieldBox>
      {clearable && (
        <Touchable
          testID="bookingMagnetField-clear"
          aria-label={[i18n.t('common.clear'), i18n.t('dateSelectorScreen.inbound')].join(' ')}
          hitSlop={BM_FIELD_HITSLOP}
          onPress={clear}
          style={styles.clear}
        >
          <Icon icon="cross" width={CROSS_SIZE} color={Colours.Greyscale.Black} />
        </Touchable>
      )}
    </View>
  );
}

const CROSS_SIZE = 16;

/** The longest date fits, cross included. In a narrower place the second field gets its own row. */
const NARROWEST = 138;

const styles = StyleSheet.create({
  field: { flexGrow: 1, flexShrink: 1, justifyContent: 'center' },
  besideCross: { paddingRight: CROSS_SIZE },
  /** Next to the pressable field instead of inside it, since a button can't contain another. */
  clear: { position: 'absolute', right: spaceTokens.s },
});
