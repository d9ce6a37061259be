import {injectGroupId} from '@/core/automation/injectViewId'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import type {PlatformPressableProps} from '@/design-system/internal/PlatformPressable.types'

export interface PressableProps extends Omit<PlatformPressableProps, 'id'> {
  id?: string
}

/** The platform's pressable, whose `id` becomes a test id. */
export const Pressable = ({id, ...props}: PressableProps) => <PlatformPressable {...props} {...injectGroupId(id)} />
