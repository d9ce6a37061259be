/*
 * Draws a header that can be pressed and a panel that opens below it. The root keeps no open
 * state: it takes `expanded` from its parent and hands it, with the other settings, to its parts
 * through a provider. The header only reports presses, so nothing opens unless the parent answers
 * with a new `expanded`. The parts read the settings from the provider and have to be rendered
 * inside the root.
 */
import {StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle} from 'react-native'
import {Divider} from '../divider/Divider'
import {Icon} from '../icon/Icon'
import {ChevronDownSmallOutline} from '../icons/ChevronDownSmallOutline'
import {compound} from '../internal/compound'
import {AnimateDuration, ExpandingHeight} from '../internal/ExpandingHeight'
import {RowText} from '../internal/RowText'
import {TransitionView} from '../internal/Transition'
import {Surface} from '../surface/Surface'
import type {SurfacePressableProps} from '../surface/SurfacePressable'
import {Text, type TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {withStaticProperties} from '../theme/withStaticProperties'
import {AccordionProvider, useAccordion, type AccordionSettings} from './accordionSettings'

export type AccordionProps = ViewProps & Partial<AccordionSettings> & {hasDivider?: boolean}

function AccordionRoot({
  expanded = false,
  disabled,
  bold,
  hasDivider = false,
  variant = 'accordion',
  style,
  children,
  ...props
}: AccordionProps) {
  const {color, spacing, borderRadius} = useVandra()
  const framed = variant === 'box-accordion'
  // False for the plain variant, which a style list skips.
  const frame = framed && [styles.frame, {borderColor: color('border/active/secondary'), borderRadius: borderRadius('small')}]
  // The caller's style comes last and wins over the frame. A framed accordion shows no divider
  // even when asked for one. The divider's space above is 0 while open and "x2" while closed, and
  // each direction has its own duration.
  return (
    <View style={[frame, style]} {...props}>
      <AccordionProvider expanded={expanded} disabled={disabled} bold={bold} variant={variant}>
        {children}
      </AccordionProvider>
      {hasDivider && !framed && (
        <TransitionView
          transition={{paddingTop: expanded ? AnimateDuration.Enter : AnimateDuration.Exit}}
          style={{paddingTop: expanded ? 0 : spacing('x2')}}
        >
          <Divider style={disabled && {backgroundColor: color('border/inactive/primary')}} />
        </TransitionView>
      )}
    </View>
  )
}

/**
 * `style` is meant for the row around the title, not for the pressable area, whose own styles are
 * fixed.
 */
type HeaderProps = Omit<SurfacePressableProps, 'style' | 'children'> & Pick<ViewProps, 'children'> & {style?: StyleProp<ViewStyle>}

function AccordionHeader({style, children, ...props}: HeaderProps) {
  const {spacing} = useVandra()
  const {expanded, disabled} = useAccordion()
  // What stands after the spread props can't be changed by the caller: a header is disabled
  // through its accordion, not by a prop of its own. The role and `aria-expanded` stand before
  // them and can be replaced.
  return (
    <Surface.Pressable
      role="button"
      aria-expanded={expanded}
      {...props}
      disabled={disabled}
      backgroundColor={({hovered}) => (hovered ? 'fill/hover/secondary' : undefined)}
      foregroundColor={undefined}
      hitSlop={10}
      style={[styles.header, {paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3'), gap: spacing('x2')}]}
    >
      <View style={[styles.title, style]}>{children}</View>
      <TransitionView transition={{transform: 250}} style={{transform: [{rotate: expanded ? '-180deg' : '0deg'}]}}>
        <Icon icon={ChevronDownSmallOutline} color={disabled ? 'icon/inactive/primary' : 'icon/active/primary'} />
      </TransitionView>
    </Surface.Pressable>
  )
}

function AccordionHeaderTitle(props: TextProps) {
  const {bold, disabled} = useAccordion()
  // The props come last, so a title may choose its own typography or colour.
  return <RowText typography={bold ? 'label/m' : 'body/s'} color={disabled ? 'text/inactive/primary' : 'text/active/primary'} {...props} />
}

/** `style` lies on the clipping frame and on the content, so that both can have a width and a background. */
function AccordionPanel({style, ...props}: ViewProps) {
  const {spacing} = useVandra()
  // Only a default: the caller's style follows it on the content and may replace the padding.
  const inset = {paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4')}
  return <ExpandingHeight expanded={useAccordion().expanded} frameStyle={style} style={[inset, style]} {...props} />
}

function AccordionPanelBody(props: TextProps) {
  return <Text typography="body/s" color={useAccordion().disabled ? 'text/inactive/primary' : 'text/active/secondary'} {...props} />
}

/**
 * The title takes all the width that is left, which keeps the arrow at the far end. The frame
 * clips its content, so a hover colour doesn't spill over the rounded corners.
 */
const styles = StyleSheet.create({
  frame: {borderWidth: 1, overflow: 'hidden'},
  header: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center'},
  title: {flex: 1, flexDirection: 'row', alignItems: 'center'},
})

/**
 * `AccordionGroup` finds the header by the display name of `Accordion.Header`, so a wrapper needs
 * the same name to receive the group's press handler.
 */
export const Accordion = compound('Accordion', AccordionRoot, {
  Header: withStaticProperties(AccordionHeader, {Title: AccordionHeaderTitle}),
  Panel: withStaticProperties(AccordionPanel, {Body: AccordionPanelBody}),
})
