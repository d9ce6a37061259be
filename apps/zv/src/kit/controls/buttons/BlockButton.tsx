import type {StyleProp, TextStyle} from 'react-native'
import {Preloader} from '../../basics/preloader/Preloader'
import {Text} from '../../basics/text/Text'
import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'

export interface BlockButtonProps extends Omit<TouchableProps, 'children'> {
  title?: string
  /** Anything but the named ones is white with a border. */
  theme?: 'PRIMARY' | 'TEAL' | 'LIGHT_TEAL' | 'WHITE'
  isLoading?: boolean
  prefixIcon?: GlyphName
  suffixIcon?: GlyphName
  titleStyle?: StyleProp<TextStyle>
  prefixIconStyle?: StyleProp<TextStyle>
  suffixIconStyle?: StyleProp<TextStyle>
  titleId?: string
}

/** The older screens' main call to action. */
export function BlockButton({
  title,
  theme = 'PRIMARY',
  disabled,
  isLoading = false,
  prefixIcon,
  suffixIcon,
  style,
  titleStyle,
  prefixIconStyle,
  suffixIconStyle,
  titleId,
  ...props
}: BlockButtonProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const inactive = isLoading || Boolean(disabled)
  const filled = {PRIMARY: styles.primary, TEAL: styles.teal, LIGHT_TEAL: styles.lightTeal, WHITE: undefined}[theme]
  const contentColor = filled ? colors.zv_white : colors.zv_black
  const icon = [styles.icon, {color: contentColor}]

  return (
    <Touchable
      {...props}
      disabled={inactive}
      style={[styles.container, filled ?? styles.white, isLoading && styles.loading, style, inactive && styles.inactive]}
    >
      {/* Takes no width, so the title stays in place when loading starts. */}
      <View style={styles.spinnerAnchor}>
        {isLoading ? (
          <View style={styles.spinner}>
            <Preloader size="small" color={contentColor} />
          </View>
        ) : null}
      </View>
      {prefixIcon && !isLoading ? <IconConsumer name={prefixIcon} style={[icon, styles.prefixIcon, prefixIconStyle]} /> : null}
      <Text type={Text.types.BodyTextBigBold} color={contentColor} style={[styles.title, titleStyle]} id={titleId}>
        {title}
      </Text>
      {suffixIcon ? <IconConsumer name={suffixIcon} style={[icon, styles.suffixIcon, suffixIconStyle]} /> : null}
    </Touchable>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  container: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 48, paddingHorizontal: 16, borderRadius: 8},
  primary: {backgroundColor: colors.zv_brand_primary_high},
  teal: {backgroundColor: colors.zv_teal_darkest},
  lightTeal: {backgroundColor: colors.zv_teal_dark},
  white: {backgroundColor: colors.zv_white, borderWidth: 1, borderColor: colors.zv_grey_darker},
  // Room for the spinner beside a long title, on both sides so that a short one stays where it is.
  loading: {paddingHorizontal: 52},
  inactive: {opacity: 0.4},
  title: {flexShrink: 1, textAlign: 'center'},
  icon: {fontSize: 16},
  prefixIcon: {marginEnd: 12},
  suffixIcon: {marginStart: 12},
  spinnerAnchor: {justifyContent: 'center'},
  spinner: {position: 'absolute', end: 0},
}))
