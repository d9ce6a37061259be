/**
 * The native half of React Native's renderer: keeps the tree that it is handed, lays it out, and sends touches and other events back.
 * A node is one state of a view; what stays the same through all its states is its family.
 */
module.exports = function createFabric(yoga, window) {
  const roots = new Map()
  const documents = new Map()
  const families = new Map()
  const onMount = []
  const onCommit = []
  const onCommand = []
  const onFocus = []
  let dispatch
  /** Of the package that recognises them, by their number. */
  const gestures = new Map()
  /** What moves with a list on the phone's own thread, by the list's tag. */
  const followers = new Map()
  let held
  let focused
  let touchedAt = 0
  let looked = 0
  let stillSince = 0
  let priority = 16

  const node = (family, props, children) => ({family, props, children})
  const merged = (props, changes) => {
    const all = {...props, ...changes}
    for (const [name, value] of Object.entries(all)) if (value == null) delete all[name]
    return all
  }
  const now = given => given?.family?.current
  const isText = ({viewName}) => viewName === 'RCTText'
  const textOf = ({family, props, children}) => (family.viewName === 'RCTRawText' ? (props.text ?? '') : children.map(textOf).join(''))

  function emit(family, type, payload) {
    if (family.current) dispatch(family.handle, type, {target: family.tag, ...payload})
  }

  function moveFocus(family) {
    if (family === focused) return
    const left = focused
    focused = family
    if (left) emit(left, 'topBlur')
    if (family) emit(family, 'topFocus')
    for (const listener of onFocus) listener(family)
  }

  function commit(root, children) {
    const drawn = new Set()
    const visit = (child, parent) => {
      Object.assign(child.family, {current: child, parent})
      drawn.add(child.family)
      for (const inner of child.children) visit(inner, child.family)
    }
    for (const child of children) visit(child)
    const before = roots.get(root)?.drawn ?? new Set()
    for (const family of before) if (!drawn.has(family) && families.delete(family.tag)) family.current = undefined
    roots.set(root, {children, drawn})
    layOut(children)
    for (const family of drawn) {
      if (before.has(family)) continue
      families.set(family.tag, family)
      for (const listener of onMount) listener(family)
    }
    for (const listener of onCommit) listener()
    if (focused && !focused.current) setTimeout(() => focused?.current || moveFocus())
  }

  // ---- Layout
  const {Align, Display, Edge, FlexDirection, Gutter, Justify, MeasureMode, Overflow, PositionType, Wrap} = yoga
  const named = (values, set) => (box, value) => {
    const name = value.replace(/(^|-)./g, part => part.at(-1).toUpperCase())
    if (values[name] !== undefined) box[set](values[name])
  }
  const styles = {
    alignContent: named(Align, 'setAlignContent'),
    alignItems: named(Align, 'setAlignItems'),
    alignSelf: named(Align, 'setAlignSelf'),
    display: named(Display, 'setDisplay'),
    flexDirection: named(FlexDirection, 'setFlexDirection'),
    flexWrap: named(Wrap, 'setFlexWrap'),
    justifyContent: named(Justify, 'setJustifyContent'),
    overflow: named(Overflow, 'setOverflow'),
    position: named(PositionType, 'setPositionType'),
    gap: (box, value) => box.setGap(Gutter.All, value),
    rowGap: (box, value) => box.setGap(Gutter.Row, value),
    columnGap: (box, value) => box.setGap(Gutter.Column, value),
    inset: (box, value) => box.setPosition(Edge.All, value),
  }
  for (const size of [
    'Flex',
    'FlexGrow',
    'FlexShrink',
    'FlexBasis',
    'Width',
    'Height',
    'MinWidth',
    'MinHeight',
    'MaxWidth',
    'MaxHeight',
    'AspectRatio',
  ]) {
    styles[size[0].toLowerCase() + size.slice(1)] = (box, value) => box[`set${size}`](value)
  }
  for (const side of ['', 'Horizontal', 'Vertical', 'Top', 'Left', 'Right', 'Bottom', 'Start', 'End']) {
    const edge = Edge[side || 'All']
    styles[`margin${side}`] = (box, value) => box.setMargin(edge, value)
    styles[`padding${side}`] = (box, value) => box.setPadding(edge, value)
    styles[`border${side}Width`] = (box, value) => box.setBorder(edge, value)
    if (side) styles[side.toLowerCase()] = (box, value) => box.setPosition(edge, value)
  }

  const styledSizeOf = ({props, children}) => props.fontSize ?? children.map(styledSizeOf).find(Boolean) ?? 14
  /** As the phone's owner has set the size of texts, unless the text has limits. */
  const growthOf = ({props: {allowFontScaling, maxFontSizeMultiplier}}) =>
    allowFontScaling === false ? 1 : Math.min(window.fontScale, maxFontSizeMultiplier || Infinity)
  const fontSizeOf = text => styledSizeOf(text) * growthOf(text)
  const lineHeightOf = text => (text.props.lineHeight ?? styledSizeOf(text) * 1.2) * growthOf(text)

  /** Letters are taken to be half as wide as they are high. */
  const widthsOf = text => (textOf(text) || 'x').split('\n').map(line => (line.length * fontSizeOf(text)) / 2)
  const linesIn = (room, widths) => widths.reduce((count, width) => count + Math.max(1, Math.ceil(width / room)), 0)
  const isCut = ({current, frame}) => (current.props.numberOfLines || Infinity) < linesIn(frame.width + 1, widthsOf(current))
  const measure = text => (limit, mode) => {
    const widths = widthsOf(text)
    const room = mode === MeasureMode.Undefined ? Infinity : limit
    const lines = linesIn(room, widths)
    const width = mode === MeasureMode.Exactly ? limit : Math.min(Math.max(...widths), room)
    return {width, height: Math.min(lines, text.props.numberOfLines || lines) * lineHeightOf(text)}
  }

  function boxOf(view) {
    const box = yoga.Node.create()
    const {viewName} = view.family
    for (const [name, value] of Object.entries(view.props)) if (/number|string/.test(typeof value)) styles[name]?.(box, value)
    if (/ModalHost/.test(viewName)) {
      box.setPositionType(PositionType.Absolute)
      box.setWidth(window.width)
      box.setHeight(window.height)
    }
    if (/Text/.test(viewName)) box.setMeasureFunc(measure(view))
    else if (!viewName.startsWith('RNSVG')) view.children.forEach((child, index) => box.insertChild(boxOf(child), index))
    view.family.box = box
    return box
  }

  function layOut(children) {
    const screen = yoga.Node.create()
    children.forEach((child, index) => screen.insertChild(boxOf(child), index))
    screen.calculateLayout(window.width, window.height, yoga.Direction.LTR)
    const read = view => {
      const {family, props} = view
      if (family.box) {
        const {left: x, top: y, width, height} = family.box.getComputedLayout()
        const old = family.frame
        family.box = undefined
        family.frame = {x, y, width, height}
        if (!old || old.x !== x || old.y !== y || old.width !== width || old.height !== height) {
          const lines = Array.from({length: height / lineHeightOf(view)}, () => ({}))
          if (props.onTextLayout) setTimeout(() => emit(family, 'topTextLayout', {lines}))
          if (props.onLayout) setTimeout(() => emit(family, 'topLayout', {layout: family.frame}))
        }
      }
      view.children.forEach(read)
    }
    children.forEach(read)
    screen.freeRecursive()
  }

  const frameOf = family => family?.frame ?? {x: 0, y: 0, width: 0, height: 0}
  /** Sheets stand where they were slid to. */
  const slideOf = ({current}) => current?.props.transform?.find?.(({translateY}) => typeof translateY === 'number')?.translateY ?? 0
  function placeOf(family) {
    let [x, y] = [0, 0]
    // A window over the app begins at its corner.
    for (let at = family; at && !/ModalHost/.test(at.viewName); at = at.parent) {
      const {x: left, y: top} = frameOf(at)
      x += left - (at.parent?.offset?.x ?? 0)
      y += top + slideOf(at) - (at.parent?.offset?.y ?? 0)
    }
    return {x, y}
  }

  // ---- What React Native calls
  const rectOf = given => {
    if (typeof given === 'number') return [0, 0, window.width, window.height]
    const {x, y} = placeOf(given.family)
    const {width, height} = frameOf(given.family)
    return [x, y, width, height]
  }
  const contains = (outer, inner) => inner && (inner === outer || contains(outer, inner.parent))
  const shared = {
    compareDocumentPosition: (a, b) => (contains(a.family, b.family) ? 20 : contains(b.family, a.family) ? 10 : 4),
    getBoundingClientRect: rectOf,
    measure(given, callback) {
      const [pageX, pageY, width, height] = rectOf(given)
      const {x, y} = frameOf(given.family)
      if (now(given)) callback(x, y, width, height, pageX, pageY)
    },
    measureInWindow: (given, callback) => now(given) && callback(...rectOf(given)),
    /** As it was laid out in something around it: neither scrolled nor slid. */
    measureLayout(given, relative, fail, callback) {
      let [x, y] = [0, 0]
      for (let at = now(given)?.family; at !== relative.family; at = at.parent) {
        if (!at) return fail()
        x += frameOf(at).x
        y += frameOf(at).y
      }
      const {width, height} = frameOf(given.family)
      return callback(x, y, width, height)
    },
    setNativeProps(given, props) {
      if (now(given)) now(given).props = merged(now(given).props, props)
    },
  }
  const manager = {
    ...shared,
    createNode: (tag, viewName, root, props, handle) => node({tag, viewName, root, handle}, merged(props), []),
    cloneNode: old => node(old.family, old.props, old.children),
    cloneNodeWithNewChildren: old => node(old.family, old.props, []),
    cloneNodeWithNewProps: (old, props) => node(old.family, merged(old.props, props), old.children),
    cloneNodeWithNewChildrenAndProps: (old, props) => node(old.family, merged(old.props, props), []),
    createChildSet: () => [],
    appendChild: (parent, child) => parent.children.push(child) && parent,
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: commit,
    registerEventHandler: handler => void (dispatch = handler),
    dispatchCommand({family}, name, args) {
      if (name === 'focus') setTimeout(() => family.current && moveFocus(family))
      if (name === 'blur') setTimeout(() => family === focused && moveFocus())
      // A list that is there already tells of no scrolling.
      const {x = 0, y = 0} = family.offset ?? {}
      if (name === 'scrollTo' && (x !== args[0] || y !== args[1])) scroll(family, {x: args[0], y: args[1]}, false)
      if (name === 'injectJavaScript') phone.requests.push(args[0])
      for (const listener of onCommand) listener(family, name, args)
    },
    findShadowNodeByTag_DEPRECATED: tag => families.get(tag)?.current ?? null,
    sendAccessibilityEvent() {},
    setIsJSResponder({family}, isResponder, isHeld) {
      if (isResponder && isHeld) held = family
    },
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 32,
    unstable_getCurrentEventPriority: () => priority,
  }
  const childrenOf = given => (typeof given === 'number' ? roots.get(given)?.children : now(given)?.children) ?? []
  const dom = {
    ...shared,
    getChildNodes: given => childrenOf(given).map(child => child.family.handle),
    getParentNode: given => (now(given) ? (given.family.parent?.handle ?? documents.get(given.family.root)) : null) ?? null,
    isConnected: given => typeof given === 'number' || now(given) !== undefined,
    getOffset: ({family}) => [family.parent?.handle, frameOf(family).y, frameOf(family).x],
    getTagName: ({family}) => (isText(family) ? 'RN:Paragraph' : `RN:${family.viewName}`),
    getScrollPosition: ({family: {offset}}) => [offset?.x ?? 0, offset?.y ?? 0],
    getTextContent: given => textOf(now(given)),
    linkRootNode: (root, handle) => documents.set(root, handle) && root,
  }

  // ---- What a person does
  /** The phone's clock, for which it takes time to look at something, too. The phone was turned on days ago. */
  const clock = () => 3 * 86_400_000 + host.performance.now() + looked
  /**
   * People look before they press again, however fast the machine is. Who doesn't has pressed `pause` milliseconds after the last time,
   * however late a busy phone hears of it.
   */
  function nextTouch(pause) {
    touchedAt = pause === undefined ? clock() + 1000 : touchedAt + pause
    looked += Math.max(0, touchedAt - clock())
    return touchedAt
  }
  function touch(family, pause) {
    // A list keeps a touch for itself that comes within a frame of its last movement. No finger is as quick.
    while (host.performance.now() - stillSince < 20);
    const [x, y, width, height] = rectOf({family})
    const place = {pageX: x + width / 2, pageY: y + height / 2, locationX: width / 2, locationY: height / 2}
    const finger = {identifier: 0, target: family.tag, timestamp: nextTouch(pause), ...place}
    priority = 1
    emit(family, 'topTouchStart', {...finger, touches: [finger], changedTouches: [finger]})
    emit(family, 'topTouchEnd', {...finger, touches: [], changedTouches: [finger]})
    priority = 16
  }
  /**
   * To the right and not quite straight, from the middle of a view or from another place of its line.
   * Whoever takes the finger over keeps it; `true` when a card did.
   */
  function drag(family, by, start) {
    const [x, y, width, height] = rectOf({family})
    const from = {x: start ?? x + width / 2, y: y + height / 2}
    const timestamp = nextTouch()
    const at = way => ({identifier: 0, target: family.tag, timestamp: timestamp + way, pageX: from.x + way, pageY: from.y + way / 10})
    const touch = (type, way, isUp) => emit(family, type, {...at(way), touches: isUp ? [] : [at(way)], changedTouches: [at(way)]})
    held = undefined
    touch('topTouchStart', 0)
    const around = []
    for (let view = family; view; view = view.parent) around.push(view)
    const isNear = ({view, config: {enabled, hitSlop, activeOffsetXEnd = Infinity}}) =>
      enabled !== false && activeOffsetXEnd < by && from.x <= frameOf(families.get(view)).width + (hitSlop?.[2] ?? 0)
    const [swipe] = around.flatMap(({tag}) => [...gestures.values()].filter(gesture => gesture.view === tag && isNear(gesture)))
    if (swipe) {
      touch('topTouchCancel', 5, true)
      const {handlerTag} = swipe
      const moved = {handlerTag, translationX: by, velocityX: 0}
      phone.emit('onGestureHandlerStateChange', {...moved, oldState: 2, state: 4})
      phone.emit('onGestureHandlerStateChange', {...moved, oldState: 4, state: 5})
      return true
    }
    touch('topTouchMove', by / 2)
    // Pages scroll away with a finger that nobody holds.
    const isLost = !held && around.some(({viewName}) => viewName === 'RCTScrollView')
    if (!isLost) touch('topTouchMove', by)
    touch(isLost ? 'topTouchCancel' : 'topTouchEnd', by, true)
  }
  const contentOf = family => frameOf(family.current.children.find(child => !/Refresh/.test(child.family.viewName))?.family)
  /** Only a finger drags: a keyboard goes away for that, not for a list that scrolls by itself. */
  function scroll(family, {x = 0, y = 0}, isDragged = true) {
    const {width, height} = frameOf(family)
    const content = contentOf(family)
    family.offset = {x: Math.max(0, Math.min(x, content.width - width)), y: Math.max(0, Math.min(y, content.height - height))}
    const payload = {contentOffset: family.offset, contentSize: content, layoutMeasurement: {width, height}}
    const types = isDragged ? ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag'] : ['topScroll']
    for (const type of [...types, 'topMomentumScrollEnd']) emit(family, type, payload)
    followers.get(family.tag)?.worklet(payload)
    stillSince = host.performance.now()
  }
  function views() {
    const list = []
    const visit = view => list.push(view) && view.children.forEach(visit)
    for (const {children} of roots.values()) children.forEach(visit)
    return list
  }

  return {
    clock,
    manager,
    dom,
    onMount,
    onCommit,
    onCommand,
    onFocus,
    moveFocus,
    emit,
    gestures,
    followers,
    isCut,
    isText,
    textOf,
    rectOf,
    touch,
    drag,
    scroll,
    views,
    fieldInFocus: () => focused,
  }
}
