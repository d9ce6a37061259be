import {useMemo} from 'react'
import {Keyboard} from 'react-native'
import {useLocale} from './useLocale'

/** The bar above the keyboard that forms have in common. */
export function useInputAccessory() {
  const {t} = useLocale()
  return useMemo(
    () => ({defaultInputAccessory: {title: t('done'), nativeId: 'input-accessory-id', onPress: () => Keyboard.dismiss()}}),
    [t],
  )
}
