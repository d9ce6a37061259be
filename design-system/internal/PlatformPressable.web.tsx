import {useState, type ComponentType, type KeyboardEvent} from 'react'
import {Pressable} from 'react-native'
import type {PlatformPressableProps, PlatformPressState} from './PlatformPressable.types'

// What the browser's pressable takes beyond the phone's.
const BrowserPressable = Pressable as unknown as ComponentType<Record<string, unknown>>

/** Which elements each key presses without our help. */
const pressedBy: Record<string, string> = {
  ' ': 'button, a, input, textarea, select, [role=button]',
  Enter: ':not([role=link]), a',
}

export function PlatformPressable({pressDelay, style, children, ...props}: PlatformPressableProps) {
  const {onFocus, onPress, disabled} = props
  const [focusVisible, setFocusVisible] = useState(false)

  // A click also gives focus; only focus from the keyboard should show.
  const visibly = (state: PlatformPressState) => ({...state, focused: state.focused && focusVisible})

  return (
    <BrowserPressable
      {...props}
      delayPressIn={pressDelay}
      style={typeof style === 'function' ? (state: PlatformPressState) => style(visibly(state)) : style}
      onFocus={(event: Parameters<NonNullable<typeof onFocus>>[0]) => {
        setFocusVisible((event.target as unknown as Element).matches(':focus-visible'))
        onFocus?.(event)
      }}
      // The toolkit lets the space bar press buttons only; check boxes, radios, switches and tabs need it too. And links need Enter.
      onKeyDown={(event: KeyboardEvent<Element>) => {
        const pressed = pressedBy[event.key]
        if (!pressed || event.target !== event.currentTarget || event.currentTarget.matches(pressed)) return
        event.preventDefault()
        if (!disabled && !event.repeat) onPress?.(event as unknown as Parameters<NonNullable<typeof onPress>>[0])
      }}
    >
      {typeof children === 'function' ? (state: PlatformPressState) => children(visibly(state)) : children}
    </BrowserPressable>
  )
}
