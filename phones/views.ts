type Properties = Record<string, unknown>;

/** The part of React's own record of a view that is needed here. */
type Owner = {
  memoizedProps: Properties;
  stateNode?: { canonical?: { currentProps: Properties } };
};

/** A native view. It never changes: React replaces it by a changed copy. */
interface View {
  type: string;
  /** Null without any. */
  props: Properties | null;
  owner: Owner;
  children: View[];
}

/** Left, top, width and height of every view, since nothing is laid out here. */
const FRAME = [0, 0, 411, 891] as const;

type Measured = (...frame: number[]) => void;

/**
 * These views and all inside them that can be seen: of a stack only the last screen, and of the tabs
 * only the active one.
 */
const findVisible = (views: View[]): View[] =>
  views
    .filter(({ props }) => props?.activityState !== 0)
    .flatMap(view => [
      view,
      ...findVisible(view.type === 'RNSScreenStack' ? view.children.slice(-1) : view.children),
    ]);

const isText = ({ type }: View) => type === 'RCTRawText';

const readTexts = (views: View[]): string[] =>
  findVisible(views)
    .filter(isText)
    .map(({ props }) => String(props?.text));

/** With the functions, which React doesn't pass to the native side. */
const getProperties = ({ owner }: View): Properties =>
  owner.stateNode?.canonical?.currentProps ?? owner.memoizedProps;

const isScreen = ({ type }: View) => /^RNS(Modal)?Screen$/.test(type);

/**
 * Keeps the tree of native views without drawing it, so that a test can read and press what a
 * traveller would see.
 */
export function createViews() {
  let roots: View[] = [];
  let shown = new Set<object>();

  /** Nothing slides here, but the app waits until the system says that a screen has arrived. */
  function endTransitions() {
    const before = shown;
    shown = new Set();
    for (const { owner } of findVisible(roots).filter(isScreen)) {
      const screen = owner.stateNode?.canonical;
      if (!screen) continue;
      shown.add(screen);
      const { onAppear } = screen.currentProps as { onAppear?: (event: object) => void };
      if (!before.has(screen)) onAppear?.({ nativeEvent: {} });
    }
  }

  /** What React's renderer calls. Whatever else it asks for does nothing. */
  const renderer = {
    createNode: (
      _tag: number,
      type: string,
      _root: number,
      props: Properties | null,
      owner: Owner,
    ) => ({
      type,
      props,
      owner,
      children: [],
    }),
    cloneNode: (view: View) => ({ ...view }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({ ...view, children }),
    cloneNodeWithNewProps: (view: View, props: Properties) => ({
      ...view,
      props: { ...view.props, ...props },
    }),
    /** The children can be left out, and then follow one by one. */
    cloneNodeWithNewChildrenAndProps: (
      view: View,
      ...change: [View[], Properties] | [Properties]
    ) => {
      const [children, props] = change.length === 2 ? change : [[], ...change];
      return { ...view, children, props: { ...view.props, ...props } };
    },
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, set: View[]) => {
      roots = set;
      setTimeout(endTransitions);
    },
    measure: (_view: View, answer: Measured) => answer(...FRAME, 0, 0),
    measureInWindow: (_view: View, answer: Measured) => answer(...FRAME),
    measureLayout: (_view: View, _in: View, _fail: () => void, answer: Measured) =>
      answer(...FRAME),
    getBoundingClientRect: () => FRAME,
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 16,
  };

  const getTopScreen = () => findVisible(roots).findLast(isScreen);

  return {
    renderer: new Proxy(renderer, {
      get: (known, name) =>
        name in known || typeof name === 'symbol' ? Reflect.get(known, name) : () => undefined,
    }),
    getTexts: () => readTexts(roots),
    /** Whether the top screen shows more than its title: further texts, or a page. */
    isTopFilled: () => {
      const top = getTopScreen();
      if (!top) return false;
      return (
        readTexts([top]).length > 1 ||
        findVisible([top]).some(({ type }) => type.endsWith('WebView'))
      );
    },
    /** The function of the topmost view with this label, test id or text. */
    find: (name: string, action: string) => {
      const view = findVisible(roots).findLast(one => {
        const props = getProperties(one);
        return (
          typeof props?.[action] === 'function' &&
          [props.accessibilityLabel, props.testID, readTexts([one]).join('')].includes(name)
        );
      });
      return view && (getProperties(view)[action] as (event: object) => void);
    },
  };
}
