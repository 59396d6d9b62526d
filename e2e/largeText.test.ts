/*
 * Shows many screens at double text size in a small window and requires that `findLostTexts` finds
 * nothing on each. One session runs through all of them: it signs in, checks the tabs, opens the
 * screens in German, and changes the market to France only at the end for those that are longer in
 * French. A separate test narrows a single line to find the smallest size that its text shrinks
 * to.
 */
import type { Page } from 'playwright-core';

import type { ScreenName } from '@/core/navigation/names';

import { sampleCustomers, SAMPLE_PASSWORD } from '../simulator/samples/customers';
import { openScreen, startAsGuest, trackingAnswered } from './steps';
import { seeEqual, test, Traveller } from './traveller';

/**
 * Used for the bar in the address as well as for the limit in `findLostTexts`, so the two can't
 * drift apart.
 */
const HOME_BAR = 48;

const booking = { pnr: 'NWTC42', searchType: 'UPCOMING_BOOKINGS' } as const;
const days = { startDate: '2030-05-27', endDate: '2030-06-03' };

/**
 * The text is what the test waits for before it measures, and `passProps` is what the screen is
 * opened with.
 */
type LargeScreen = [name: ScreenName, text: string | RegExp, passProps?: object];

/** Those with the most text beside each other, and a text that shows that each is complete. */
const screens: LargeScreen[] = [
  ['BookingDetailsScreen', 'Reiseverlauf', booking],
  ['JourneyBreakdownScreen', 'Paris Nord', { ...booking, defaultOpenDirection: 'outbound' }],
  ['TicketsScreen', 'Sitzplatz', booking],
  ['BookingConfirmationScreen', /Bestätigung/, { ...booking, email: 'nora.whitcombe@example.com' }],
  ['DateSelectorScreen', 'Speichern', { initialDates: days }],
  ['PassengerSelectorScreen', 'Mein Abo verwenden'],
  ['StationSelectorScreen', 'Abbrechen'],
  ['PointsStatementScreen', 'Zugreise'],
  ['DigitalCardScreen', 'Was ist das?'],
  ['PersonalInformationScreen', 'Geburtsdatum'],
  ['RegisterScreen', 'Vorname'],
  ['ForceUpgradeScreen', 'Jetzt laden'],
  ['GDPRSplashScreen', 'OK'],
];

/** Those with a text that needs two lines in French, but one in German. */
const longerInFrench: LargeScreen[] = [
  ['ClubCorvantaScreen', 'Points de récompense'],
  ['DigitalCardScreen', /^Qu’est-ce/],
];

test('with text twice as large, nothing is cut, broken, off the page or under the phone’s bar', async t => {
  const traveller = await Traveller.arrive(t, {
    address: { region: 'DE', text: '2', platform: 'android', bars: `24,${HOME_BAR}` },
    size: { width: 320, height: 568 },
    world: trackingAnswered,
  });
  const { page } = traveller;
  await traveller.press('button', 'OK');
  await traveller.press('button', 'Jetzt nicht');
  await traveller.press('tab', 'Mehr');
  await page.getByTestId('button-action-loginButton').click();
  await page.getByTestId('input-email').fill(sampleCustomers.tier1.email);
  await page.getByTestId('input-password').fill(SAMPLE_PASSWORD);
  await page.getByTestId('button-action-login').filter({ visible: true }).click();
  await traveller.find('menuitem', 'Abmelden').waitFor();
  await seeEqual(() => findLostTexts(page), []);

  for (const tab of ['Start', 'Buchungen']) {
    await traveller.press('tab', tab);
    await traveller.see('Paris');
    await seeEqual(() => findLostTexts(page), []);
  }
  // Opens one screen, waits for its text and then looks for faults. Each fault gets the screen's
  // name in front, since the same loop handles many screens.
  const seeWhole = async ([name, text, passProps]: LargeScreen) => {
    await openScreen(traveller, name, passProps, 'modal');
    // Matches inside an inert element don't count, so the same text there can't end the wait too
    // early.
    await page.getByText(text).and(page.locator(':not([inert] *)')).first().waitFor();
    await seeEqual(async () => (await findLostTexts(page)).map(lost => `${name}: ${lost}`), []);
  };
  for (const screen of screens) await seeWhole(screen);

  // The sheet at the end has no other way out than its button.
  await openScreen(traveller, 'StopEarningRewardPointsScreen', {}, 'push');
  await page.getByTestId('input-password').filter({ visible: true }).fill(SAMPLE_PASSWORD);
  await page.getByTestId('button-action-leave').filter({ visible: true }).click();
  await traveller.press('button', 'Zu den Kontooptionen');

  // Has to follow the German screens, because the texts they are recognised by would no longer
  // appear.
  await openScreen(traveller, 'MarketSelectorScreen', {}, 'modal');
  await traveller.press('menuitemradio', 'France');
  for (const screen of longerInFrench) await seeWhole(screen);
});

