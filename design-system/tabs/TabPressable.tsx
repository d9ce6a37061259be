import type {ReactNode} from 'react'
import type {ViewStyle} from 'react-native'
import {PlatformPressable} from '../internal/PlatformPressable'
import type {PlatformPressableProps} from '../internal/PlatformPressable.types'
import {mergeState} from '../internal/pressState'
import {useVandra} from '../theme/useVandra'
import {backgroundColor, useTabs} from './tabsState'

export type TabPressableProps = Omit<PlatformPressableProps, 'id' | 'style' | 'children'> & {
  id: string
  style?: ViewStyle
  children: ReactNode
}

/** What every tab does: reports its press, says whether it is the selected one, and tells the marker its place. */
export function TabPressable({id, style, ...props}: TabPressableProps) {
  const {color} = useVandra()
  const {selectedTabId, onChange, registerTab} = useTabs()
  return (
    <PlatformPressable
      {...props}
      {...registerTab(id)}
      role="tab"
      aria-selected={id === selectedTabId}
      onPress={() => onChange?.(id)}
      // The ring is drawn inside its bounds, where the strip doesn't cut the focus ring off.
      style={state => [style, {outlineOffset: -2, backgroundColor: color(mergeState(backgroundColor, state, props.disabled))}]}
    />
  )
}
