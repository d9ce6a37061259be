/*
 * Builds a text field from parts that the caller arranges: title, input row and help.
 * TextFieldComponent owns the state and shares it by context, so the parts take their colours, ids
 * and counts from it wherever they stand inside the field. A press on the row goes through the
 * shared ref to the input. The text itself stays with the caller, who passes its length for the
 * counter.
 */
import {useContext, useId, useRef, useState, type ComponentRef, type ReactNode} from 'react'
import {StyleSheet, View, type GestureResponderEvent, type StyleProp, type TextInput, type ViewProps, type ViewStyle} from 'react-native'
import {compound} from '../internal/compound'
import {copyIcon} from '../internal/copyIcon'
import {RowText} from '../internal/RowText'
import {DefaultSurfaceForeground} from '../surface/DefaultSurfaceForeground'
import {Surface} from '../surface/Surface'
import type {SurfacePressableProps} from '../surface/SurfacePressable'
import {Text, type TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {withStaticProperties} from '../theme/withStaticProperties'
import {focusInput} from './nativeInput'
import {TextFieldInput} from './TextFieldInput'
import {TextFieldContext, TextFieldProvider, useTextField, useTextFieldColor} from './textFieldState'

/**
 * Only the default: width and height given to an icon part replace it.
 */
const ICON_SIZE = 24

export type TextFieldProps = ViewProps & {
  disabled?: boolean
  error?: boolean
  maxLength?: number
  /** The length of the text, which the field doesn't count by itself. */
  currentLength?: number
}

/**
 * Takes out the props that make up the state; the rest go to the outer View.
 */
export function TextFieldComponent({disabled, error, maxLength, currentLength, style, children, ...props}: TextFieldProps) {
  const {spacing} = useVandra()
  // Shared by context so that the row can focus an input it doesn't hold itself.
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  const [focused, setFocused] = useState(false)
  // Undefined means that the field has no input; true and false both mean that it has one. Giving
  // it a default of false would make the row treat every field as having an input.
  const [multiline, setMultiline] = useState<boolean>()
  // One id per field serves as the stem of both the title's and the help's id, so several fields
  // on a page don't clash.
  const id = useId()
  const state = {input, disabled, error, focused, setFocused, multiline, setMultiline, maxLength, currentLength}
  return (
    <View style={[{gap: spacing('x3')}, style]} {...props}>
      <TextFieldProvider {...state} titleId={`${id}title`} helpId={`${id}help`}>
        {children}
      </TextFieldProvider>
    </View>
  )
}

export type TextFieldInputLayoutProps = Omit<SurfacePressableProps, 'style'> & {style?: StyleProp<ViewStyle>}

/**
 * style and onPress are taken out because both are combined with the row's own. The other props
 * are spread last and can override anything set here, such as the radius or the colours.
 */
function TextFieldInputLayout({style, onPress, ...props}: TextFieldInputLayoutProps) {
  const {spacing, formsBorderRadius, lineBorderRadius} = useVandra()
  const {input, disabled, focused, multiline} = useTextField()
  // Compared with undefined, since false stands for an input of one line. The row becomes a
  // combobox only if there is no input and a handler is given; otherwise it stays out of the tab
  // order.
  const hasInput = multiline !== undefined

  // The input gets the focus first, so a handler that moves the focus elsewhere has the last word.
  // In a row without an input the ref is null.
  const press = (event: GestureResponderEvent) => {
    focusInput(input.current)
    onPress?.(event)
  }

  return (
    <Surface.Pressable
      // Keyboard and screen reader go to the input itself; without one, the row is what they press.
      {...(hasInput || !onPress ? {tabIndex: -1, accessible: false} : {role: 'combobox'})}
      backgroundColor={useTextFieldColor('background')}
      borderColor={useTextFieldColor('border')}
      // Nobody wants a tint over what they are typing.
      foregroundColor={focused ? undefined : DefaultSurfaceForeground}
      borderWidth={1}
      borderRadius={multiline ? formsBorderRadius() : lineBorderRadius()}
      disabled={disabled}
      style={[styles.input, multiline && styles.lines, {paddingHorizontal: spacing('x4'), gap: spacing('x1')}, style]}
      onPress={press}
      {...props}
    />
  )
}

type FieldIconProps = {children: ReactNode; width?: number; height?: number; fill?: string; testID?: string; style?: StyleProp<ViewStyle>}

/**
 * The colour follows the state of the field, but a fill from the caller wins, since the props come
 * last. Style is added to the margin instead of replacing it.
 */
function TextFieldInputLayoutIcon({children, style, ...props}: FieldIconProps) {
  const {color, spacing} = useVandra()
  const fill = color(useTextFieldColor('icon'))
  return copyIcon(children, {width: ICON_SIZE, height: ICON_SIZE, fill, style: [{marginVertical: spacing('x3')}, style], ...props})
}

/**
 * A small box for a prefix such as "RM". Text and background have separate colour roles, both of
 * which follow the state of the field.
 */
function TextFieldInputLayoutText({style, ...props}: TextProps) {
  const {color, spacing, borderRadius} = useVandra()
  const box = {
    backgroundColor: color(useTextFieldColor('prefixBackground')),
    borderRadius: borderRadius('small'),
    paddingVertical: spacing('x1'),
    paddingHorizontal: spacing('x2'),
    marginVertical: spacing('x3'),
  }
  return <Text typography="caption/xs" color={useTextFieldColor('prefix')} style={[styles.clipped, box, style]} {...props} />
}

function TextFieldTitleLayout({style, ...props}: ViewProps) {
  const {spacing} = useVandra()
  return <View style={[styles.title, {gap: spacing('x1')}, style]} {...props} />
}

/**
 * Reads the context directly and allows for its absence, so a title outside a field just has no
 * id.
 */
const TextFieldTitle = (props: TextProps) => <RowText id={useContext(TextFieldContext)?.titleId} typography="label/s" {...props} />
const TextFieldSubtitle = (props: TextProps) => <RowText typography="label/xs" {...props} />

/**
 * Unlike the icon in the row, this one keeps the same colour when the field is disabled or in
 * error.
 */
function TextFieldTitleIcon({children, ...props}: FieldIconProps) {
  const {color} = useVandra()
  return copyIcon(children, {width: ICON_SIZE, height: ICON_SIZE, fill: color('icon/active/primary'), ...props})
}

function TextFieldHelperLayout({style, ...props}: ViewProps) {
  const {spacing} = useVandra()
  return <View style={[styles.helper, {gap: spacing('x2')}, style]} {...props} />
}

/**
 * Carries the field's helpId, so a second help text in the same field would repeat the id.
 */
const TextFieldHelpText = (props: TextProps) => (
  <RowText id={useTextField().helpId} typography="caption/xs" color={useTextFieldColor('help')} {...props} />
)

/**
 * Shows the caller's numbers as they are: 12 and 50 give "12/50", and missing ones count as 0. It
 * limits nothing.
 */
function TextFieldCounter(props: Omit<TextProps, 'children'>) {
  const {currentLength = 0, maxLength = 0} = useTextField()
  return (
    <Text typography="caption/xs" color={useTextFieldColor('help')} {...props}>
      {`${currentLength}/${maxLength}`}
    </Text>
  )
}

/**
 * When the input has several lines, "lines" comes after "input" and moves the content from the
 * middle to the top.
 */
const styles = StyleSheet.create({
  // The row is as high as with an icon, so that a field without one keeps its text in the middle.
  input: {flexDirection: 'row', alignItems: 'center', minHeight: 50},
  lines: {alignItems: 'flex-start'},
  clipped: {overflow: 'hidden'},
  title: {flexDirection: 'row', alignItems: 'center'},
  helper: {flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between'},
})

/**
 * The parts hang where they are used, as in TextField.InputLayout.Input. SearchField takes over
 * that same Input, so a change to it reaches both.
 */
export const TextField = compound('TextField', TextFieldComponent, {
  InputLayout: withStaticProperties(TextFieldInputLayout, {
    Input: TextFieldInput,
    Icon: TextFieldInputLayoutIcon,
    Text: TextFieldInputLayoutText,
  }),
  TitleLayout: withStaticProperties(TextFieldTitleLayout, {
    Title: TextFieldTitle,
    Subtitle: TextFieldSubtitle,
    Icon: TextFieldTitleIcon,
  }),
  HelperLayout: withStaticProperties(TextFieldHelperLayout, {HelpText: TextFieldHelpText, Counter: TextFieldCounter}),
})
