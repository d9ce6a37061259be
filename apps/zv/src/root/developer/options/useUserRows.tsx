/*
 * Builds rows about the signed-in user and what the engagement and experiment services hold. Which
 * rows appear follows from the auth data in the store: with a user there are buttons that spoil
 * the tokens, without one there is a login for the sandbox's demo user. Logging in and spoiling
 * both go through setAuthData. The typed password, the experiment's name and whether the taste is
 * shown are local to the hook.
 */
import {useNavigation} from '@react-navigation/native'
import {getDefaultStore} from 'jotai'
import {useState} from 'react'
import {JwtApi} from '@/core/api/auth/JwtApi'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import type {Row} from '@/core/developer/Row'
import {Note, Press, Typed} from '@/core/developer/rows'
import {MAP_COUNTRY_TO_SCOPE} from '@/core/older/network/userAgent'
import {buildConfig} from '@/platform/build-config'
import {experiments} from '@/platform/remote-config/experiments'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {AuthData} from '@zv/base/account/AuthUser'
import {contentCardMembers} from '@zv/base/engagement/ContentCards'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

/** The user that every sandbox knows. */
const DANA = {grant_type: 'password', scope: MAP_COUNTRY_TO_SCOPE[buildConfig.COUNTRY], username: 'demo@zorvani.example'}

/** Who is signed in, and what the services know of them. */
export function useUserRows(): Row[] {
  const navigation = useNavigation<AppNavigation>()
  const {authModel, contentCards} = useStore(contentCardMembers)
  const {trackSyncPreference} = useAnalytics()
  const {developerOptionsScreen: ids} = useAutomationTest()
  // While this is on, the taste is listed as one 'key: value' per line. Missing data and an empty
  // object both end in an empty text, for which 'Not available' is shown.
  const [isTasteShown, setIsTasteShown] = useState(false)
  // As soon as something is typed, a second row shows the group of that experiment. It is looked
  // up again at each render, by the name without surrounding spaces.
  const [experiment, setExperiment] = useState('')
  const [password, setPassword] = useState('')

  const {data, name, isAgentUser} = authModel
  // Makes a row whose button overwrites tokens in the auth data. Nothing is sent from here: the
  // bad token shows its effect when a later request uses it.
  const invalidate = (label: string, id: string, tokens: {accessToken: string; refreshToken?: string}): Row => ({
    words: label,
    shown: (
      <Press
        id={`${ids.userOptions}-${id}-button`}
        label={label}
        onPress={() => {
          // The new tokens are spread last and replace those of the same name; a refresh token
          // that isn't given stays as it was. The assertion holds since these rows are made just
          // when there is data.
          authModel.setAuthData({...data!, ...tokens})
          Toast.show({props: {message: 'Done. The next request finds out.'}})
        }}
      />
    ),
  })
  // Gets the login service from the root container, outside React, and adds the typed password to
  // the fixed part of the request. The user is set after the answer has been read as JSON, so a
  // failed attempt leaves the auth data alone. Any failure on the way, a broken connection
  // included, ends in the same toast.
  async function enter() {
    try {
      authModel.setAuthData(
        await getDefaultStore()
          .get(getRootContainerAtom)
          .get(JwtApi)
          .login({...DANA, password})
          .json<AuthData>(),
      )
    } catch {
      Toast.show({props: {message: 'This service doesn’t know Dana by that password.'}})
    }
  }
  // Both buttons use this token. The first leaves the refresh token intact, so that a renewal can
  // still be tried with it; the second spoils both.
  const accessToken = 'invalid-access-token'
  // The branch on data swaps rows: once a login has set it, the password field gives way to the
  // two invalidating buttons. A user without a name is shown as 'Somebody', with ', an agent'
  // added where that applies.
  return [
    {
      words: 'User: logged in',
      shown: <Note id={ids.userOptions}>{data ? `${name || 'Somebody'}${isAgentUser ? ', an agent' : ''}` : 'Not Logged-In'}</Note>,
    },
    ...(data
      ? [
          invalidate('Invalidate Access Token', 'invalidateAccessToken', {accessToken}),
          invalidate('Invalidate Refresh Token', 'invalidateRefreshToken', {accessToken, refreshToken: 'invalid-refresh-token'}),
        ]
      : [
          {
            words: 'Log in as Dana',
            shown: (
              <>
                <Typed secureTextEntry label="Dana’s password" value={password} onChangeText={setPassword} />
                <Press label="Log in as Dana, the sandbox’s user" onPress={enter} />
              </>
            ),
          },
        ]),
    {
      words: 'Notifications: content cards',
      shown: (
        <Press
          id={`${ids.brazeContextData}-notificationList-button`}
          label="Notifications"
          onPress={() => navigation.navigate(ROUTES.NOTIFICATIONS_SCREEN)}
        />
      ),
    },
    {
      words: 'Taste: contextual data for picks',
      shown: (
        <>
          <Press
            id={`${ids.brazeContextData}-showContextual-button`}
            label="What is known of the user’s taste"
            value={isTasteShown ? 'Hide' : 'Show'}
            onPress={async () => {
              // Showing waits until the content cards are ready, so that the text below isn't
              // drawn from data that is still to come. Hiding needs no wait.
              if (!isTasteShown) await contentCards.ready()
              setIsTasteShown(!isTasteShown)
            }}
          />
          {isTasteShown ? (
            <Note>
              {Object.entries(contentCards.contextualData ?? {})
                .map(([key, value]) => `${key}: ${value}`)
                .join('\n') || 'Not available'}
            </Note>
          ) : null}
        </>
      ),
    },
    {
      words: 'Sync: send reported events now',
      shown: <Press id={`${ids.brazeContextData}-sync-button`} label="Send what was reported, now" onPress={trackSyncPreference} />,
    },
    {
      words: 'Experiment group',
      shown: <Typed id={`${ids.statsig}-input`} label="Name of an experiment" value={experiment} onChangeText={setExperiment} />,
    },
    ...(experiment
      ? [
          {
            words: 'Experiment group',
            shown: (
              <Note id={`${ids.statsig}-group`}>Group: {experiments.getExperiment(experiment.trim()).groupName ?? 'Unavailable'}</Note>
            ),
          } as Row,
        ]
      : []),
  ]
}
