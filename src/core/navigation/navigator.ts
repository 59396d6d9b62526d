import { emit } from './events';
import type { ScreenName } from './names';
import * as openScreens from './openScreens';
import * as places from './places';
import type { Tree } from './places';
import type { ScreenOptions } from './screenOptions';
import type { Screen, ScreenComponent } from './screenProps';

export { listenTo } from './events';
export type { ScreenShown } from './events';
export type { ScreenOptions, TopBarButton } from './screenOptions';
export { toUncheckedScreen } from './screenProps';
export type { Screen, ScreenComponent, ScreenComponentProps, ScreenMakers } from './screenProps';

export interface Stack {
  stack: Screen[];
}

export type Root = Stack | { bottomTabs: Stack[] };

/** What the host offers the navigator while it is mounted. */
export interface Opener {
  /** Changes the open screens right away. Resolves when the transition has finished. */
  move: (change: (tree: Tree) => Tree) => Promise<void>;
  getVisibleId: () => string | undefined;
}

let opener: Opener | undefined;
let hadRoot = false;
let tellMounted: (mounted: Opener) => void = () => undefined;
let mountedOpener = new Promise<Opener>(resolve => (tellMounted = resolve));

/**
 * Called by the host. Calls made before that, or while the window is being recreated, wait for it. The
 * phone may open the next window before it closes this one.
 */
export const bindOpener = (mounted: Opener) => {
  opener = mounted;
  tellMounted(mounted);
  mountedOpener = Promise.resolve(mounted);
  if (hadRoot) emit('appLaunched', undefined);
  return () => {
    if (opener !== mounted) return;
    opener = undefined;
    mountedOpener = new Promise<Opener>(resolve => (tellMounted = resolve));
  };
};

/** Moves run one after another, in call order. A failed one doesn't stop the rest. */
let lastMove: Promise<void> = Promise.resolve();

const move = (change: (tree: Tree) => Tree): Promise<void> => {
  const done = lastMove.then(() => mountedOpener).then(mounted => mounted.move(change));
  lastMove = done.catch(() => undefined);
  return done;
};

const openAll = (stack: Screen[], modalOptions?: ScreenOptions) =>
  stack.map(screen => openScreens.open(screen, modalOptions).id);

/**
 * `bare` returns the screen without its wrappers; its options are read there. By default `wrapped`
 * has them.
 */
export const registerComponent = <Name extends ScreenName>(
  name: Name,
  wrapped: () => ScreenComponent<Name>,
  bare = wrapped,
) => openScreens.register(name, wrapped, bare);

export const setDefaultOptions = (options: ScreenOptions) => openScreens.setDefaults(options);

/** Replaces all open screens, modals included. */
export const setRoot = (root: Root): Promise<void> =>
  move(tree => {
    hadRoot = true;
    return 'stack' in root
      ? places.setStackRoot(tree, openAll(root.stack))
      : places.setTabsRoot(
          tree,
          root.bottomTabs.map(({ stack }) => openAll(stack)),
        );
  });

const pushOnto = (tree: Tree, componentId: string | undefined, screen: Screen): Tree => {
  const neighbour = componentId && openScreens.getOpenScreen(componentId);
  if (!neighbour) return tree;
  return places.push(tree, neighbour.id, openScreens.open(screen, neighbour.modalOptions).id);
};

/**
 * `componentId` can be any screen of the target stack. A tab's first screen has its own name as its
 * id.
 */
export const push = (componentId: string, screen: Screen): Promise<void> =>
  move(tree => pushOnto(tree, componentId, screen));

/** For presses: whoever presses again while the screen is opening gets it once. */
export const pushOnce = (componentId: string, screen: Screen): Promise<void> =>
  move(tree =>
    places.isUppermost(tree, componentId) ? pushOnto(tree, componentId, screen) : tree,
  );

/** Pushes onto whichever screen is visible once all earlier moves have finished. */
export const pushOnTop = (screen: Screen): Promise<void> =>
  move(tree => pushOnto(tree, places.getVisibleId(tree), screen));

export const pop = (componentId: string): Promise<void> =>
  move(tree => places.pop(tree, componentId));

/** Screens named in `kept` stay open. */
export const popToRoot = (componentId: string, kept: readonly ScreenName[] = []): Promise<void> =>
  move(tree => places.popToRoot(tree, componentId, openScreens.listOpen(kept)));

/**
 * `options` apply to every screen of the modal; each screen's own options override them. A modal that
 * is already uppermost doesn't open again, since phones still take presses while it slides in.
 */
export const showModal = (modal: Screen | Stack, options?: ScreenOptions): Promise<void> =>
  move(tree => {
    const stack = 'stack' in modal ? modal.stack : [modal];
    const shown = openScreens.getOpenScreen(places.getModalId(tree) ?? '');
    if (shown && shown.name === stack[0]?.name) return tree;
    return places.showModal(tree, openAll(stack, options));
  });

/** `componentId` can be any screen in the modal. A screen that isn't in a modal is popped. */
export const dismissModal = (componentId: string): Promise<void> =>
  move(tree => places.dismissModal(tree, componentId));

/** Closes the screens with these names on all tabs and in all modals. */
export const closeAll = (names: readonly ScreenName[]): Promise<void> =>
  move(tree => openScreens.listOpen(names).reduce(places.close, tree));

/** Merges deeply and takes effect at once, without waiting for earlier moves. */
export const mergeOptions = (componentId: string, options: ScreenOptions) => {
  openScreens.mergeOwnOptions(componentId, options);
  const tab = options.bottomTabs?.currentTabIndex;
  if (tab !== undefined) void opener?.move(tree => places.selectTab(tree, tab));
};

/** Whether the screen still has its place. It loses it as soon as it is left, before it slides away. */
export const isOpen = (componentId: string) => openScreens.getOpenScreen(componentId) !== undefined;

export const isVisible = (componentId: string) => opener?.getVisibleId() === componentId;

/** Whether another screen is visible. Before the first one shows, nothing is covered. */
export const isCovered = (componentId: string) =>
  opener?.getVisibleId() !== undefined && !isVisible(componentId);
