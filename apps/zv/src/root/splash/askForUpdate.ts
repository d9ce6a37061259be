/*
 * Shows the dialog that demands a newer version of the app. The texts are loaded first, then the
 * dialog opens with a button that leads to the store. Developer builds get a second button, which
 * closes the dialog and goes on to the developer options.
 */
import {Platform} from 'react-native'
import {DeeplinkAppStore} from '@/core/app-store/DeeplinkAppStore'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import {featureTexts, t} from '@/core/i18n/older/t'
import type {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {openDeveloperOptions} from '../developer/openDeveloperOptions'
import english from './texts/en-SG.json'

type UpdateTexts = typeof english
declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends UpdateTexts {}
}
const updateTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./texts/th-TH.json')})

/** A dialog that offers nothing but the new version. */
export async function askForUpdate({show, dismiss}: ReturnType<typeof useAlertDialog>) {
  // The titles and labels below are looked up as soon as the dialog is built, so the texts have to
  // be there first.
  await updateTexts.load()
  const store = new DeeplinkAppStore({platform: Platform})
  function leave() {
    dismiss()
    openDeveloperOptions()
  }
  show({
    title: t('update_required_title'),
    message: t('update_required_message'),
    // No way leads past it.
    onBack() {},
    buttonList: [
      ...(isDeveloperBuild ? [{title: t('developer_options'), onPress: leave}] : []),
      {title: t('update_required_button'), onPress: () => void store.link()},
    ],
  })
}
