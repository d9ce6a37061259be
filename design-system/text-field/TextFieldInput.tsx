import {useEffect, useImperativeHandle} from 'react'
import {StyleSheet, type StyleProp, type TextStyle} from 'react-native'
import {systemFont} from '../fonts/systemFont'
import {withAlpha} from '../internal/withAlpha'
import {useVandra} from '../theme/useVandra'
import {showHelp, singleLine} from './nativeInput'
import {PlainInput, type PlainInputProps} from './PlainInput'
import {useTextField, useTextFieldColor} from './textFieldState'

export type TextFieldInputProps = Omit<PlainInputProps, 'style'> & {style?: StyleProp<TextStyle>}

export function TextFieldInput({ref, multiline, numberOfLines, onFocus, onBlur, style, ...props}: TextFieldInputProps) {
  const {input, disabled, error, maxLength, focused, setFocused, setMultiline, titleId, helpId} = useTextField()
  const {color, spacing, typography, isTypedInSystemFont} = useVandra()
  const brand = color('fill/active/primary')

  useImperativeHandle(ref, () => input.current!)
  useEffect(() => {
    setMultiline(Boolean(multiline))
    return () => setMultiline(undefined)
  }, [multiline, setMultiline])
  useEffect(() => {
    if (focused && error) showHelp(helpId)
  }, [focused, error, helpId])

  return (
    <PlainInput
      ref={input}
      multiline={multiline}
      {...(numberOfLines && {numberOfLines})}
      {...(disabled && {readOnly: true})}
      {...{'aria-labelledby': titleId, 'aria-describedby': helpId, 'aria-invalid': error}}
      maxLength={maxLength}
      placeholderTextColor={color('text/inactive/primary')}
      cursorColor={brand}
      selectionHandleColor={brand}
      selectionColor={withAlpha(brand, 0.3)}
      underlineColorAndroid="transparent"
      onFocus={event => {
        setFocused(true)
        onFocus?.(event)
      }}
      onBlur={event => {
        setFocused(false)
        onBlur?.(event)
      }}
      style={[
        typography('body/xs'),
        styles.input,
        isTypedInSystemFont() && styles.system,
        {color: color(useTextFieldColor('typedText')), paddingTop: spacing('x3'), paddingBottom: spacing('x3', 8)},
        !multiline && singleLine,
        // The browser's cursor; phones pass over it.
        {caretColor: brand} as TextStyle,
        style,
      ]}
      // What browsers call it; phones go by `submitBehavior`.
      blurOnSubmit={props.submitBehavior === 'submit' ? false : undefined}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  // The row's border shows the focus.
  input: {flex: 1, minWidth: 0, marginVertical: 2, textAlignVertical: 'top', outlineWidth: 0},
  system: {fontFamily: systemFont},
})
