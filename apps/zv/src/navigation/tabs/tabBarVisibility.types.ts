import type {ROUTES} from '../routes'
import type {Progress} from '../stack/CardProgress'

/** The screens whose cards move the tab bar. */
export type VisibilityKey = (typeof ROUTES)['SEARCH_OPTIONS_TAB_STACK' | 'SEARCH_RESULT']
export type VisibilityValues = {readonly [Key in VisibilityKey]?: Progress | null}
