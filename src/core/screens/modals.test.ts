/*
 * Checks that showAdvancePassengerInformationModal reports to analytics before it calls the
 * navigator, by letting both mocks write to one list.
 */
import { trackLaunchAdvancePassengerInformationModalEvent } from '@/analytics';
import * as navigator from '@/core/navigation/navigator';

import { showAdvancePassengerInformationModal } from './modals';

jest.mock('@/analytics', () => ({ trackLaunchAdvancePassengerInformationModalEvent: jest.fn() }));

it('records the request for passenger information before the sheet opens', () => {
  const steps: string[] = [];
  jest
    .mocked(trackLaunchAdvancePassengerInformationModalEvent)
    .mockImplementation(() => void steps.push('recorded'));
  jest.spyOn(navigator, 'showModal').mockImplementation(async () => void steps.push('opened'));

  // Nothing is awaited, so both steps must happen within the call itself; a later opening would
  // leave only 'recorded' in the list.
  void showAdvancePassengerInformationModal({ pnr: 'QWERTY' }, undefined);
  expect(steps).toEqual(['recorded', 'opened']);
});
