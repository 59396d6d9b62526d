import { withoutPastDays } from './withoutPastDays';

test.each([
  [{ startDate: '2026-06-12' }, { startDate: '2026-06-12' }],
  [{ startDate: '2026-06-09' }, { startDate: '2026-06-10' }],
  [
    { startDate: '2026-06-08', endDate: '2026-06-12' },
    { startDate: '2026-06-10', endDate: '2026-06-12' },
  ],
  [{ startDate: '2026-06-08', endDate: '2026-06-09' }, { startDate: '2026-06-10' }],
])('on 10 June %j becomes %j', (dates, later) => {
  expect(withoutPastDays(dates, '2026-06-10')).toEqual(later);
});
