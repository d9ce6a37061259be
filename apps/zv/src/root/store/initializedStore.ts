import {once} from '@/core/async/once'
import {initializeI18n} from '@/core/i18n/older/t'
import {takeOverLogin} from '@zv/base/account/takeOverLogin'
import {timed} from '@zv/base/PerformanceMonitor'
import {coreMembers} from '@zv/base/store/AppStore'
import {navigationTexts} from '@zv/navigation/texts/navigationTexts'
import {homeTexts} from '@zv/screens/home/texts/homeTexts'

/** The app's one root store, once its texts are there. */
export const initializedStore = once(() => timed('appStoreInitialized', initialize))

async function initialize() {
  takeOverLogin()
  const store = coreMembers.newStore()
  void store.authModel.findUser()
  // Asks the phone which messengers it has; screens follow the answer.
  void store.appState.init()
  // The texts of the first screens travel side by side.
  await Promise.all([navigationTexts.load(), homeTexts.load(), initializeI18n(store.appState.locale)])
  return store
}
