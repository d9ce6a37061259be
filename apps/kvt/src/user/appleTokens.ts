import {Platform} from 'react-native'
import {asyncStorage} from '@/platform/async-storage'
import {graphql} from '@kvt/base/graphql'

const KEY = '@storage:user:apple'
// Apple knows each kind of app by another id.
const platform = Platform.OS

const GENERATE_TOKEN = `query appleTokens($authorizationCode: String!, $platform: String!) {
  appleTokens(authorizationCode: $authorizationCode, platform: $platform) { refreshToken }
}`

const INVALIDATE_TOKEN = `mutation ($refreshToken: String!, $platform: String!) {
  revokeAppleToken(refreshToken: $refreshToken, platform: $platform)
}`

/** Apple's token for the signed-in user, who came by way of Apple. It leaves the device with them. */
export const appleRefreshToken = () => asyncStorage.getItemNow(KEY)

/** For the code that Apple gave when they signed in. */
export async function generateAppleRefreshToken(authorizationCode: string) {
  const {appleTokens} = await graphql<{appleTokens: {refreshToken: string}}>(GENERATE_TOKEN, {authorizationCode, platform})
  await asyncStorage.setItem(KEY, appleTokens.refreshToken)
}

/** Apple wants to hear when an account is deleted that it has let in. */
export const invalidateAppleRefreshToken = (refreshToken: string) => graphql(INVALIDATE_TOKEN, {refreshToken, platform})
