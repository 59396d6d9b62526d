/*
 * Draws the scenario panel: a choice that plays the picked scenario, that scenario's description,
 * and a switch that sends nothing but the `offline` setting, so the scenario itself stays.
 */
import { choice, draw, toggle } from '../draw';
import { changeWorld, playScenario } from '../world';
import type { WorldDescription } from '../world';

export function drawScenario({ scenario, scenarios, offline }: WorldDescription): HTMLElement[] {
  const titles = Object.fromEntries(
    Object.entries(scenarios).map(([name, { title }]) => [name, title]),
  );
  return [
    choice('scenario', 'Scenario', titles, scenario, playScenario),
    draw('p', { className: 'note' }, scenarios[scenario].description),
    toggle('offline', 'No network', offline, isOffline => changeWorld({ offline: isOffline })),
  ];
}
