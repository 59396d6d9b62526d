import { timeFirstScreen } from './firstScreen';
import { compareMedians, newPhone } from './stage';
import type { Case, Exported, Stage } from './stage';

/** A phone that opens the app for the first time, with nothing cached or stored. */
async function timeOnNewPhone(stage: Stage, { address }: Exported, text: string): Promise<number> {
  const phone = await newPhone(stage.browser);
  const time = await timeFirstScreen(phone, address, { text, skipsSplash: true });
  await phone.close();
  return time;
}

export const coldStart: Case = async stage => [
  {
    title: 'Cold start to the first screen, less the wait for the splash; bare page',
    ...(await compareMedians(
      () => timeOnNewPhone(stage, stage.app, 'protect your data'),
      () => timeOnNewPhone(stage, stage.barePage, 'First screen'),
    )),
    unit: 'ms',
    aim: 'at most 1.3',
  },
];
