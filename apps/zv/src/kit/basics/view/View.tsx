import type {ComponentRef, Ref} from 'react'
import {View as PlatformView, type ViewProps as PlatformViewProps} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'

export interface ViewProps extends Omit<PlatformViewProps, 'id'> {
  id?: string
  ref?: Ref<ComponentRef<typeof PlatformView>>
}

/** The platform's view, whose `id` becomes a test id. */
export const View = ({id, ...props}: ViewProps) => <PlatformView {...props} {...injectGroupId(id)} />
