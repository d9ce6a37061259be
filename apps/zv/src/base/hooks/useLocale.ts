import {useContext} from 'react'
import {TranslationContext} from '../providers/TranslationProvider'

export function useLocale() {
  const translation = useContext(TranslationContext)
  if (!translation) throw new Error('useLocale must be used within a TranslationProvider.')
  return translation
}
