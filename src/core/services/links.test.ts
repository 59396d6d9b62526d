/*
 * Checks which addresses leave the app, in what form, and what is reported about them. The two
 * functions of `links` that touch the phone are replaced by spies, so `open` shows exactly what
 * would have been opened. By default both succeed, and a test overrides them where it needs a
 * refusal or a failure.
 */
import { dispatch } from '@/core/store/access';
import { storeAnalyticsFlag } from '@/core/store/slices/app/actions';
import { createStore } from '@/core/store/store';
import { links } from '@/platform/links';
import { playNetwork } from '@/platform/recorder/testNetwork';

import { openExternalLink, openInStoreLink, openPhoneCallLink, openUrl } from './links';

const canOpen = jest.spyOn(links, 'canOpen');
const open = jest.spyOn(links, 'open');
let network: ReturnType<typeof playNetwork>;

beforeEach(() => {
  createStore();
  network = playNetwork();
  // The reset drops recorded calls as well as answers, so `not.toHaveBeenCalled` speaks of the
  // current test only.
  canOpen.mockReset().mockResolvedValue(true);
  open.mockReset().mockResolvedValue();
  for (const line of ['log', 'warn', 'error'] as const) jest.spyOn(console, line).mockReturnValue();
});

// `canOpen` says yes to all of these, so it is the list of schemes that stops them. The last two
// have no scheme at all, which counts as not listed.
test.each(['javascript:alert(1)', 'file:///etc/hosts', 'intent://x#Intent;end', 'no address', ''])(
  "%j can't be opened from the app",
  async address => {
    await openUrl(address);
    openExternalLink('page', address);
    expect(open).not.toHaveBeenCalled();
  },
);

// The scheme is compared in lower case, but the address is passed on unchanged, as the capitals in
// the second row show.
test.each(['https://example.com', 'HTTPS://example.com', 'mailto:a@example.com', 'geo:0,0'])(
  '%s opens',
  async address => {
    await openUrl(address);
    expect(open).toHaveBeenCalledWith(address);
  },
);

test('an address that no app handles opens nothing, and a failure to open reaches the caller', async () => {
  canOpen.mockResolvedValueOnce(false);
  // The scheme `market` is on the list, so here the refusal comes from `canOpen` alone.
  await openUrl('market://details');
  expect(open).not.toHaveBeenCalled();

  open.mockRejectedValue(new Error('No browser'));
  await expect(openUrl('https://example.com')).rejects.toThrow('No browser');
});

// Consent decides only about the report: the second link is opened but not recorded. The first is
// reported with its placeholder, while the real address is opened.
test("an outside link is reported with consent, but without the traveller's name", async () => {
  openExternalLink('manage', 'https://example.com/Smith', 'https://example.com/{surname}');
  dispatch(storeAnalyticsFlag(false));
  openExternalLink('help', 'https://example.com/help');

  expect(await network.recorded('analytics')).toMatchObject([
    {
      name: 'external_link',
      data: { link_type: 'manage', link_endpoint: 'https://example.com/{surname}' },
    },
  ]);
  expect(open.mock.calls).toEqual([['https://example.com/Smith'], ['https://example.com/help']]);
});

test('the store page follows the language, and a phone without a store keeps its screen', async () => {
  open.mockRejectedValue(new Error('No store'));
  openInStoreLink('de')();
  await Promise.resolve();
  expect(open.mock.calls[0]?.[0]).toMatch(/^https:\/\/[^/]+\/de\/app\/corvanta-trains\/id\d+$/);
});

// Behind "+44 " the "(0)" is dropped, which gives +441632960001. The second number has no country
// code, so its "(0)" stays as a digit and gives 01632960001. A value that isn't a text, or is
// missing, opens nothing.
test('a printed phone number is dialled by its digits', async () => {
  await openPhoneCallLink('+44 (0)1632 960 001');
  await openPhoneCallLink('(01632) 960 (0)01');
  await openPhoneCallLink(1632960001);
  await openPhoneCallLink(undefined);
  expect(open.mock.calls).toEqual([['telprompt:+441632960001'], ['telprompt:01632960001']]);
});
