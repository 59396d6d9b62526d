import type {
  ParamListBase,
  StackNavigationState,
  TabNavigationState,
} from '@react-navigation/native';

/**
 * The tree of stacks, tabs and modals, in the format of the navigation state. It refers to screens
 * by id only; everything else about a screen is in `openScreens.ts`.
 */
export interface Tree {
  index?: number;
  routes: Place[];
}

interface Place {
  name: string;
  key?: string;
  params?: object;
  state?: Tree;
}

/** The top level: whatever `setRoot` opened, with the modals above it. */
export const NO_ROOT = 'Nothing';
export const ROOT_TABS = 'Tabs';
export const ROOT_STACK = 'Stack';
export const MODAL = 'Modal';
/** The only route name within a stack. */
export const SCREEN = 'Screen';

export interface TabsParams {
  tabs: string[];
}

export interface ScreenParams {
  componentId: string;
}

const idAt = (place: Place | undefined): string | undefined =>
  place?.params && 'componentId' in place.params ? String(place.params.componentId) : undefined;

const placeOf = (componentId: string) => ({
  name: SCREEN,
  key: componentId,
  params: { componentId },
});

const endingAtTop = (tree: Tree, routes: Place[]): Tree => ({
  ...tree,
  routes,
  index: routes.length - 1,
});

let keysGiven = 0;
const nextKey = (kind: 'root' | 'tabs' | 'stack') => `${kind}-${(keysGiven += 1)}`;

/**
 * The state of a stack with all that its navigator needs. The navigator would add what is missing
 * by itself, but then the first push would change the state of every tab, and draw them all again.
 */
const stackOf = (ids: string[]): StackNavigationState<ParamListBase> => ({
  stale: false,
  type: 'stack',
  key: nextKey('stack'),
  routeNames: [SCREEN],
  preloadedRoutes: [],
  routes: ids.map(placeOf),
  index: ids.length - 1,
});

/** Complete for the same reason. */
const tabsOf = (tabs: string[], stacks: string[][]): TabNavigationState<ParamListBase> => ({
  stale: false,
  type: 'tab',
  key: nextKey('tabs'),
  routeNames: tabs,
  preloadedRouteKeys: [],
  history: [],
  routes: tabs.map((name, tab) => ({ name, key: name, state: stackOf(stacks[tab] ?? []) })),
  index: 0,
});

/** Each root gets a new key, so that React reuses nothing of the previous one. */
const withRoot = (tree: Tree, root: Place): Tree =>
  endingAtTop(tree, [{ ...root, key: nextKey('root') }]);

export const setStackRoot = (tree: Tree, ids: string[]): Tree =>
  withRoot(tree, { name: ROOT_STACK, state: stackOf(ids) });

/** A tab has the same id as its first screen. */
export const setTabsRoot = (tree: Tree, stacks: string[][]): Tree => {
  const tabs = stacks.flatMap(([first]) => (first === undefined ? [] : [first]));
  const params: TabsParams = { tabs };
  return withRoot(tree, { name: ROOT_TABS, params, state: tabsOf(tabs, stacks) });
};

export const listScreenIds = (tree: Tree): string[] =>
  tree.routes.flatMap(place => (place.state ? listScreenIds(place.state) : (idAt(place) ?? [])));

/** The screen that the traveller is looking at. */
export const getVisibleId = (tree: Tree): string | undefined => {
  const place = tree.routes[tree.index ?? tree.routes.length - 1];
  return place?.state ? getVisibleId(place.state) : idAt(place);
};

const holds = (place: Place, id: string): boolean =>
  place.state ? listScreenIds(place.state).includes(id) : idAt(place) === id;

/** Whether no other screen of its stack covers it. */
export const isUppermost = (tree: Tree, id: string): boolean => {
  const stack = tree.routes.find(place => place.state && holds(place, id))?.state;
  return stack ? isUppermost(stack, id) : idAt(tree.routes.at(-1)) === id;
};

/** The first screen of the modal that is above everything else. */
export const getModalId = (tree: Tree): string | undefined => {
  const top = tree.routes.at(-1);
  return top?.name === MODAL ? idAt(top) : undefined;
};

/** Changes the stack that contains the screen. If no stack does, nothing changes. */
const changeStackOf = (tree: Tree, id: string, change: (stack: Place[]) => Place[]): Tree => {
  const at = tree.routes.findIndex(place => holds(place, id));
  const place = tree.routes[at];
  if (!place) return tree;
  if (!place.state) {
    const changed = change(tree.routes);
    return changed.length === tree.routes.length ? tree : endingAtTop(tree, changed);
  }
  const state = changeStackOf(place.state, id, change);
  if (state === place.state) return tree;
  const routes = tree.routes.map(other => (other === place ? { ...place, state } : other));
  return { ...tree, routes };
};

export const push = (tree: Tree, onto: string, id: string): Tree =>
  changeStackOf(tree, onto, stack => [...stack, placeOf(id)]);

/** The first screen of a stack can't be popped. */
export const pop = (tree: Tree, id: string): Tree =>
  changeStackOf(tree, id, stack => stack.filter((place, at) => at === 0 || idAt(place) !== id));

export const popToRoot = (tree: Tree, id: string, kept: string[] = []): Tree =>
  changeStackOf(tree, id, stack =>
    stack.filter((place, at) => at === 0 || kept.includes(idAt(place) ?? '')),
  );

/** A modal has the same id as its first screen, whose options say how it is presented. */
export const showModal = (tree: Tree, ids: string[]): Tree =>
  endingAtTop(tree, [
    ...tree.routes,
    { name: MODAL, key: `modal-${ids[0]}`, params: { componentId: ids[0] }, state: stackOf(ids) },
  ]);

/**
 * Pops a screen that isn't in a modal, so that a screen can close without knowing how it was
 * opened.
 */
export const dismissModal = (tree: Tree, id: string): Tree => {
  const left = tree.routes.filter(place => place.name !== MODAL || !holds(place, id));
  return left.length === tree.routes.length ? pop(tree, id) : endingAtTop(tree, left);
};

/** Wherever the screen is. If a modal begins with it, the whole modal closes. */
export const close = (tree: Tree, id: string): Tree => {
  const left = pop(tree, id);
  return left === tree ? dismissModal(tree, id) : left;
};

export const selectTab = (tree: Tree, index: number): Tree => {
  const [root, ...modals] = tree.routes;
  if (root?.name !== ROOT_TABS || !root.state?.routes[index] || root.state.index === index)
    return tree;
  return { ...tree, routes: [{ ...root, state: { ...root.state, index } }, ...modals] };
};

/** Whether the change is animated. A new root or another tab appears without a transition. */
export const hasTransition = (before: Tree, after: Tree): boolean => {
  const [rootBefore] = before.routes;
  const [rootAfter] = after.routes;
  const isOtherTab =
    rootAfter?.name === ROOT_TABS && rootBefore?.state?.index !== rootAfter.state?.index;
  return (
    rootBefore?.key === rootAfter?.key &&
    !isOtherTab &&
    getVisibleId(before) !== getVisibleId(after)
  );
};
