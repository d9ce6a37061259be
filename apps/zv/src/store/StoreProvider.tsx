import {Suspense, use, useState, type ReactNode} from 'react'
import {dateLanguage} from '@/core/dates/dateLanguage'
import {initializeI18n} from '@/core/i18n/older/t'
import {setLoginKeeper} from '@/core/network/loginKeeper'
import {timed} from '../root/PerformanceMonitor'
import {loadFeatures} from '../splash/loadFeatures'
import {AppStore} from './AppStore'
import './coreMembers'
import {StoreContext} from './StoreContext'

/** Makes the root store, and draws nothing below before screens can use it. */
export function StoreProvider({children}: {children?: ReactNode}) {
  const [store] = useState(() => timed('appStoreInitialized', initializedStore))
  return (
    <Suspense>
      <Provided store={store}>{children}</Provided>
    </Suspense>
  )
}

function Provided({store, children}: {store: Promise<AppStore>; children?: ReactNode}) {
  return <StoreContext value={use(store)}>{children}</StoreContext>
}

async function initializedStore() {
  const store = new AppStore()
  setLoginKeeper(store.authModel.takeOver)
  // Asks the phone which messengers it has; screens follow the answer.
  void store.appState.init()
  dateLanguage.current = store.appState.language
  await Promise.all([initializeI18n(store.appState.locale), loadFeatures(store)])
  return store
}
