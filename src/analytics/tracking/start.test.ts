/*
 * Checks how tracking starts, and what happens to messages sent before, during and after that.
 * Each test loads its own copy of the modules for one environment, sends views, awaits the start
 * and compares what the mocked recorder received. The imports here are types only, so they load no
 * module before startApp does.
 */
import type * as Services from '@/config/services';
import type * as Recorder from '@/platform/recorder';
import type * as Tags from '@/platform/tagManagement';

import type * as Messages from './messages';
import type * as Start from './start';

jest.mock('@/platform/recorder');

/** Loads the modules again, since tag management can only be started once. */
const startApp = (environment: string) => {
  // Gives every test an empty queue and an unopened delivery. All modules must be required after
  // this, or they would belong to different copies.
  jest.resetModules();
  const services = jest.requireActual<typeof Services>('@/config/services');
  // The environment is read at each call, so replacing the property on this copy is enough.
  jest.replaceProperty(services, 'ANALYTICS_ENVIRONMENT', environment);

  const { record } = jest.requireMock<typeof Recorder>('@/platform/recorder');
  const { tagManagement } = jest.requireActual<typeof Tags>('@/platform/tagManagement');
  const { initialiseTracking } = jest.requireActual<typeof Start>('./start');
  const { tealiumTrackView } = jest.requireActual<typeof Messages>('./messages');
  return {
    tagManagement,
    initialiseTracking,
    view: (screen_name: string) => tealiumTrackView({ screen_name }),
    sent: () =>
      jest.mocked(record).mock.calls.map(([service, name, data]) => ({ service, name, data })),
  };
};

// Keeps the output quiet and lets the last test check that nothing was logged.
beforeEach(() => jest.spyOn(console, 'info').mockImplementation());
// Also restores the replaced environment and the spy on the service's start.
afterEach(() => jest.restoreAllMocks());

it.each([
  ['Production', true],
  ['Staging', false],
])('starts in %s, then sends the waiting messages in order', async (environment, isProduction) => {
  const { initialiseTracking, view, sent } = startApp(environment);

  view('/first');
  view('/second');
  expect(sent()).toEqual([]);
  await initialiseTracking();
  view('/third');

  const data = sent().map(message => message.data);
  // The start is recorded first, and opening delivery then flushes the queue at once. The
  // identifier is sent only after awaiting the visitor id, so it and the third view are looked up
  // without a position.
  expect(data[0]).toEqual({ account: 'corvanta', profile: 'mobile', isProduction });
  expect(data.slice(1, 3)).toMatchObject([{ screen_name: '/first' }, { screen_name: '/second' }]);
  expect(sent()).toContainEqual({
    service: 'push',
    name: 'associateIdentifier',
    data: expect.objectContaining({ value: 'recordedvisitor' }),
  });
  expect(data).toContainEqual({ event: 'TealiumView', app_type: 'app', screen_name: '/third' });
});

it('keeps at most 50 messages', async () => {
  const { initialiseTracking, view, sent } = startApp('Staging');
  // The queue takes messages while it holds fewer than 50, so "/51" to "/60" are dropped and the
  // earliest are kept.
  for (let count = 1; count <= 60; count += 1) view(`/${count}`);
  await initialiseTracking();

  const views = sent().filter(({ name }) => name === 'TealiumView');
  expect(views).toHaveLength(50);
});

it('drops all messages and reports once if the service doesn’t start', async () => {
  const { tagManagement, initialiseTracking, view, sent } = startApp('Staging');
  // A start that resolves to false is reported and thrown, then caught by initialiseTracking,
  // which empties the queue and discards later messages.
  jest.spyOn(tagManagement, 'start').mockResolvedValue(false);

  view('/first');
  await initialiseTracking();
  view('/second');

  expect(sent()).toEqual([expect.objectContaining({ service: 'crashReports' })]);
  expect(JSON.stringify(sent())).toContain(
    'Tealium could not be initialized for Staging environment',
  );
});

it.each(['production', ''])(
  'doesn’t start in "%s", but still passes views on',
  async environment => {
    const { initialiseTracking, view, sent } = startApp(environment);
    await initialiseTracking();
    view('/first');

    // Delivery is opened without starting the service, so the view is the only thing recorded.
    expect(sent().map(({ name }) => name)).toEqual(['TealiumView']);
    expect(console.info).not.toHaveBeenCalled();
  },
);
