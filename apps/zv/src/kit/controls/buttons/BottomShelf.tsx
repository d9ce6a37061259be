import type {ReactElement} from 'react'
import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {injectViewId} from '@/core/automation/injectViewId'
import {useVandra} from '@/design-system/theme/useVandra'
import {View} from '../../basics/view/View'
import {Button, type ButtonProps} from './vandra-button/Button'

interface BottomShelfProps {
  primaryLabel?: string
  primaryIcon?: ReactElement
  onPressPrimary?: (press: GestureResponderEvent) => void
  isPrimaryDisabled?: boolean
  /** Why the primary button can't be pressed: keyboards and screen readers get to it all the same, and hear it. */
  obstacle?: string
  isPrimaryLoading?: boolean
  /** Without it the primary button has the shelf to itself. */
  secondaryLabel?: string
  secondaryIcon?: ReactElement
  onPressSecondary?: () => void
  isSecondaryDisabled?: boolean
  isSecondaryLoading?: boolean
  style?: StyleProp<ViewStyle>
  /** Where the buttons have ids of their own. */
  primaryId?: string
  secondaryId?: string
}

/** The footer of pages and filter panels, clear of the bar by which phones are swiped home. */
export function BottomShelf({
  primaryId = 'bottom-shelf-right-button',
  secondaryId = 'bottom-shelf-left-button',
  style,
  obstacle,
  ...props
}: BottomShelfProps) {
  const {color, spacing} = useVandra()
  const {bottom} = useSafeAreaInsets()
  const button = (label: string | undefined, icon: ReactElement | undefined, rest: ButtonProps, buttonId: string) => (
    <Button {...rest} style={{flex: 1, minHeight: spacing('x12')}} {...injectViewId(buttonId)}>
      {icon ? <Button.Icon>{icon}</Button.Icon> : null}
      <Button.Text>{label}</Button.Text>
    </Button>
  )
  const secondary: ButtonProps = {
    type: 'secondary',
    disabled: props.isSecondaryDisabled,
    loading: props.isSecondaryLoading,
    onPress: () => props.onPressSecondary?.(),
  }
  const primary: ButtonProps = {
    type: 'primary',
    disabled: props.isPrimaryDisabled || Boolean(obstacle),
    loading: props.isPrimaryLoading,
    onPress: press => props.onPressPrimary?.(press),
    ...(obstacle && {'aria-label': `${props.primaryLabel}, ${obstacle}`, isReachable: true, onPress: undefined, elevation: undefined}),
  }
  return (
    <View
      id="bottom-shelf"
      style={[
        {
          flexDirection: 'row',
          justifyContent: 'center',
          gap: spacing('x4'),
          padding: spacing('x4'),
          paddingBottom: bottom + spacing('x4'),
          borderTopWidth: 1,
          borderTopColor: color('border/active/secondary'),
          backgroundColor: color('fill/neutral/secondary'),
        },
        style,
      ]}
    >
      {props.secondaryLabel ? button(props.secondaryLabel, props.secondaryIcon, secondary, secondaryId) : null}
      {button(props.primaryLabel, props.primaryIcon, primary, primaryId)}
    </View>
  )
}
