/// <reference types="expo/types/metro-require" />

import type { ComponentType } from 'react';

/** A component in one state. `Draw` is a component too, so it can use hooks. */
export type Specimen = {
  Draw: ComponentType;
  /** The background it is designed for; white by default. */
  ground?: string;
  /** Uses the full width, without the page's margins. */
  isWide?: boolean;
};

/** Exported by each `<Name>.specimens.tsx` as `specimens`: the component's states by name. */
export type Specimens = Record<string, Specimen>;

type SpecimensFile = { specimens: Specimens };

const kits = {
  shared: () => require.context('..', true, /\.specimens\.tsx$/),
  legacy: () => require.context('../../legacy', true, /\.specimens\.tsx$/),
};

export type KitName = keyof typeof kits;

/** The specimens of a kit by component name. New files are found automatically. */
export function getSpecimens(kit: KitName): [name: string, specimens: Specimens][] {
  const files = kits[kit]();
  return files
    .keys()
    .map((path): [string, Specimens] => [
      path.replace(/^.*\/|\.specimens\.tsx$/g, ''),
      files<SpecimensFile>(path).specimens,
    ])
    .sort(([one], [other]) => one.localeCompare(other));
}
