/*
 * Draws a cross in a round pressable. Other props are spread after the defaults, so a caller can
 * replace the aria-label, but style is merged after the padding, so one side can be changed alone.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {Icon} from '../icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '../icons/CrossedSmallDeleteRemoveOutline'
import {defaultWord} from '../internal/defaultWords'
import {DefaultSurfaceForeground} from '../surface/DefaultSurfaceForeground'
import {Surface} from '../surface/Surface'
import type {SurfacePressableProps} from '../surface/SurfacePressable'

/**
 * Children are left out because the cross is the fixed content.
 */
export type ClearButtonProps = Omit<SurfacePressableProps, 'style' | 'children'> & {style?: StyleProp<ViewStyle>}

/** Ends a field with something in it. What a press clears is up to the caller. */
export const ClearButton = ({style, ...props}: ClearButtonProps) => (
  <Surface.Pressable
    role="button"
    aria-label={defaultWord('clear')}
    foregroundColor={DefaultSurfaceForeground}
    borderRadius="full"
    style={[{paddingVertical: 12, paddingHorizontal: 12}, style]}
    {...props}
  >
    <Icon icon={CrossedSmallDeleteRemoveOutline} />
  </Surface.Pressable>
)
