import {useId, useImperativeHandle, useRef, useState, type ComponentRef, type Ref} from 'react'
import {type TextInput as PlatformTextInput, type StyleProp, type TextStyle, type ViewStyle} from 'react-native'
import {TransitionView} from '@/design-system/internal/Transition'
import {paced} from '@/platform/pace'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import {labelLook} from './textFieldLook'
import {TextInput, type TextInputProps} from './TextInput'

const FLOAT_MS = paced(150)

export interface TextFieldHandle {
  focus(): void
  blur(): void
  disabled: boolean
}

export interface TextFieldProps extends Omit<TextInputProps, 'ref' | 'style'> {
  ref?: Ref<TextFieldHandle>
  label?: string
  /** When off, the label stands on the border from the start. */
  withLabelAnimation?: boolean
  errorText?: string
  containerStyle?: StyleProp<ViewStyle>
  inputFieldStyle?: StyleProp<TextStyle>
}

/** A text input with a label that floats onto its border, an error message and a counter. */
export function TextField({
  ref,
  label,
  withLabelAnimation = true,
  errorText,
  value,
  maxLength,
  editable = true,
  theme,
  id,
  placeholder,
  containerStyle,
  inputFieldStyle,
  onFocus,
  onBlur,
  ...props
}: TextFieldProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const input = useRef<ComponentRef<typeof PlatformTextInput>>(null)
  const [isFocused, setFocused] = useState(false)
  const errorId = useId()
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    disabled: !editable,
  }))
  const look = labelLook(theme, colors, {error: errorText, editable})
  const isUp = !withLabelAnimation || isFocused || Boolean(value || errorText)

  return (
    <View style={containerStyle}>
      <TextInput
        ref={input}
        value={value}
        error={errorText}
        theme={theme}
        editable={editable}
        placeholder={placeholder}
        aria-label={label || placeholder}
        // Browsers read the first, phones the second.
        {...(errorText && {'aria-invalid': true, 'aria-describedby': errorId, accessibilityHint: errorText})}
        onFocus={event => {
          setFocused(true)
          onFocus?.(event)
        }}
        onBlur={event => {
          setFocused(false)
          onBlur?.(event)
        }}
        {...props}
        id={id}
        style={inputFieldStyle}
      />
      {maxLength ? (
        // It counts, and never stops the typing.
        <Text type={Text.types.Caption} color={colors.zv_grey_darker} style={styles.counter}>
          {value?.length ?? 0}/{maxLength}
        </Text>
      ) : null}
      {label ? (
        <TransitionView
          transition={{transform: isUp ? FLOAT_MS : 0}}
          aria-hidden
          style={[styles.label, {backgroundColor: look.background}, isUp ? styles.labelUp : styles.labelDown]}
        >
          <Text
            type={Text.types.BodyTextBigRegular}
            color={look.label}
            numberOfLines={1}
            ellipsizeMode="tail"
            onPress={() => input.current?.focus()}
            accessibilityRole="none"
          >
            {label}
          </Text>
        </TransitionView>
      ) : null}
      {errorText ? (
        <Text nativeID={errorId} color={look.error} style={styles.error} aria-live="polite">
          {errorText}
        </Text>
      ) : null}
    </View>
  )
}

const dynamicStyle = createStyle(() => ({
  counter: {marginTop: 8},
  error: {marginVertical: 4},
  label: {position: 'absolute', top: 0, left: 0, maxWidth: '100%', paddingHorizontal: 2, transformOrigin: 'left top'},
  labelUp: {transform: [{translateX: 12}, {translateY: -9}, {scale: 0.75}]},
  // Where the text of the input stands; the placeholder shows there instead.
  labelDown: {opacity: 0, pointerEvents: 'none', transform: [{translateX: 14}, {translateY: 16}, {scale: 1}]},
}))
