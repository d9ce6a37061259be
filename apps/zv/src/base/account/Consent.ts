import {namesOf} from '@/core/text/namesOf'

/** What a new user agrees to. */
export const Consent = namesOf('News', 'PrivacyPolicy')
export type Consent = keyof typeof Consent
