import {Suspense, use, useEffect, useState, type ReactNode} from 'react'
import {StatusBar} from 'react-native'
import {AnalyticsClientProvider} from '@/core/analytics/AnalyticsClientProvider'
import {firstScreenIsUp} from '@/core/first-screen/firstScreen'
import {LoadingScreen} from '@/core/navigation/LoadingScreen'
import {StoreContext} from '@/core/store/StoreContext'
import {segmentClient} from '@kvt/analytics/segmentClient'
import {MessageHost} from '@kvt/kit/MessageHost'
import {NavigationContainer} from '@kvt/navigation/NavigationContainer'
import {userMembers} from '@kvt/user/useUser'
import {AccountSync} from './AccountSync'
import {launch} from './launch'
import {Links} from './Links'
import {screens} from './screens'
import {RootStack} from './stacks'
import {StartGate} from './StartGate'

/** The second app, once its start is through. */
export function KelmoraApp() {
  const [store] = useState(() => userMembers.newStore())
  return (
    <>
      <StatusBar barStyle="dark-content" />
      <StoreContext value={store}>
        <AnalyticsClientProvider value={segmentClient}>
          <Suspense fallback={<LoadingScreen />}>
            <Launched>
              <StartGate>
                <NavigationContainer screens={screens}>
                  <RootStack />
                  <Links />
                  <AccountSync />
                  <MessageHost />
                </NavigationContainer>
              </StartGate>
            </Launched>
          </Suspense>
        </AnalyticsClientProvider>
      </StoreContext>
    </>
  )
}

function Launched({children}: {children: ReactNode}) {
  use(launch())
  useEffect(firstScreenIsUp, [])
  return children
}
