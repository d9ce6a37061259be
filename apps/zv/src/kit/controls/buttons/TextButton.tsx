/*
 * Draws text buttons from a table of looks. The theme picks colour, font, height, icon size and
 * box, and the colour goes to `PlainButton` in the title and icon styles, not as a `paint`. The
 * props set here come after the spread, so callers can't replace the type or height.
 */
import {StyleSheet, type StyleProp, type TextStyle, type ViewStyle} from 'react-native'
import {useTextConfig} from '../../basics/text/TextConfigProvider'
import {TextType} from '../../basics/text/TextType'
import {View} from '../../basics/view/View'
import type {KitColors} from '../../styles/colors'
import {useTheme} from '../../styles/theme'
import {PlainButton, type PlainButtonProps} from './PlainButton'

type Theme = 'default' | 'primary-dark' | 'orange-dark' | 'tab-bottom-with-icon' | 'grey' | 'black' | 'black-with-bold' | 'white'

export interface TextButtonProps extends Omit<PlainButtonProps, 'titleId' | 'titleStyle' | 'prefixIconStyle' | 'suffixIconStyle'> {
  theme?: Theme
  /**
   * For the view around `prefixComponent` alone; the font icons take `iconStyle`.
   */
  prefixComponentContainerStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<TextStyle>
  textStyle?: StyleProp<TextStyle>
  titleTextType?: TextType
  /** Keeps its colours while disabled. */
  overrideDisabledTheme?: boolean
  /** The title carries the button's test id too. */
  includeButtonTitleId?: boolean
}

interface Look {
  color: keyof KitColors
  type: TextType
  height: number
  iconSize: number
  box?: ViewStyle
}

/**
 * Two starting points: themes spread one of them and then replace what differs.
 */
const base = {type: TextType.BodyTextBigBold, height: 44, iconSize: 16}
const compact = {type: TextType.BodyTextRegular, height: 28, iconSize: 20, box: {paddingHorizontal: 8}}

/**
 * Later keys win: `primary-dark` takes height 28 and padding 8 from `compact`, but its icon size
 * goes from 20 to 13. A `box` is replaced whole, so `tab-bottom-with-icon` has no padding of 8.
 */
const looks: Record<Theme, Look> = {
  default: {...base, color: 'zv_brand_primary_high'},
  'primary-dark': {...compact, color: 'zv_brand_primary_dark', type: TextType.BodyTextSmallBold, iconSize: 13},
  'orange-dark': {...compact, color: 'zv_orange_dark'},
  'tab-bottom-with-icon': {...compact, color: 'zv_white', type: TextType.TabBottomWithIcon, box: {flexDirection: 'column'}},
  grey: {...base, color: 'zv_grey_darker', type: TextType.BodyTextBold},
  black: {...compact, color: 'zv_black'},
  'black-with-bold': {...base, color: 'zv_black', iconSize: 20},
  white: {...base, color: 'zv_white', type: TextType.BodyTextBold},
}

/** A button without a border. */
export function TextButton({
  theme = 'default',
  disabled = false,
  id,
  style,
  prefixComponent,
  prefixComponentContainerStyle,
  iconStyle,
  textStyle,
  titleTextType,
  overrideDisabledTheme = false,
  includeButtonTitleId = true,
  ...props
}: TextButtonProps) {
  const {colors} = useTheme()
  const {theme: texts} = useTextConfig()
  // A name that isn't in the table gets the default look.
  const {color, type, height, iconSize, box} = looks[theme] ?? looks.default
  // Only the font comes from the text type, so `titleTextType` leaves colour, height and icon size
  // to the theme.
  const {fontFamily, fontSize, lineHeight} = texts[titleTextType ?? type]
  // This is `false` for a disabled button, unless overridden; style lists skip it, so the theme's
  // colour isn't applied.
  const paint = (!disabled || overrideDisabledTheme) && {color: colors[color]}
  // Size and colour come first, so `iconStyle` can change either.
  const icon = [{fontSize: iconSize}, paint, iconStyle]
  return (
    <PlainButton
      {...props}
      type="tertiary"
      height={height}
      disabled={disabled}
      id={id}
      titleId={includeButtonTitleId ? id : undefined}
      titleStyle={[{fontFamily, fontSize, lineHeight}, paint, textStyle]}
      prefixIconStyle={icon}
      suffixIconStyle={icon}
      prefixComponent={prefixComponent && <View style={prefixComponentContainerStyle}>{prefixComponent}</View>}
      style={[styles.button, box, style]}
    />
  )
}

/**
 * Keeps the button from stretching across a column; `box` and `style` come later and can undo it.
 */
const styles = StyleSheet.create({button: {alignSelf: 'flex-start'}})
