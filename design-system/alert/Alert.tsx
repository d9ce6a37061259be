/*
 * Builds the alert as a row of an icon, a column of text and a close button. The root puts only
 * the colour into context; the surface and the parts read it back through the hooks of alertLook,
 * so callers name the colour once. The parts therefore have to stand inside an Alert. Own values
 * come first and the caller's props after them, so a caller can override a single value without
 * losing the rest.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle} from 'react-native'
import {CrossedSmallDeleteRemoveOutline} from '../icons/CrossedSmallDeleteRemoveOutline'
import {compound} from '../internal/compound'
import {copyIcon} from '../internal/copyIcon'
import {defaultWord} from '../internal/defaultWords'
import {DefaultSurfaceForeground} from '../surface/DefaultSurfaceForeground'
import {Surface, type SurfaceProps} from '../surface/Surface'
import type {SurfacePressableProps} from '../surface/SurfacePressable'
import {Text, type TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {withStaticProperties} from '../theme/withStaticProperties'
import {AlertContextProvider, useAlertCloseColor, useAlertLook, useAlertTextColor, type AlertColor} from './alertLook'

const ICON_SIZE = 24

function AlertRoot({color, ...props}: SurfaceProps & {color?: AlertColor}) {
  return (
    <AlertContextProvider color={color}>
      <AlertSurface {...props} />
    </AlertContextProvider>
  )
}

/**
 * Apart from AlertRoot because the look is read from context, which is there only below the
 * provider. The border's width goes into the padding too, so text starts at the same place with a
 * border of 1 as with none.
 */
function AlertSurface({style, ...props}: SurfaceProps) {
  const {spacing, alertsBorderRadius} = useVandra()
  const {background, borderWidth, elevation} = useAlertLook()
  return (
    <Surface
      backgroundColor={background}
      borderWidth={borderWidth}
      borderRadius={alertsBorderRadius()}
      elevation={elevation}
      style={[styles.alert, {gap: spacing('x2'), padding: spacing('x4', borderWidth)}, style]}
      {...props}
    />
  )
}

type AlertIconProps = {children?: ReactNode; width?: number; height?: number; fill?: string; testID?: string; style?: StyleProp<ViewStyle>}

/**
 * Without children it draws the icon that belongs to the alert's colour. Size and fill given to
 * Alert.Icon replace the defaults, while those set on the child icon itself are overridden.
 */
function AlertIcon({children, ...props}: AlertIconProps) {
  const {color} = useVandra()
  const {icon: DefaultIcon, iconColor} = useAlertLook()
  return copyIcon(children ?? <DefaultIcon />, {width: ICON_SIZE, height: ICON_SIZE, fill: color(iconColor), ...props})
}

/**
 * The cross has no text, so the label is what gives the button its name.
 */
function AlertCloseButton({style, ...props}: Omit<SurfacePressableProps, 'style' | 'children'> & {style?: StyleProp<ViewStyle>}) {
  const {color, spacing} = useVandra()
  const fill = color(useAlertCloseColor())
  // Grows the touch area by a step without moving the layout.
  const reach = {padding: spacing('x1'), margin: -spacing('x1')}
  return (
    <Surface.Pressable
      role="button"
      aria-label={defaultWord('close')}
      foregroundColor={DefaultSurfaceForeground}
      borderRadius="full"
      style={[reach, style]}
      {...props}
    >
      <CrossedSmallDeleteRemoveOutline width={ICON_SIZE} height={ICON_SIZE} fill={fill} />
    </Surface.Pressable>
  )
}

function AlertLayout({style, ...props}: ViewProps) {
  const {spacing} = useVandra()
  return <View style={[styles.layout, {gap: spacing('x2')}, style]} {...props} />
}

/**
 * Spread before the caller's props, so a title or body text may still ask for another number of
 * lines.
 */
const twoLines = {numberOfLines: 2, ellipsizeMode: 'tail'} as const

const AlertLayoutTitle = (props: TextProps) => <Text typography="label/m" color={useAlertTextColor()} {...twoLines} {...props} />
const AlertLayoutBodyText = (props: TextProps) => <Text typography="body/xs" color={useAlertTextColor()} {...twoLines} {...props} />

/**
 * The layout takes the width the icon leaves over, which moves the close button to the far end.
 */
const styles = StyleSheet.create({
  alert: {flexDirection: 'row', alignItems: 'flex-start'},
  layout: {flex: 1},
})

export const Alert = compound('Alert', AlertRoot, {
  Icon: AlertIcon,
  CloseButton: AlertCloseButton,
  Layout: withStaticProperties(AlertLayout, {Title: AlertLayoutTitle, BodyText: AlertLayoutBodyText}),
})
