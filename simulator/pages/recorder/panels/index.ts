import { draw } from '../draw';
import type { WorldDescription } from '../world';
import { drawClock } from './clock';
import { drawCustomers } from './customers';
import { drawHeldAnswers } from './heldAnswers';
import { drawFlags, drawPermissions } from './phone';
import { drawPush } from './push';
import { drawScenario } from './scenario';
import { drawScreens } from './screens';

/** All panels, from top to bottom. A new one is a function that takes the world. Add it here. */
const panels: Record<string, (world: WorldDescription) => HTMLElement[]> = {
  World: drawScenario,
  Screens: drawScreens,
  'Answers held back': drawHeldAnswers,
  'Sample customers': drawCustomers,
  'Push notifications': drawPush,
  Clock: drawClock,
  'Feature flags': drawFlags,
  Permissions: drawPermissions,
};

/** Panels without content are hidden. */
export function drawPanels(world: WorldDescription): HTMLElement[] {
  return Object.entries(panels)
    .map(([title, drawPanel]) => ({ title, content: drawPanel(world) }))
    .filter(({ content }) => content.length > 0)
    .map(({ title, content }) => draw('section', {}, draw('h2', {}, title), ...content));
}
