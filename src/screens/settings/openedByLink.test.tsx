/*
 * Checks that screens opened above the tabs, as a link does, close with their own button and
 * reveal the screen below, although they get no `onContinue` here.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { GDPRSplashScreen, MoreScreen, WhatsNewScreen } from '@/core/navigation/names';
import { mergeOptions, push, showModal } from '@/core/navigation/navigator';
import { getTabs, TAB_MORE } from '@/core/navigation/tabs';

import { aPhone } from '../../../tests/aPhone';

const phone = aPhone();

/** At the start these screens are followed by the tabs, but a link opens them above the tabs. */
test.each([
  [GDPRSplashScreen, 'OK'],
  [WhatsNewScreen, 'Skip'],
] as const)('%s opened by a link is closed by "%s"', async (name, button) => {
  await phone.show(getTabs());
  await act(async () => mergeOptions(MoreScreen, { bottomTabs: { currentTabIndex: TAB_MORE } }));

  // Both ways of opening run in turn on the same phone, so the first has to be closed before the
  // second starts.
  for (const open of [() => push(MoreScreen, { name }), () => showModal({ name })]) {
    await act(open);
    fireEvent.press(screen.getByRole('button', { name: button }));
    await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(MoreScreen));
  }
});
