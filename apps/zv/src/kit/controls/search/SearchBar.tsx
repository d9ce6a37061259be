import {useImperativeHandle, useRef, useState, type ComponentRef, type Ref} from 'react'
import {StyleSheet, type StyleProp, type TextInput, type ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {t} from '@/core/i18n/older/t'
import {Icon as SvgIcon, type SvgIcon as SvgIconComponent} from '@/design-system/icon/Icon'
import {PlainInput} from '@/design-system/text-field/PlainInput'
import {Pressable} from '../../basics/pressable/Pressable'
import {Text} from '../../basics/text/Text'
import {useTextConfig} from '../../basics/text/TextConfigProvider'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {Icon} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {SvgCloseSearch} from '../../icons/svg/SvgCloseSearch'
import {SvgSearch} from '../../icons/svg/SvgSearch'
import {useTheme} from '../../styles/theme'
import {AnimatedPlaceholder, type PlaceholderData} from './AnimatedPlaceholder'
import {dynamicStyle} from './searchBarStyle'
import {useRefocus} from './useRefocus'

export interface SearchBarHandle {
  focus(): void
  blur(): void
}

export interface SearchBarProps {
  ref?: Ref<SearchBarHandle>
  value: string
  onValueChange?: (value: string) => void
  onClearPress?: () => void
  onSubmitEditing?: () => void
  /** When off, the bar is a button that looks like a search field. */
  editable?: boolean
  autoFocus?: boolean
  /** Opens the keyboard each time its screen comes back into view. */
  immediateKeyboard?: boolean
  isOutlined?: boolean
  onInputPress?: () => void
  onFocus?: () => void
  onInputBlur?: () => void
  id?: {container?: string; text?: string; crossButton?: string}
  placeholder?: string
  animatedPlaceHolder?: PlaceholderData
  withCancelIcon?: boolean
  style?: StyleProp<ViewStyle>
  svgIconSearch?: SvgIconComponent
  pointerEvents?: ViewStyle['pointerEvents']
  withShadow?: boolean
}

export function SearchBar({
  ref,
  value,
  onValueChange,
  onClearPress,
  onSubmitEditing,
  editable = true,
  autoFocus = false,
  immediateKeyboard = false,
  isOutlined = false,
  onInputPress,
  onFocus,
  onInputBlur,
  id,
  placeholder,
  animatedPlaceHolder,
  withCancelIcon = false,
  style,
  svgIconSearch,
  pointerEvents = withCancelIcon ? 'auto' : 'box-only',
  withShadow = false,
}: SearchBarProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {theme: texts} = useTextConfig()
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  const [isFocused, setFocused] = useState(autoFocus)
  useImperativeHandle(ref, () => ({focus: () => input.current?.focus(), blur: () => input.current?.blur()}))
  useRefocus(input, {autoFocus, immediateKeyboard})

  const rotating = value ? undefined : animatedPlaceHolder
  const hasCross = withCancelIcon && Boolean(value)
  const textStyle = [value && isOutlined ? texts.bodyTextRegular : null, styles.text, hasCross && styles.besideCross]

  return (
    <Pressable
      id={id?.container}
      accessibilityRole={editable ? undefined : 'button'}
      // The input takes the focus of keyboards and screen readers itself.
      accessible={!editable}
      tabIndex={editable ? -1 : undefined}
      style={[
        isOutlined ? styles.outlined : styles.plain,
        isOutlined && editable && (value || isFocused) ? styles.highlighted : null,
        style,
        withShadow && styles.shadow,
        {pointerEvents},
      ]}
      onPress={() => {
        onInputPress?.()
        if (editable) input.current?.focus()
      }}
    >
      {isOutlined ? (
        <SvgIcon
          icon={svgIconSearch ?? SvgSearch}
          width={svgIconSearch ? 24 : 15}
          height={svgIconSearch ? 24 : 15}
          color="icon/inactive/tertiary"
        />
      ) : (
        <IconConsumer name={Icon.Search} style={[styles.glyph, !editable && {color: colors.zv_grey_medium}]} />
      )}
      {editable ? (
        <View style={styles.inputBox} id="animatedTextInput">
          <PlainInput
            ref={input}
            value={value}
            autoFocus={autoFocus}
            placeholder={rotating ? '' : (placeholder ?? t('search_location_hint'))}
            placeholderTextColor={colors.zv_text_neutral_primary_v2}
            selectionColor={colors.zv_fill_focus_primary}
            underlineColorAndroid="transparent"
            returnKeyType="search"
            aria-label={placeholder ?? t('search_location_hint')}
            style={[texts.bodyTextRegular, textStyle, styles.input]}
            onChangeText={text => {
              if (text !== value) onValueChange?.(text)
            }}
            onSubmitEditing={onSubmitEditing}
            onFocus={() => {
              setFocused(true)
              if (isOutlined) onFocus?.()
            }}
            onBlur={() => {
              if (isOutlined) onInputBlur?.()
              setFocused(false)
            }}
            {...injectViewId(id?.text)}
          />
          {rotating ? <AnimatedPlaceholder data={rotating} style={[StyleSheet.absoluteFill, styles.overInput]} /> : null}
        </View>
      ) : rotating ? (
        <AnimatedPlaceholder id={id?.text} data={rotating} />
      ) : (
        <Text numberOfLines={1} color={value ? undefined : colors.zv_text_neutral_primary_v2} style={textStyle} id={id?.container}>
          {value || placeholder}
        </Text>
      )}
      {hasCross ? (
        <Touchable
          id={id?.crossButton}
          aria-label={t('clear')}
          hitSlop={12}
          style={styles.cross}
          onPress={() => {
            onValueChange?.('')
            onClearPress?.()
          }}
        >
          <SvgIcon icon={SvgCloseSearch} color="icon/active/primary" />
        </Touchable>
      ) : null}
    </Pressable>
  )
}
