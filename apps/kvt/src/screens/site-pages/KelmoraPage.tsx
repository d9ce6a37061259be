import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {SitePage, type SitePageProps} from '@/core/site-page/SitePage'
import {SitePageModel} from '@/core/site-page/SitePageModel'
import {buildConfig} from '@/platform/build-config'
import {belongsTo, type WebPageSource} from '@/platform/web-page'
import {siteAddress} from '@kvt/base/siteAddress'
import {Tokens} from '@kvt/base/Tokens'
import type {User} from '@kvt/user/User'
import {useUser} from '@kvt/user/useUser'

const {SITE_USERNAME: username, SITE_PASSWORD: password} = buildConfig
const credentials = username && password ? {username, password} : undefined

export class PageModel extends SitePageModel {
  constructor(
    readonly baseUrl: string,
    protected readonly user: User,
  ) {
    super()
  }

  /** Whoever opens a page names its address; the login is for our own site only. */
  protected get identity() {
    if (!belongsTo(siteAddress('profile'), this.baseUrl)) return undefined
    const login = this.user.isLoggedIn ? this.login : undefined
    // Only a test site asks for them, and a phone tells them to whoever else does from within a page.
    return {...login, credentials: apiEnvironment() === 'Production' ? undefined : credentials}
  }

  /** By what a page knows its user. */
  protected get login(): Pick<WebPageSource, 'cookies'> | Pick<WebPageSource, 'headers'> {
    return {cookies: Tokens.get()}
  }
}

interface KelmoraPageProps extends Omit<SitePageProps, 'model' | 'failed'> {
  url: string
  Model?: typeof PageModel
}

/** A page of Kelmora's web site, which knows who is signed in. Whoever signs in or out meanwhile sees it anew. */
export const KelmoraPage = observer(function KelmoraPage({url, Model = PageModel, ...page}: KelmoraPageProps) {
  const user = useUser()
  const [model] = useState(() => new Model(url, user))
  return <SitePage model={model} failed={LoadFailure} audience={user.isLoggedIn} {...page} />
})
