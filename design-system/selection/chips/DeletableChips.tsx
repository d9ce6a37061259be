/*
 * Draws chips of which only the cross can be pressed. The group shares its change callback and
 * `disabled` through one context, and each chip shares its value, state and label id through a
 * second one; the cross reads both and reports the value of its chip. Nothing is removed here: a
 * chip goes when the owner stops rendering it.
 */
import {useId, type ReactNode} from 'react'
import {CloseXCircleRemoveOutline} from '../../icons/CloseXCircleRemoveOutline'
import {compound} from '../../internal/compound'
import {PlatformPressable} from '../../internal/PlatformPressable'
import type {PlatformPressableProps} from '../../internal/PlatformPressable.types'
import type {PressState} from '../../internal/pressState'
import {Surface} from '../../surface/Surface'
import {usePressableState} from '../../surface/usePressableState'
import type {TextProps} from '../../text/Text'
import {withStaticProperties} from '../../theme/withStaticProperties'
import {groupedMembers} from '../shared/createSelectionMembers'
import {rowBackground} from '../shared/selectionColors'
import {SelectionProvider, SelectionViewProvider, useSelection, useSelectionView} from '../shared/SelectionContext'
import type {ChoiceProps, SingleSelectionProps} from '../shared/selectionItems'
import {useChipSurface} from './useChipSurface'

/**
 * `value` is left out because no chip of the group is ever the selected one.
 */
type DeletableChipsProps = Omit<SingleSelectionProps<any>, 'value'> & {children?: ReactNode}

const DeletableChipsGroup = (props: DeletableChipsProps) => <SelectionProvider {...props} />

const border = ({disabled}: PressState) => (disabled ? 'border/inactive/primary' : 'border/active/primary')

interface DeletableChipProps extends ChoiceProps {
  crossProps?: PlatformPressableProps
}

/** The name is that of the cross. */
function DeletableChip({value, disabled = false, children, style, 'aria-label': label, crossProps, ...rest}: DeletableChipProps) {
  const group = useSelection()
  const labelId = useId()
  // What follows `rest` can't be overridden by the caller. A chip is disabled if either it or its
  // group is, so `disabled={false}` doesn't free one in a disabled group.
  const {props, state} = usePressableState({
    tabIndex: -1 as const,
    accessible: false,
    ...rest,
    ...useChipSurface(style),
    backgroundColor: rowBackground,
    borderColor: border,
    // Only the close control is there to be pressed.
    pointerEvents: 'box-none' as const,
    disabled: disabled || group.disabled,
  })
  return (
    <SelectionViewProvider state={state} value={value} labelId={labelId}>
      <Surface.Pressable {...props}>
        {children}
        <IconClose label={label} {...crossProps} />
      </Surface.Pressable>
    </SelectionViewProvider>
  )
}

const PlainLabel = groupedMembers.createText('label/s')
/**
 * Carries the id that the cross points to when the chip has no `aria-label`. A `nativeID` from the
 * caller would replace it and leave the cross without a name.
 */
const Label = (props: TextProps) => <PlainLabel nativeID={useSelectionView().labelId} {...props} />
const Icon = groupedMembers.createIconMember(20)

/**
 * Exactly one naming attribute is set: the label if there is one, otherwise the id of the chip's
 * text. `crossProps` arrive last, so an `onPress` among them takes the place of the report to the
 * group.
 */
function IconClose({label, ...props}: PlatformPressableProps & {label?: string}) {
  const {onSelectionChange} = useSelection()
  const {value, state, labelId} = useSelectionView()
  return (
    <PlatformPressable
      testID="icon-close-id"
      role="button"
      aria-label={label}
      aria-labelledby={label ? undefined : labelId}
      hitSlop={48}
      disabled={state.disabled}
      onPress={() => onSelectionChange?.({value})}
      {...props}
    >
      <Icon>
        <CloseXCircleRemoveOutline />
      </Icon>
    </PlatformPressable>
  )
}

/** Chips that can be taken away; the owner removes the one it is told of. */
export const DeletableChips = compound('DeletableChips', DeletableChipsGroup, {
  View: withStaticProperties(DeletableChip, {Label, Icon}),
})
