/*
 * Compares how much JavaScript the app and the bare page export for each platform.
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import type { Case, Exported } from './stage';

/**
 * The keys are also the names of the folders in the export, so they can't be changed freely.
 */
const platforms = { web: 'browser', android: 'Android', ios: 'iOS' };

function getCodeSize({ folder }: Exported, platform: string): number {
  const code = join(folder, '_expo/static/js', platform);
  const sizes = readdirSync(code).map(file => statSync(join(code, file)).size);
  // Bytes become kB of 1000, so files of 1,200,000 and 300,000 bytes give 1500.
  return sizes.reduce((sum, size) => sum + size, 0) / 1000;
}

export const bundleSize: Case = async ({ app, barePage }) =>
  Object.entries(platforms).map(([platform, name]) => ({
    title: `Bundle for ${name}`,
    ours: getCodeSize(app, platform),
    against: getCodeSize(barePage, platform),
    unit: 'kB',
  }));
