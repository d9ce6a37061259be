import type {Family, Phone, View} from './person'

const controls = /^(button|link|checkbox|radio|switch|tab|slider|adjustable|combobox|menuitem|search)$/
const letters = /[^\s\uE000-\uF8FF]/

/** What keeps somebody with a screen reader from using these views, by the rules of the phone's system. */
export function findBarriers(views: readonly View[], {OS, fabric}: Phone) {
  const shown = new Set(views)
  const isText = ({family}: View) => fabric.isText(family)
  const isField = ({family}: View) => /TextInput/.test(family.viewName)
  const isElement = (view: View) =>
    isField(view) || (OS === 'ios' && isText(view)) ? view.props.accessible !== false : view.props.accessible === true
  const roleOf = ({props}: View) => String(props.role ?? props.accessibilityRole ?? '')

  function nameOf(view: View): string {
    const {accessibilityLabel, placeholder} = view.props
    const name = accessibilityLabel ?? placeholder ?? (isText(view) ? fabric.textOf(view) : undefined)
    const parts = name === undefined ? view.children.filter(child => shown.has(child)).map(nameOf) : [String(name)]
    return parts.filter(part => letters.test(part)).join(', ')
  }
  /** Another window begins at a dialog. */
  function elementAround({parent}: Family): View | undefined {
    if (!parent?.current || /ModalHost/.test(parent.viewName)) return undefined
    return isElement(parent.current) ? parent.current : elementAround(parent)
  }

  return views.flatMap(view => {
    const role = roleOf(view)
    const isControl = isField(view) || controls.test(role)
    const isHeard = isElement(view)
    const isPicture = role === 'img' && !elementAround(view.family)
    // Links within a text are the text's own.
    if (view.family.viewName === 'RCTVirtualText' || !(isControl || isHeard || isPicture)) return []
    const name = nameOf(view)
    const around = OS === 'ios' && isControl && elementAround(view.family)
    const isSlider = /^(slider|adjustable)$/.test(role)
    // iPhones know it by its older name alone.
    const canChange = view.props.accessibilityActions && !(OS === 'ios' && role === 'slider')
    const barriers = [
      around && `is out of reach within "${nameOf(around)}"`,
      !isHeard && 'is no element',
      !name && !isText(view) && 'has no name',
      isSlider && !canChange && 'can’t be changed',
      // Phones hear of `aria-selected` alone.
      view.family.handle.memoizedProps['aria-pressed'] !== undefined && 'doesn’t say whether it is chosen',
    ]
    return barriers.flatMap(barrier => (barrier ? `For a screen reader, ${role || view.family.viewName} "${name}" ${barrier}` : []))
  })
}
