/*
 * Shows the switch in both positions, along with other parts of the older kit: the toggle row, the
 * settings row and the view that fades in. The handlers do nothing, as these samples only show how
 * the parts look and move.
 */
import chevron from '@/assets/icons/chevron.png';
import information from '@/assets/icons/information.png';
import { FadeInView } from '@/components/legacy/FadeInView';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { SettingsRow } from '@/components/legacy/SettingsRow';
import { BACKGROUND_COLOUR_LIGHT } from '@/components/legacy/theme';
import { ToggleRow } from '@/components/legacy/ToggleRow';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaSwitch } from './CorvantaSwitch';

/**
 * Serves as a long label for the switch and as the subtitle of the toggle row, to show how they
 * cope with it.
 */
const german = 'Benachrichtigungen über Änderungen Ihrer Reise erhalten';

const ground = BACKGROUND_COLOUR_LIGHT;

export const specimens: Specimens = {
  off: {
    isWide: true,
    // Without `isOn` the switch starts off. It can still be pressed, because it keeps its own
    // state.
    Draw: () => (
      <CorvantaSwitch accessibilityLabel="Journey alerts" onSwitchChange={() => {}}>
        Journey alerts
      </CorvantaSwitch>
    ),
  },
  on: {
    isWide: true,
    // The long label competes with the switch for the width of the row.
    Draw: () => (
      <CorvantaSwitch isOn accessibilityLabel={german} onSwitchChange={() => {}}>
        {german}
      </CorvantaSwitch>
    ),
  },
  'toggle row': { ground, Draw: () => <ToggleRow title="Angebote" subtitle={german} value /> },
  'settings row': {
    ground,
    Draw: () => (
      <SettingsRow
        id="language"
        title="Language"
        subTitle="English"
        iconLeft={information}
        iconRight={chevron}
        onPress={() => {}}
      />
    ),
  },
  'signing out': {
    ground,
    // The same row while `authenticating` is set, here without a subtitle or icons.
    Draw: () => <SettingsRow id="logout" title="Sign out" authenticating onPress={() => {}} />,
  },
  'fades in': {
    Draw: () => (
      <FadeInView>
        <LegacyCorvantaText>Welcome back</LegacyCorvantaText>
      </FadeInView>
    ),
  },
};
