/*
 * Checks the seat summary for the first leg of a group: how seat numbers are joined or cut, what a
 * second coach changes, and that cancelled products don't count.
 */
import { aLeg } from '../../../../simulator/samples/aLeg';
import { getCoachAndSeatInfo } from './coachAndSeats';

const rideOn = (seatNumbers: (string | null)[]) => {
  const products = seatNumbers.map(seatNumber => ({ seat: { carriage: '7', seatNumber } }));
  return getCoachAndSeatInfo({ direction: 'outbound', legs: [aLeg({ products })] });
};

// Up to three seats are listed. Five give the first one and 5 - 1 = 4 more. A null seat number
// isn't counted, but its product still supplies coach 7, so the last case has an empty text and
// not a null result.
test.each([
  [['61'], '61', null],
  [['61', '62', '63'], '61,62,63', null],
  [['61', '62', '63', '64', '65'], '61', 4],
  [['61', null], '61', null],
  [[null], '', null],
])('the seats %j show as "%s" and %s more', (seatNumbers, seatsText, seatsMore) => {
  expect(rideOn(seatNumbers)).toMatchObject({ coach: '7', seatsText, seatsMore });
});

test('a seat in another coach doesn’t show beside the first coach', () => {
  // Two seats are within the limit of three, so it is the second coach that shortens the text.
  const products = [
    { seat: { carriage: '7', seatNumber: '31' } },
    { seat: { carriage: '8', seatNumber: '12' } },
  ];
  const seats = getCoachAndSeatInfo({ direction: 'outbound', legs: [aLeg({ products })] });
  expect(seats).toMatchObject({ coach: '7', seatsText: '31', seatsMore: 1 });
});

test('a passenger who no longer travels has no seat', () => {
  // The cancelled product comes first on purpose: without the filter, its coach 3 would be shown.
  const products = [
    { isCancelled: true, seat: { carriage: '3', seatNumber: '11' } },
    { seat: { carriage: '7', seatNumber: '61' } },
  ];
  const seats = getCoachAndSeatInfo({ direction: 'outbound', legs: [aLeg({ products })] });
  expect(seats).toMatchObject({ coach: '7', seatsText: '61' });
});

test('shows nothing without seats', () => {
  expect(rideOn([])).toBeNull();
});
