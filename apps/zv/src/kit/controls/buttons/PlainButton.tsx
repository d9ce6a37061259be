/*
 * Puts a title between optional icons into the design system's button, as the base that other
 * buttons set up with a height, a type or a paint. A paint goes two ways: through `painted` to the
 * box, and as a text colour to title and icons. It also forces the tertiary type, whatever type
 * was passed. The caller's styles come last in each list and win.
 */
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Button, type ButtonProps} from '@/design-system/button/Button'
import {useButtonIconColor} from '@/design-system/button/buttonLook'
import {useSingleTap} from '@/design-system/internal/useSingleTap'
import {useVandra} from '@/design-system/theme/useVandra'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {painted} from './painted'

export interface PlainButtonProps extends Omit<ButtonProps, 'id' | 'children' | 'type' | 'appearance' | 'size' | 'small'> {
  id?: string
  title?: string
  titleId?: string
  titleStyle?: StyleProp<TextStyle>
  prefixIcon?: GlyphName
  prefixIconStyle?: StyleProp<TextStyle>
  /** Where there is no `prefixIcon`. */
  prefixComponent?: ReactNode
  suffixIcon?: GlyphName
  suffixIconStyle?: StyleProp<TextStyle>
  /** A second press right after the first does nothing. */
  withThrottle?: boolean
}

/**
 * Choices for the buttons built on this one. They are not in `PlainButtonProps`, so a wrapper's
 * callers see them only if the wrapper adds them.
 */
interface Look extends Pick<ButtonProps, 'type' | 'appearance' | 'size'> {
  /**
   * A least height: the button grows when its title wraps.
   */
  height: number
  numberOfLines?: number
  /** Colours of the caller's, in place of the theme's. */
  paint?: {words: string; fill?: string; edge?: string}
}

/** The design system's button, for all that the older screens call by other names. */
export function PlainButton({
  height,
  numberOfLines,
  paint,
  id,
  title,
  titleId,
  titleStyle,
  prefixIcon,
  prefixIconStyle,
  prefixComponent,
  suffixIcon,
  suffixIconStyle,
  withThrottle,
  disabled,
  style,
  onPress,
  ...props
}: PlainButtonProps & Look) {
  // Hooks have to run on every render, so this one is called even when `withThrottle` is off.
  const isSingleTap = useSingleTap()
  // Stays undefined without a paint, and style lists skip that.
  const words = paint && {color: paint.words}
  return (
    <Button
      {...props}
      {...(paint && {type: 'tertiary'})}
      disabled={disabled}
      style={[{height: 'auto', minHeight: height, paddingVertical: 4}, paint && painted(paint, disabled), style]}
      onPress={event => {
        // Without `withThrottle` the check stops at its first half, so `isSingleTap` isn't asked
        // and each press goes through.
        if (!withThrottle || isSingleTap()) onPress?.(event)
      }}
      {...injectViewId(id)}
    >
      {prefixIcon ? <Glyph name={prefixIcon} style={[words, prefixIconStyle]} /> : prefixComponent}
      <Button.Text
        underline={false}
        numberOfLines={numberOfLines}
        style={[{textAlign: 'center'}, words, titleStyle]}
        {...injectViewId(titleId)}
      >
        {title}
      </Button.Text>
      {suffixIcon ? <Glyph name={suffixIcon} style={[words, suffixIconStyle]} /> : null}
    </Button>
  )
}

/**
 * A component of its own, so that `useButtonIconColor` runs inside `Button` and not in
 * `PlainButton`, which sits above it.
 */
function Glyph({name, style}: {name: GlyphName; style: StyleProp<TextStyle>}) {
  const {color} = useVandra()
  return <IconConsumer name={name} size={16} color={color(useButtonIconColor())} style={style} />
}
