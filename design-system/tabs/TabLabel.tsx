import type {StyleProp, TextStyle} from 'react-native'
import {TransitionText} from '../internal/Transition'
import {SLIDE_MS} from '../internal/useSlidingMarker'
import {useVandra} from '../theme/useVandra'
import type {ColorToken, TypographyToken} from '../theme/VandraTheme'
import {useTabs} from './tabsState'

interface TabLabelProps {
  /** The tab's. */
  id: string
  typography: TypographyToken
  selectedColor?: ColorToken
  disabled?: boolean
  style?: StyleProp<TextStyle>
  testID?: string
  children: string
}

/** A tab's words, whose colour changes while the marker slides to them. */
export function TabLabel({
  id,
  typography,
  selectedColor = 'text/active/primary',
  disabled = false,
  style,
  children,
  ...props
}: TabLabelProps) {
  const vandra = useVandra()
  const color = id === useTabs().selectedTabId ? selectedColor : 'text/active/secondary'
  return (
    <TransitionText
      {...props}
      numberOfLines={1}
      transition={{color: SLIDE_MS}}
      style={[vandra.typography(typography), {color: vandra.color(disabled ? 'text/inactive/tertiary' : color)}, style]}
    >
      {children}
    </TransitionText>
  )
}
