import type { Scenario } from './scenario';

/** Failures while a traveller enters the details that tickets need. */
export const passengerInformation = {
  'contact-details-refused': {
    title: 'Contact details refused',
    description: 'The next contact details are refused. Sending them again works.',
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
    description: 'The contact details are recorded, but the next travel document is refused.',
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
