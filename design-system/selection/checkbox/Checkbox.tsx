/*
 * Draws a check box, alone or as a pressable row with text and a trailing icon. The root turns its
 * props into those of a pressable surface and shares the checked state, the press state and the id
 * of its content through a context, from which the indicator, icons and texts take their look. It
 * keeps no checked state: a press only reports to the owner, and the box changes when a new
 * `checked` comes in.
 */
import {Children, useId, type ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle} from 'react-native'
import {Path, Svg} from '@/platform/svg'
import {ChevronDownSmallOutline} from '../../icons/ChevronDownSmallOutline'
import {ChevronTopSmallOutline} from '../../icons/ChevronTopSmallOutline'
import {compound} from '../../internal/compound'
import {copyIcon} from '../../internal/copyIcon'
import {createStrictContext} from '../../internal/createStrictContext'
import {PlatformPressable} from '../../internal/PlatformPressable'
import type {PlatformPressableProps} from '../../internal/PlatformPressable.types'
import type {PressState} from '../../internal/pressState'
import {Surface} from '../../surface/Surface'
import {usePressableState} from '../../surface/usePressableState'
import {useVandra} from '../../theme/useVandra'
import {CheckMark} from '../shared/CheckMark'
import type {ControlProps} from '../shared/ControlProps'
import {createRowTexts} from '../shared/createRowTexts'
import {pressOf} from '../shared/pressOf'
import {rowBackground} from '../shared/selectionColors'
import type {SelectionIconProps} from '../shared/SelectionIcon'

export type CheckedState = boolean | 'indeterminate'

/**
 * The parts read this instead of taking props, so they have to be rendered inside a `Checkbox`.
 */
export const [CheckboxProvider, useCheckbox] = createStrictContext<{checked: CheckedState; state: PressState; contentId: string}>(
  'useCheckbox must be used within a Checkbox',
)

export interface CheckboxProps extends ControlProps {
  checked?: CheckedState
  /** Gets the state before the press; the owner passes the next one. */
  onCheckedChange?: (checked: boolean) => void
  suffixIcon?: ReactNode
}

/**
 * `checked !== false` makes a boolean of the three states: true and 'indeterminate' are both
 * reported as true, false as false. An owner that passes on the opposite thus clears a barred box
 * first.
 */
function CheckboxRoot({checked = false, onCheckedChange, disabled = false, children, style, suffixIcon, ...rest}: CheckboxProps) {
  const {spacing} = useVandra()
  // `toArray` drops null, undefined and booleans, so a child such as `{false}` still counts as no
  // content and gives the compact form.
  const hasContent = Children.toArray(children).length > 0
  const contentId = useId()
  // The order matters: `rest` may replace the role, the aria state and the colours, but the press
  // handling, `disabled` and the style come after it and win. The caller's style is last in its
  // list and so overrides the row's padding.
  const {props, state} = usePressableState({
    role: 'checkbox' as const,
    'aria-checked': checked === 'indeterminate' ? ('mixed' as const) : checked,
    backgroundColor: rowBackground,
    borderRadius: hasContent ? undefined : ('full' as const),
    ...rest,
    ...pressOf(() => onCheckedChange?.(checked !== false), rest.pointerEvents, style),
    disabled,
    style: [styles.row, hasContent ? {paddingHorizontal: spacing('x3'), paddingVertical: spacing('x4')} : styles.compact, style],
  })
  return (
    <CheckboxProvider checked={checked} state={state} contentId={contentId}>
      <Surface.Pressable {...props}>
        <Indicator />
        {hasContent && (
          <View id={contentId} style={[styles.content, {paddingHorizontal: spacing('x3')}]}>
            {children}
          </View>
        )}
        {suffixIcon}
      </Surface.Pressable>
    </CheckboxProvider>
  )
}

const WHITE = '#FFFFFF'

/**
 * `style` goes to the inner square, the other props to the box of 24 around it, which keeps its
 * size whatever the square looks like.
 */
function Indicator({style, testID = 'checkbox-indicator', ...props}: Omit<ViewProps, 'style'> & {style?: StyleProp<ViewStyle>}) {
  const {checked, state} = useCheckbox()
  const {disabled} = state
  // 'indeterminate' is a non-empty string and so counts as checked here: it gets the filled look,
  // and only the mark inside differs. The empty box has a border in place of a fill.
  const look = checked
    ? ({backgroundColor: disabled ? 'fill/neutral/tertiary' : 'fill/active/tertiary'} as const)
    : ({borderColor: disabled ? 'border/inactive/primary' : 'border/neutral/primary', borderWidth: 2} as const)
  return (
    <View {...props} testID={testID} style={styles.indicator}>
      <Surface {...look} style={[styles.square, style]}>
        {checked === true && <CheckMark color={WHITE} testID="checked-icon" />}
        {checked === 'indeterminate' && (
          <Svg testID="indeterminate-icon" width={14} height={2} viewBox="0 0 14 2">
            <Path d="M1 0h12a1 1 0 0 1 0 2H1a1 1 0 0 1 0-2z" fill={WHITE} />
          </Svg>
        )}
      </Surface>
    </View>
  )
}

function Icon({children, iconSize = 24, ...props}: SelectionIconProps) {
  const {state} = useCheckbox()
  const {color} = useVandra()
  // The caller's props follow this in the copy, so a `fill` among them wins over the colour of the
  // state.
  const fill = color(state.disabled ? 'icon/inactive/primary' : 'icon/active/secondary')
  return copyIcon(children, {width: iconSize, height: iconSize, fill, ...props}, 'Component must be a valid element')
}

interface IconChevronDownProps extends PlatformPressableProps {
  /** Without it, a press on the chevron is a press on the check box. */
  onPressIcon?: () => void
  isExpanded?: boolean
}

/**
 * With `onPressIcon` the chevron is a button of its own, named by the row's content and announcing
 * whether it is expanded.
 */
function IconChevronDown({onPressIcon, isExpanded = false, ...props}: IconChevronDownProps) {
  const {contentId} = useCheckbox()
  // Without a handler the chevron takes no pointer events, so the press reaches the row beneath,
  // and it is kept out of the tab order and from screen readers, which would otherwise meet a
  // control that does nothing.
  const reach = onPressIcon
    ? ({
        role: 'button',
        'aria-labelledby': contentId,
        'aria-expanded': isExpanded,
        pointerEvents: 'box-only',
        onPress: onPressIcon,
      } as const)
    : ({pointerEvents: 'none', tabIndex: -1, 'aria-hidden': true} as const)
  return (
    <PlatformPressable hitSlop={48} {...reach} {...props}>
      <Icon>{isExpanded ? <ChevronTopSmallOutline /> : <ChevronDownSmallOutline />}</Icon>
    </PlatformPressable>
  )
}

/**
 * Passed as a function because a hook can't be called while the module loads; it has to run during
 * the render of a text.
 */
const {Label, SecondaryText} = createRowTexts(() => useCheckbox().state.disabled)

/**
 * Alone, the indicator of 24 with a padding of 10 on each side makes a target of 44 by 44.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  compact: {alignSelf: 'flex-start', padding: 10},
  content: {flex: 1},
  indicator: {alignItems: 'center', justifyContent: 'center', width: 24, height: 24},
  square: {alignItems: 'center', justifyContent: 'center', width: 20, height: 20, borderRadius: 2},
})

/** A box that is ticked, empty or, for a parent of some chosen children, barred. */
export const Checkbox = compound('Checkbox', CheckboxRoot, {Indicator, Icon, IconChevronDown, Label, SecondaryText})
