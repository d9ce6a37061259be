import {appLanguage} from '@/platform/app-language'
import {showNote} from './showNote'

const texts = {
  en: {opens: (app: string) => `Your phone opens ${app} here`, to: 'To'},
  th: {opens: (app: string) => `บนมือถือจะเปิด${app}`, to: 'ถึง'},
}

const apps: Partial<Record<string, {en: string; th: string}>> = {
  'whatsapp:': {en: 'WhatsApp', th: ' WhatsApp'},
  'https:': {en: 'LINE', th: ' LINE'},
  'tel:': {en: 'the dialler', th: 'แอปโทรศัพท์'},
  'mailto:': {en: 'your mail app', th: 'แอปอีเมล'},
  'sms:': {en: 'your messages', th: 'แอปข้อความ'},
}

/** A browser has no such apps, and our people aren't real: it shows whom the phone would reach, and with which words. */
export function showHandover(url: string) {
  const {protocol, pathname, searchParams} = new URL(url)
  const language = appLanguage.current
  const {opens, to} = texts[language]
  const recipient = searchParams.get('phone') ?? decodeURIComponent(pathname.split('~').at(-1)!)
  const message = ['subject', 'text', 'body'].flatMap(name => searchParams.get(name) || [])
  showNote(opens(apps[protocol]![language]), [`${to}: ${recipient}`, ...message])
}
