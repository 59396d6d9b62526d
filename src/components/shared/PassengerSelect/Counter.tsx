/*
 * Shows a count between a minus and a plus button. The count belongs to the parent: a press only
 * reports the wanted number, and the display changes once the parent passes a new one back. The
 * component's own state just notes that a button was pressed, which turns on the announcements.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { IconButton } from '@/components/shared/IconButton';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';

type CounterProps = {
  id: (base: string) => string;
  /** Says who is counted, from `describeHint`. */
  hint: object;
  count: number;
  onChange: (count: number) => void;
  canRemove: boolean;
  canAdd: boolean;
};

const step = { iconSize: 32, color: Colours.Core.CoreBlue };

/** A greyed out button still calls back, so that the parent can explain why. */
export function Counter({ id, hint, count, onChange, canRemove, canAdd }: CounterProps) {
  // Stays true after the first press. The initial count is therefore not announced, while later
  // ones are handed on, even if the parent changed them for another reason.
  const [isPressed, setIsPressed] = useState(false);
  useAnnouncement(isPressed ? String(count) : undefined);
  // The wanted number isn't limited here. At a count of 0, a call from the minus button asks for
  // -1, so the parent has to refuse or clamp it.
  const change = (wanted: number) => {
    setIsPressed(true);
    onChange(wanted);
  };
  return (
    <View style={styles.counter}>
      <IconButton
        {...step}
        {...hint}
        testId={id('ps-select-minus')}
        icon="minusInCircle"
        accessibilityLabel={i18n.t('passengerSelector.removePassenger')}
        disabled={!canRemove}
        onPress={() => change(count - 1)}
      />
      <CorvantaText testID={id('ps-select-count')} variant="BodyXLBold" aria-live="polite">
        {count}
      </CorvantaText>
      <IconButton
        {...step}
        {...hint}
        testId={id('ps-select-plus')}
        icon="plusInCircle"
        accessibilityLabel={i18n.t('passengerSelector.addPassenger')}
        disabled={!canAdd}
        onPress={() => change(count + 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 104,
  },
});
