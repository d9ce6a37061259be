import {useEffect, useState} from 'react'
import {AnalyticsClientProvider} from '@/core/analytics/AnalyticsClientProvider'
import {firstScreenIsUp} from '@/core/first-screen/firstScreen'
import {StoreContext} from '@/core/store/StoreContext'
import {segmentClient} from '@kvt/analytics/segmentClient'
import {MessageHost} from '@kvt/kit/MessageHost'
import {ThemeProvider} from '@kvt/kit/theme'
import {NavigationContainer} from '@kvt/navigation/NavigationContainer'
import {userMembers} from '@kvt/user/useUser'
import {AccountSync} from './AccountSync'
import {EndedLogin} from './EndedLogin'
import {launch} from './launch'
import {Links} from './Links'
import {screens} from './screens'
import {RootStack} from './stacks'
import {StartGate} from './StartGate'

/** The second app, once its start is through. */
export async function open(configured: Promise<unknown>) {
  await configured
  await launch()
  return KelmoraApp
}

function KelmoraApp() {
  const [store] = useState(() => userMembers.newStore())
  useEffect(firstScreenIsUp, [])
  return (
    <ThemeProvider>
      <StoreContext value={store}>
        <AnalyticsClientProvider value={segmentClient}>
          <StartGate>
            <NavigationContainer screens={screens}>
              <RootStack />
              <Links />
              <AccountSync />
              <EndedLogin />
              <MessageHost />
            </NavigationContainer>
          </StartGate>
        </AnalyticsClientProvider>
      </StoreContext>
    </ThemeProvider>
  )
}
