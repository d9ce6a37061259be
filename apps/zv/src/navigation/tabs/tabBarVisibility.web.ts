import type {Progress} from '@/core/navigation/stack/CardProgress'
import type {VisibilityValues} from './tabBarVisibility.types'

// A browser's cards tell no progress, and cover the bar anyway.
export const visibilityOf = (_values: VisibilityValues): Progress | undefined => undefined
