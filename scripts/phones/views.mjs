// What React draws on a phone: a tree of native views. Each hears once that it is there, and as large as the window.

function* walk(nodes) {
  for (const node of nodes) {
    // A parent comes before its children, so `greet` tells the outer views first.
    yield node
    yield* walk(node.children)
  }
}

export function makeViews({ width, height, insets }) {
  const frame = { x: 0, y: 0, width, height }
  // Holds tags, not nodes: React replaces a node by clones with the same tag, and a clone must not
  // be greeted again.
  const known = new Set()
  let drawn = []
  let sendEvent

  const firstEvents = {
    RNCSafeAreaProvider: ['topInsetsChange', { insets, frame }],
    RNMapsMapView: ['topMapReady'],
    RCTModalHostView: ['topShow'],
  }
  function greet(node) {
    if (known.has(node.tag)) return
    known.add(node.tag)
    // `sendEvent` is set by `registerEventHandler`, which has to be called before the first
    // greeting.
    const send = (type, payload) => sendEvent(node.handle, type, { target: node.tag, ...payload })
    if (node.props.onLayout) send('topLayout', { layout: frame })
    if (node.name in firstEvents) send(...firstEvents[node.name])
  }

  // A clone keeps tag, name and handle but gets a children array of its own, so appending to it
  // leaves the tree already drawn as it was. New props are laid over the old: a prop that is not
  // mentioned keeps its value.
  const copy = (node, children, props) => ({
    ...node,
    children: [...children],
    props: { ...node.props, ...props },
  })
  const views = {
    changedAt: 0,
    // Nodes without a text give an empty list, which `flatMap` drops.
    texts: () => [...walk(drawn)].flatMap(({ props }) => props.text ?? []),
    /** What React Native's renderer calls. */
    manager: {
      createNode: (tag, name, _root, props, handle) => ({
        ...{ tag, name, handle },
        props: props ?? {},
        children: [],
      }),
      cloneNode: node => copy(node, node.children),
      cloneNodeWithNewChildren: node => copy(node, []),
      cloneNodeWithNewProps: (node, props) => copy(node, node.children, props),
      cloneNodeWithNewChildrenAndProps: (node, props) => copy(node, [], props),
      createChildSet: () => [],
      appendChild: (node, child) => node.children.push(child),
      appendChildToSet: (set, child) => set.push(child),
      completeRoot(_root, nodes) {
        drawn = nodes
        // `settle` in openPages.mjs takes the app for still once this is 100 ms old and no request
        // is on its way.
        views.changedAt = Date.now()
        // The greetings wait for a later turn, so that no event reaches React while it is still
        // inside `completeRoot`.
        setTimeout(() => [...walk(nodes)].forEach(greet))
      },
      registerEventHandler(handler) {
        sendEvent = handler
      },
      // There is no layout here: any view that asks is told that it fills the window from its
      // upper left corner.
      measure: (_view, answer) => answer(0, 0, width, height, 0, 0),
      measureInWindow: (_view, answer) => answer(0, 0, width, height),
      measureLayout: (_view, _other, _onFail, answer) => answer(0, 0, width, height),
      getBoundingClientRect: () => [0, 0, width, height],
    },
  }
  return views
}
