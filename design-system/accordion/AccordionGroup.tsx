import {Children, cloneElement, isValidElement, useMemo, useState, type ReactElement, type ReactNode} from 'react'
import {View, type ViewProps} from 'react-native'
import {Accordion} from './Accordion'

export type AccordionGroupProps = ViewProps & {
  /** "single" keeps one item open at most; with "multiple" they open and close on their own. */
  behavior?: 'single' | 'multiple'
  /** Values of the items open at first; an item without a value is "accordion-" and its position. */
  defaultOpenItems?: readonly string[]
  onChange?: (openItems: string[]) => void
}

type Item = ReactElement<{value?: string; expanded?: boolean; children?: ReactNode}>

export function AccordionGroup({behavior = 'single', defaultOpenItems = [], onChange, children, ...props}: AccordionGroupProps) {
  const [openItems, setOpenItems] = useState(defaultOpenItems)
  const items = useMemo(
    () =>
      Children.toArray(children).map((item, index) => {
        const value = (isValidElement<{value?: string}>(item) && item.props.value) || `accordion-${index}`
        return {item, value}
      }),
    [children],
  )

  function toggle(value: string) {
    const others = behavior === 'single' ? [] : openItems.filter(open => open !== value)
    const next = openItems.includes(value) ? others : [...others, value]
    setOpenItems(next)
    onChange?.(next)
  }

  return (
    <View {...props}>
      {items.map(({item, value}) =>
        isValidElement(item)
          ? cloneElement(
              item as Item,
              {key: value, value, expanded: openItems.includes(value)},
              ...Children.toArray((item as Item).props.children).map(part => withToggle(part, () => toggle(value))),
            )
          : item,
      )}
    </View>
  )
}

/** Known by its display name, so that a wrapped header still counts as one. */
function withToggle(part: ReactNode, toggle: () => void) {
  const isHeader = isValidElement(part) && (part.type as {displayName?: string}).displayName === Accordion.Header.displayName
  return isHeader ? cloneElement(part as ReactElement<{onPress?: () => void}>, {onPress: toggle}) : part
}
