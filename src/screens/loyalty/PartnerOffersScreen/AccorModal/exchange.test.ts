/*
 * Checks how a partner's number is tidied or turned down, and which amounts a balance allows.
 */
import { exchangeSchema, getAccorPointsOptions } from './exchange';

const schema = exchangeSchema({ accorNumber: { enter: 'Enter a number' } });
const check = (accorNumber: string) => schema.validate({ accorNumber, rewardPoints: '500' });

// As a JavaScript number the first one would become 100000000000000000.
test.each([
  ['99999999999999999', '99999999999999999'],
  [' 0012340 ', '12340'],
  ['3081 0312 3456', '308103123456'],
])('the partner’s number %j is sent as %j', async (typed, accorNumber) => {
  await expect(check(typed)).resolves.toMatchObject({ accorNumber });
});

// '000' is empty once its leading zeros are gone, so it fails as missing; '1e3' and '-5' fail
// because they aren't digits throughout.
test.each(['', '000', '1e3', '-5'])('%j is no partner’s number', async typed => {
  await expect(check(typed)).rejects.toThrow('Enter a number');
});

// For 799 the count is floor(299 / 100) + 1 = 3; for 499 it is floor(-1 / 100) + 1 = 0.
test.each([
  [0, []],
  [499, []],
  [500, ['500']],
  [799, ['500', '600', '700']],
])('with %i points, %j can be exchanged', (balance, amounts) => {
  expect(getAccorPointsOptions(balance).map(({ value }) => value)).toEqual(amounts);
});
