/*
 * Tells the app about a disruption if the current scenario has a notice, as a piece of HTML.
 */
import type { ScenarioName } from '../scenarios';
import type { World } from '../world';

/**
 * Only scenarios with a notice need an entry.
 */
const notices: Partial<Record<ScenarioName, string>> = {
  'disruption-notice': '<p>Some trains leave <b>up to 20 minutes later</b> today.</p>',
  'long-disruption-notice': `
    <p><b>Engineering works near Lille</b> change our timetable until Sunday evening.</p>
    <ul>
      <li>Trains to Brussels leave 30 minutes earlier.</li>
      <li>Trains to Amsterdam don't stop in Antwerp.</li>
      <li>Your ticket stays valid: <a href="https://corvanta.example/times">see your new time</a>.</li>
    </ul>
    <p>You'd rather not travel? <a href="https://corvanta.example/refund">Ask for a refund</a>.</p>`,
};

export function getDisruption({ settings }: World) {
  const message = notices[settings.scenario];
  // Without a notice the flag is false and the message is an empty text, never undefined.
  return { disruption: message !== undefined, message: message ?? '' };
}
