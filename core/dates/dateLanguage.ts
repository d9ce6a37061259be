import type {Locale} from '@/core/config/markets'

/** The language of written dates. A file of its own, so that the app can set it before it needs the dates' code. */
export const dateLanguage: {current: Locale} = {current: 'en'}
