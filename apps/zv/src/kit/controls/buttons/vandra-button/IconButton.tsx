/*
 * Wraps the design system's icon button with `tertiary` as its type; callers choose neither type,
 * appearance nor size.
 */
import type {IconBasedButtonProps} from '@/design-system/button/IconBasedButton'
import {IconButton as VandraIconButton} from '@/design-system/button/IconButton'

export type IconButtonProps = Omit<IconBasedButtonProps, 'type' | 'appearance' | 'size'>

/** Nothing but an icon. */
export const IconButton = (props: IconButtonProps) => <VandraIconButton type="tertiary" {...props} />
