import {useState, type ReactNode} from 'react'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {t} from '@/core/i18n/older/t'
import {Icon as SvgIcon} from '@/design-system/icon/Icon'
import {singleLine} from '@/design-system/text-field/nativeInput'
import {PlainInput, type PlainInputProps} from '@/design-system/text-field/PlainInput'
import {Pressable} from '../../basics/pressable/Pressable'
import {Text} from '../../basics/text/Text'
import {useTextConfig} from '../../basics/text/TextConfigProvider'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {Icon, type GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {SvgSearch} from '../../icons/svg/SvgSearch'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import {textInputLook, type TextFieldTheme} from './textFieldLook'

const CANCEL_ICON_HIT_SLOP = {top: 12, left: 4, right: 12, bottom: 12}

export interface TextInputProps extends Omit<PlainInputProps, 'id' | 'style'> {
  id?: string
  showPlaceholderOnFocus?: boolean
  /** An empty text marks the field without a sign or a message. */
  error?: string
  theme?: TextFieldTheme
  prefixText?: string
  onPrefixPress?: () => void
  prefixTextId?: string
  /** Shows the prefix even while the input is empty and at rest. */
  prefixTextAlwaysVisible?: boolean
  suffixText?: string
  suffixIcon?: GlyphName
  onSuffixIconPress?: () => void
  /** What a press on the icon does, for screen readers. */
  suffixIconLabel?: string
  suffixElement?: ReactNode
  withSearchIcon?: boolean
  withCancelIcon?: boolean
  withNewDesigns?: boolean
  clearIconId?: string
  backgroundColor?: string
  style?: StyleProp<TextStyle>
}

/** A bordered row around a text input. Screens place it as a `TextField`. */
export function TextInput({
  value,
  onChangeText,
  placeholder,
  showPlaceholderOnFocus = false,
  error,
  editable = true,
  theme,
  prefixText,
  onPrefixPress,
  prefixTextId,
  prefixTextAlwaysVisible = false,
  suffixText,
  suffixIcon,
  onSuffixIconPress,
  suffixIconLabel,
  suffixElement,
  withSearchIcon = false,
  withCancelIcon = false,
  withNewDesigns = false,
  clearIconId,
  backgroundColor,
  style,
  id,
  onFocus,
  onBlur,
  ...props
}: TextInputProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {theme: texts} = useTextConfig()
  const [isFocused, setFocused] = useState(false)
  const look = textInputLook(theme, colors, {isFocused, error, editable})
  const hasAffixes = Boolean(value || isFocused || error || prefixTextAlwaysVisible)

  return (
    // The text stays in place when the border gets thicker.
    <View
      style={[styles.row, look.border, {paddingHorizontal: 17 - look.border.borderWidth, backgroundColor}, style as StyleProp<ViewStyle>]}
    >
      {prefixText && hasAffixes ? (
        <Touchable id={prefixTextId} hitSlop={12} onPress={onPrefixPress} style={styles.prefix}>
          <Text type={Text.types.BodyTextBigRegular} color={look.prefix}>
            {prefixText}
          </Text>
        </Touchable>
      ) : null}
      {withSearchIcon ? (
        <View style={styles.prefix}>
          <SvgIcon icon={SvgSearch} width={17} height={25} color="icon/inactive/tertiary" />
        </View>
      ) : null}
      <PlainInput
        selectionColor={colors.zv_black}
        placeholderTextColor={look.placeholder}
        cursorColor={look.cursor}
        editable={editable}
        {...props}
        style={[texts.bodyTextBigRegularInput, styles.input, !props.multiline && singleLine, {color: look.text}, style]}
        onFocus={event => {
          setFocused(true)
          onFocus?.(event)
        }}
        onBlur={event => {
          setFocused(false)
          onBlur?.(event)
        }}
        placeholder={!value && (!isFocused || showPlaceholderOnFocus) ? placeholder : undefined}
        {...injectViewId(id)}
        value={value}
        onChangeText={onChangeText}
      />
      {withCancelIcon && value ? (
        <Touchable aria-label={t('clear')} id={clearIconId} hitSlop={CANCEL_ICON_HIT_SLOP} onPress={() => onChangeText?.('')}>
          {withNewDesigns ? (
            <IconConsumer name={Icon.CloseV2} style={{fontSize: 24, color: colors.zv_active_secondary_v2}} />
          ) : (
            <IconConsumer name={Icon.CancelCircled} style={{fontSize: 18, color: colors.zv_black}} />
          )}
        </Touchable>
      ) : null}
      {suffixText && hasAffixes ? (
        <Text type={Text.types.BodyTextBigRegular} color={colors.zv_grey_dark} style={styles.suffix}>
          {suffixText}
        </Text>
      ) : null}
      {suffixIcon && !error ? (
        <Pressable accessibilityRole="button" aria-label={suffixIconLabel} hitSlop={12} onPress={onSuffixIconPress}>
          <IconConsumer name={suffixIcon} style={{fontSize: 24, color: colors.zv_grey_dark}} />
        </Pressable>
      ) : null}
      {error ? <IconConsumer name={Icon.Error} style={[styles.suffix, {fontSize: 24, color: look.border.borderColor}]} /> : null}
      {suffixElement}
    </View>
  )
}

const dynamicStyle = createStyle(() => ({
  row: {flexDirection: 'row', alignItems: 'center', height: 56, borderRadius: 10},
  prefix: {marginEnd: 8},
  suffix: {marginStart: 8},
  // As high as the row, for a thumb anywhere in it. The row shows the focus.
  input: {flex: 1, minWidth: 0, alignSelf: 'stretch', outlineWidth: 0},
}))
