/*
 * Registers the contact texts per locale and adds their keys to the typed ones; Thai is imported
 * only when needed.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type ContactTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends ContactTexts {}
}

export const contactTexts = featureTexts({
  'en-SG': english,
  // There the app has another name.
  'en-TH': {agent_contact_message: english.agent_contact_message.replace('Zorvani', 'Quenlo')},
  'th-TH': () => import('./th-TH.json'),
})
