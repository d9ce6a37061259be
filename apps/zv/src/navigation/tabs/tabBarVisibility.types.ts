import type {Progress} from '@/core/navigation/stack/CardProgress'
import type {ROUTES} from '@zv/base/routes/routes'

/** The screens whose cards move the tab bar. */
export type VisibilityKey = (typeof ROUTES)['SEARCH_OPTIONS_TAB_STACK' | 'SEARCH_RESULT']
export type VisibilityValues = {readonly [Key in VisibilityKey]?: Progress | null}
