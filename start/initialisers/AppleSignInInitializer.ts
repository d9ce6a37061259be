/*
 * Sets up Apple sign-in during the start, with the build's Android client id and the address to
 * return to. A build without that id goes without it.
 */
import {inject, injectable} from '@/core/container/injectable'
import {buildConfig} from '@/platform/build-config'
import {socialSignIn} from '@/platform/social-sign-in'
import {W3} from '../appleSignInRedirect'
import {AppInitializer} from './AppInitializer'

@injectable()
export class AppleSignInInitializer extends AppInitializer {
  constructor(@inject(W3) private readonly w3: W3) {
    super()
  }

  async execute() {
    const clientId = buildConfig.SIGN_IN_WITH_APPLE_ANDROID_CLIENT_ID
    if (clientId) await socialSignIn.setUpApple(clientId, this.w3.provideAppleSignInRedirectUri().href)
  }
}
