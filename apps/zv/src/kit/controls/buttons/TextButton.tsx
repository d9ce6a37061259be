import type {ReactNode} from 'react'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Text} from '../../basics/text/Text'
import {TextType} from '../../basics/text/TextType'
import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import type {KitColors} from '../../styles/colors'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

type Theme = 'default' | 'primary-dark' | 'orange-dark' | 'tab-bottom-with-icon' | 'grey' | 'black' | 'black-with-bold' | 'white'

export interface TextButtonProps extends Omit<TouchableProps, 'children'> {
  title?: string
  theme?: Theme
  prefixIcon?: GlyphName
  suffixIcon?: GlyphName
  /** Where there is no `prefixIcon`. */
  prefixComponent?: ReactNode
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
  container: 'base' | 'compact' | 'column'
  height: number
  type: TextType
  title: keyof KitColors
  icon: keyof KitColors
  gap: number
  iconSize: number
}

const base = {container: 'base', height: 44, gap: 8, iconSize: 16} as const
const compact = {container: 'compact', height: 28, gap: 6, iconSize: 20} as const
const painted = (color: keyof KitColors) => ({title: color, icon: color})

const looks: Record<Theme, Look> = {
  default: {...base, type: TextType.BodyTextBigBold, ...painted('zv_brand_primary_high')},
  'primary-dark': {...compact, height: 18, gap: 4, iconSize: 13, type: TextType.BodyTextSmallBold, ...painted('zv_brand_primary_dark')},
  'orange-dark': {...compact, type: TextType.BodyTextRegular, ...painted('zv_orange_dark')},
  'tab-bottom-with-icon': {
    container: 'column',
    height: 38,
    gap: 2,
    iconSize: 20,
    type: TextType.TabBottomWithIcon,
    ...painted('zv_white'),
  },
  grey: {...base, type: TextType.BodyTextBold, title: 'zv_grey_darker', icon: 'zv_grey_dark'},
  black: {...compact, type: TextType.BodyTextRegular, ...painted('zv_black')},
  'black-with-bold': {...base, gap: 6, iconSize: 20, type: TextType.BodyTextBigBold, ...painted('zv_black')},
  white: {...base, type: TextType.BodyTextBold, ...painted('zv_white')},
}

/** A button without a border. */
export function TextButton({
  title,
  theme = 'default',
  disabled = false,
  id,
  style,
  prefixIcon,
  suffixIcon,
  prefixComponent,
  prefixComponentContainerStyle,
  iconStyle,
  textStyle,
  titleTextType,
  overrideDisabledTheme = false,
  includeButtonTitleId = true,
  ...props
}: TextButtonProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const look = looks[theme] ?? looks.default
  const greyed = disabled && !overrideDisabledTheme
  const glyph = (name: GlyphName, gap?: TextStyle) => (
    <IconConsumer
      name={name}
      style={[{color: greyed ? colors.zv_grey_medium : colors[look.icon], fontSize: look.iconSize}, gap, iconStyle]}
    />
  )
  return (
    <Touchable {...props} disabled={disabled} id={id} style={[styles[look.container], {minHeight: look.height}, style]}>
      {prefixIcon || prefixComponent ? (
        <View
          style={[
            styles.prefix,
            look.container === 'column' ? {marginBottom: look.gap} : {marginEnd: look.gap},
            prefixComponentContainerStyle,
          ]}
        >
          {prefixIcon ? glyph(prefixIcon) : prefixComponent}
        </View>
      ) : null}
      <Text
        type={titleTextType ?? look.type}
        color={greyed ? colors.zv_grey_medium : colors[look.title]}
        style={[styles.title, textStyle]}
        id={includeButtonTitleId ? id : undefined}
      >
        {title}
      </Text>
      {suffixIcon ? glyph(suffixIcon, {marginStart: look.gap}) : null}
    </Touchable>
  )
}

const hugging = {alignItems: 'center', justifyContent: 'center', alignSelf: 'flex-start', maxWidth: '100%'} as const

const dynamicStyle = createStyle(() => ({
  base: {...hugging, flexDirection: 'row', paddingVertical: 11, paddingHorizontal: 24},
  compact: {...hugging, flexDirection: 'row'},
  column: hugging,
  prefix: {alignItems: 'center', justifyContent: 'center'},
  title: {flexShrink: 1},
}))
