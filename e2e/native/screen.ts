/** One native view. */
interface Node {
  tag: number;
  viewName: string;
  props: Record<string, any>;
  handle: object;
  children: Node[];
}

const whole = { x: 0, y: 0, width: 360, height: 740 };
const insets = { top: 24, left: 0, right: 0, bottom: 16 };

/** What a view tells as soon as it is on the screen. */
function* greetingsOf({ viewName, props }: Node): Generator<[type: string, event: object]> {
  if (props.onLayout) yield ['topLayout', { layout: whole }];
  if (/SafeAreaProvider/.test(viewName)) yield ['topInsetsChange', { insets, frame: whole }];
  if (/ExpoCamera/.test(viewName)) yield ['topCameraReady', {}];
}

const isHidden = ({ props }: Node) => props['aria-hidden'] === true || props.activityState === 0;
const isDisabled = ({ props }: Node) => props.disabled === true || props.accessibilityState?.disabled === true;
const isWindow = ({ viewName }: Node) => /ModalHostView/.test(viewName);

/** Some nodes with all that is shown in them, from top to bottom. */
function collect(nodes: readonly Node[], found: Node[] = []): Node[] {
  for (const node of nodes) {
    if (isHidden(node)) continue;
    found.push(node);
    collect(node.children, found);
  }
  return found;
}

/** What is said of nodes to whoever reads them. */
const textsIn = (nodes: readonly Node[]): string[] =>
  nodes.flatMap(({ props }) => props.accessibilityLabel ?? props.text ?? []);

/** Draws nothing, but keeps the views that React Native makes, and touches them. */
export class Screen {
  private roots: Node[] = [];
  private greeted = new Set<number>();
  private dispatch: (handle: object, type: string, event: object) => void = () => undefined;

  /** What React Native's renderer calls. */
  readonly renderer = new Proxy(
    {
      createNode: (tag: number, viewName: string, _root: number, props: object, handle: object): Node => ({
        tag, viewName, handle, props: { ...props }, children: [],
      }),
      cloneNode: (node: Node) => ({ ...node, children: [...node.children] }),
      cloneNodeWithNewChildren: (node: Node) => ({ ...node, children: [] }),
      cloneNodeWithNewProps: (node: Node, props: object) => ({
        ...node, props: { ...node.props, ...props }, children: [...node.children],
      }),
      cloneNodeWithNewChildrenAndProps: (node: Node, props: object) => ({
        ...node, props: { ...node.props, ...props }, children: [],
      }),
      createChildSet: () => [],
      appendChild: (parent: Node, child: Node) => (parent.children.push(child), parent),
      appendChildToSet: (set: Node[], child: Node) => void set.push(child),
      completeRoot: (_root: number, set: Node[]) => this.show(set),
      registerEventHandler: (dispatch: Screen['dispatch']) => void (this.dispatch = dispatch),
      measure: (_node: Node, tell: (...box: number[]) => void) => tell(0, 0, 360, 740, 0, 0),
    } as Record<string, unknown>,
    { get: (known, name: string) => known[name] ?? (() => undefined) },
  );

  private show(roots: Node[]) {
    this.roots = roots;
    setTimeout(() => {
      for (const node of collect(this.roots).filter(({ tag }) => !this.greeted.has(tag))) {
        this.greeted.add(node.tag);
        for (const greeting of greetingsOf(node)) this.tell(node, ...greeting);
      }
    });
  }

  private tell = (node: Node, type: string, event: object) => this.dispatch(node.handle, type, event);

  /** What can be seen and touched: a window covers all else. */
  private nodes(): Node[] {
    const seen = collect(this.roots);
    const window = seen.filter(isWindow).at(-1);
    return window ? collect([window]) : seen;
  }

  find = (viewName: RegExp) => this.nodes().find((node) => viewName.test(node.viewName));

  /** All texts and labels, from top to bottom. */
  texts = () => textsIn(this.nodes());
  text = () => this.texts().join(' | ');

  private button(name: RegExp) {
    const isNamed = (node: Node) => textsIn(collect([node])).some((text) => name.test(text.trim()));
    const button = this.nodes().filter((node) => node.props.onClick && isNamed(node)).at(-1);
    return button && !isDisabled(button) ? button : undefined;
  }

  offers = (name: RegExp) => this.button(name) !== undefined;

  press(name: RegExp) {
    const button = this.button(name);
    if (button) this.tell(button, 'topClick', {});
    return button !== undefined;
  }

  /** The back key belongs to the window on top, if there is one. */
  closeWindow() {
    const window = this.nodes().find(isWindow);
    if (window) this.tell(window, 'topRequestClose', {});
    return window !== undefined;
  }
}