test('a line without room shrinks, but not to nothing', async t => {
  const traveller = await startAsGuest(t);
  await traveller.press('tab', 'Your bookings');
  const title = traveller.find('tab', 'Upcoming').getByText('Upcoming');
  // The title can't fit into 4 pixels, so it shrinks as far as it may, and that limit must be 6px.
  await title.evaluate(line => {
    line.style.width = '4px';
  });
  await seeEqual(() => title.evaluate(line => getComputedStyle(line).fontSize), '6px');
});

/** Scrolls to the end first, since what is under the bar there can't be reached. */
const findLostTexts = (page: Page): Promise<string[]> =>
  page.evaluate(homeBar => {
    // The browser limits `scrollTop` to the furthest possible position, so each box ends up at its
    // end, and boxes that can't scroll stay as they are.
    for (const box of document.querySelectorAll('*')) box.scrollTop = box.scrollHeight;

    const lost: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let node = walker.nextNode(); node; node = walker.nextNode()) {
      const { parentElement: parent, textContent: text } = node;
      const isDrawn = parent?.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      // Skips texts that aren't drawn, the options of a select, and what is hidden from screen
      // readers or inert.
      if (!parent || !isDrawn || parent.closest('select, [aria-hidden=true], [inert]')) continue;
      const range = document.createRange();
      range.selectNodeContents(node);
      const { left, right, top, bottom } = range.getBoundingClientRect();
      // Text wider than its parent counts even where the overflow is visible. The extra pixel
      // allows for rounding.
      if (parent.scrollWidth > parent.clientWidth + 1) lost.push(`"${text}" is cut`);
      // A time, a balance, or a short word.
      if (/^\S{1,9}$/.test(text ?? '') && range.getClientRects().length > 1)
        lost.push(`"${text}" is broken`);
      const button = parent.closest('button, [role=link]');
      if (button) {
        // The text has to stay within the padding, with 2 pixels to spare. A button that starts at
        // 100 with a padding of 12 allows letters from 110 on.
        const box = button.getBoundingClientRect();
        const { paddingTop, paddingBottom } = getComputedStyle(button);
        // Letters can be a little higher than their line.
        if (
          top < box.top + parseFloat(paddingTop) - 2 ||
          bottom > box.bottom - parseFloat(paddingBottom) + 2
        )
          lost.push(`"${text}" stands out of its button`);
      }
      // The window's width is the limit here, not that of a parent, again with one pixel to spare.
      if (left < -1 || right > window.innerWidth + 1) lost.push(`"${text}" leaves the page`);
      // With a height of 568 and a bar of 48, the limit is 568 - 48 + 1 = 521, so a text from 510
      // to 530 is reported. One that starts below the window isn't, as it isn't behind the bar.
      if (top < window.innerHeight && bottom > window.innerHeight - homeBar + 1)
        lost.push(`"${text}" is under the bar`);
    }
    return lost;
  }, HOME_BAR);
