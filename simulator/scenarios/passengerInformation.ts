import type { Scenario } from './scenario';

/** What can fail when a traveller hands in what her tickets need. */
export const passengerInformation = {
  'contact-details-refused': {
    title: 'Contact details refused',
    description: 'The next contact details are not taken; sent again they are.',
    faults: [
      {
        service: 'gateway',
        operation: 'updatePassengersAdditionalDetails',
        times: 1,
        kind: 'answer',
        answer: {
          body: JSON.stringify({
            data: { updatePassengersAdditionalDetails: null },
            errors: [{ message: 'The details were refused' }],
          }),
        },
      },
    ],
  },
  'document-refused': {
    title: 'Travel document refused',
    description: 'The contact details are recorded, the next travel document is not.',
    faults: [
      {
        service: 'rest',
        operation: 'POST /passenger-information',
        times: 1,
        kind: 'answer',
        answer: { status: 422 },
      },
    ],
  },
} satisfies Record<string, Scenario>;
