/*
 * Checks against a mocked `expo-linking` that spaces and "ô" are escaped, while an existing `%26`
 * stays.
 */
import { openURL } from 'expo-linking';

import { links } from '.';

jest.mock('expo-linking');

test('addresses are escaped once, since older iPhones refuse spaces and accents', async () => {
  await links.open('maps:0,0?q=Hôtel Bed %26 Bath@48.8,2.3');
  expect(openURL).toHaveBeenCalledWith('maps:0,0?q=H%C3%B4tel%20Bed%20%26%20Bath@48.8,2.3');
});
