/// <reference types="expo/types/metro-require" />

import type { ComponentType } from 'react';

/** A component in one state. It is drawn as a component of its own, so it may use hooks. */
export type Specimen = {
  Draw: ComponentType;
  /** The colour it is meant to stand on; white when absent. */
  ground?: string;
  /** Takes the whole width, without the page's margins. */
  isWide?: boolean;
};

/** What a `<Name>.specimens.tsx` exports as `specimens`: the states by name. */
export type Specimens = Record<string, Specimen>;

type SpecimensFile = { specimens: Specimens };

const kits = {
  shared: () => require.context('..', true, /\.specimens\.tsx$/),
  legacy: () => require.context('../../legacy', true, /\.specimens\.tsx$/),
};

export type KitName = keyof typeof kits;

/** Every list of a kit, by the component's name; a new file beside a component is found by itself. */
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
