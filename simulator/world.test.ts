/*
 * Checks which phone settings last: `play` carries over the permissions but not the changed
 * wallet, and `beginAnew` resets both.
 */
import { newPhone } from '@/platform/recorder/newPhone';

import { World } from './world';

test('another scenario keeps the phone’s permissions, and a new traveller has a new phone', () => {
  const world = new World();
  const permissions = { ...newPhone.permissions, location: 'denied' } as const;
  world.change({ phone: { permissions, wallet: !newPhone.wallet } });
  world.play('tomorrow');
  expect(world.settings.phone).toEqual({ ...newPhone, permissions });

  world.beginAnew();
  expect(world.settings.phone).toEqual(newPhone);
});
