import {lazy, Suspense, type ComponentType} from 'react'
import {StatusBar} from 'react-native'
import {AutomationTestIdProvider} from '@/core/automation/AutomationTestIdProvider'
import {StoreContext} from '@/core/store/StoreContext'
import {appLanguage} from '@/platform/app-language'
import {fetchFont} from '@/platform/fonts'
import {AnalyticsProvider} from '@zv/analytics/AnalyticsProvider'
import {UTMProvider} from '@zv/analytics/campaign/UTMProvider'
import {timed} from '@zv/base/PerformanceMonitor'
import {AlertProvider} from '@zv/base/providers/AlertProvider'
import {LoginObserver} from '@zv/base/providers/LoginObserver'
import {TranslationProvider} from '@zv/base/providers/TranslationProvider'
import {TextConfigProvider} from '@zv/kit/basics/text/TextConfigProvider'
import {loadIconFont} from '@zv/kit/icons/font/loadIconFont'
import {ThemeProvider} from '@zv/kit/styles/theme'
import {NavigationContainer} from '@zv/navigation/NavigationContainer'
import {EndedLogin} from './EndedLogin'
import {Links} from './Links'
import {MaintenanceScreen} from './maintenance/MaintenanceScreen'
import {screens} from './screens'
import {loadFeatures} from './splash/loadFeatures'
import {SplashScreen} from './splash/SplashScreen'
import {RootNavigator} from './stacks/RootNavigator'
import {initializedStore} from './store/initializedStore'
import {Toasts} from './Toasts'
import {useUpdateGate} from './useUpdateGate'

const SplashLoader = lazy(async () => ({default: (await import('@zv/kit/basics/splash-loader/SplashLoader')).SplashLoader}))

type Store = Awaited<ReturnType<typeof initializedStore>>

/** The fonts of what catches the eye first; they travel beside its texts. */
const firstFonts = ['Poppins-SemiBold', 'IconConsumer', 'Inter-Regular', 'Poppins-Regular']

/** The main app, once it can appear in one piece. The remote switches are there once it is `configured`. */
export async function open(configured: Promise<unknown>): Promise<ComponentType> {
  const icons = loadIconFont()
  for (const family of firstFonts) fetchFont(family, appLanguage.current === 'th' ? 'ก' : 'a')
  const [store] = await Promise.all([initializedStore(), icons, configured])
  await timed('featuresLoaded', () => loadFeatures(store))
  return () => <ZorvaniApp store={store} />
}

/** Opens once it runs its newest code. */
function ZorvaniApp({store}: {store: Store}) {
  const gate = useUpdateGate()
  return (
    <>
      <StatusBar barStyle="dark-content" />
      {gate === 'updating' && (
        <Suspense>
          <SplashLoader isVisible />
        </Suspense>
      )}
      {gate === 'ready' && <ReadyApp store={store} />}
    </>
  )
}

function ReadyApp({store}: {store: Store}) {
  return (
    <StoreContext value={store}>
      <ThemeProvider>
        <TranslationProvider>
          <TextConfigProvider>
            <UTMProvider>
              <AnalyticsProvider>
                <AlertProvider>
                  <AutomationTestIdProvider>
                    <NavigationContainer screens={screens}>
                      <SplashScreen />
                      <LoginObserver />
                      <EndedLogin />
                      <Links />
                      <MaintenanceScreen>
                        <RootNavigator />
                      </MaintenanceScreen>
                      <Toasts />
                    </NavigationContainer>
                  </AutomationTestIdProvider>
                </AlertProvider>
              </AnalyticsProvider>
            </UTMProvider>
          </TextConfigProvider>
        </TranslationProvider>
      </ThemeProvider>
    </StoreContext>
  )
}
