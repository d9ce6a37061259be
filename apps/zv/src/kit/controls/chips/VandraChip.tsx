import {injectViewId} from '@/core/automation/injectViewId'
import type {PressState} from '@/design-system/internal/pressState'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {chipRole, select, type ChipProps} from './chipTypes'

export function surfaceColor({disabled}: Pick<PressState, 'disabled'>, selected?: boolean) {
  if (disabled) return 'fill/inactive/primary'
  return selected ? 'fill/neutral/quaternary' : 'fill/neutral/secondary'
}

/** A `Chip` in the look of the design system. */
export function VandraChip({id, option, onPress, type = 'SINGLE_SELECT', style}: ChipProps) {
  const {selected, description} = option
  return (
    <Surface.Pressable
      {...chipRole(type, selected)}
      borderWidth={1}
      borderRadius="full"
      backgroundColor={state => surfaceColor(state, selected)}
      borderColor={selected ? 'border/active/tertiary' : 'border/active/primary'}
      elevation={selected ? 'soft/down/small' : undefined}
      foregroundColor={DefaultSurfaceForeground}
      style={[{maxWidth: '100%', paddingVertical: 8, paddingHorizontal: 16}, style]}
      onPress={() => {
        select(option, type)
        onPress(option)
      }}
      {...injectViewId(id)}
    >
      <Text typography="body/xs" color={selected ? 'text/static/primary' : 'text/active/primary'} numberOfLines={1}>
        {description}
      </Text>
    </Surface.Pressable>
  )
}
