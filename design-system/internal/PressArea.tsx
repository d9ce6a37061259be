import {PlatformPressable} from './PlatformPressable'
import type {PlatformPressableProps} from './PlatformPressable.types'

/** Widens for fingers the link or button within it. Keyboards and screen readers use that one, and whatever else it holds. */
export const PressArea = (props: PlatformPressableProps) => <PlatformPressable accessible={false} tabIndex={-1} {...props} />
