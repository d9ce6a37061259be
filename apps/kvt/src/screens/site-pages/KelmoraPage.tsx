import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {SitePage, type SitePageProps} from '@/core/site-page/SitePage'
import {SitePageModel} from '@/core/site-page/SitePageModel'
import {buildConfig} from '@/platform/build-config'
import {belongsTo} from '@/platform/web-page'
import {siteAddress} from '@kvt/base/siteAddress'
import {Tokens} from '@kvt/base/Tokens'
import type {User} from '@kvt/user/User'
import {useUser} from '@kvt/user/useUser'

const {SITE_USERNAME: username, SITE_PASSWORD: password} = buildConfig
const credentials = username && password ? {username, password} : undefined

/** Pages that know the user, each on a site that the build names. */
const ownPages = ['profile', 'home-loan-eligibility', 'property'] as const

class PageModel extends SitePageModel {
  constructor(
    readonly baseUrl: string,
    private readonly user: User,
  ) {
    super()
  }

  /** Whoever opens a page names its address; the login is for our own site only. */
  protected get identity() {
    if (!ownPages.some(page => belongsTo(siteAddress(page), this.baseUrl))) return undefined
    const cookies = this.user.isLoggedIn ? Tokens.get() : undefined
    // Only a test site asks for them, and a phone tells them to whoever else does from within a page.
    return {cookies, credentials: apiEnvironment() === 'Production' ? undefined : credentials}
  }
}

/** A page of Kelmora's web site, which knows who is signed in. Whoever signs in or out meanwhile sees it anew. */
export const KelmoraPage = observer(function KelmoraPage({url, ...page}: Omit<SitePageProps, 'model' | 'failed'> & {url: string}) {
  const user = useUser()
  const [model] = useState(() => new PageModel(url, user))
  return <SitePage model={model} failed={LoadFailure} audience={user.isLoggedIn} {...page} />
})
