import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {login} from '@/core/account/login'
import {getUserAgent} from '@/core/network/userAgent'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {SitePage, type SitePageProps} from '@/core/site-page/SitePage'
import {SitePageModel} from '@/core/site-page/SitePageModel'
import {belongsTo} from '@/platform/web-page'
import {siteAddress} from '@kvt/base/siteAddress'
import type {User} from '@kvt/user/User'
import {useUser} from '@kvt/user/useUser'

class PageModel extends SitePageModel {
  constructor(
    readonly baseUrl: string,
    private readonly person: User,
  ) {
    super()
  }

  protected get userAgent() {
    return getUserAgent('kvt')['User-Agent']
  }

  /** Whoever opens a page names its address; the login is for our own site only. */
  protected get user() {
    const tokens = belongsTo(siteAddress(), this.baseUrl) ? login.tokens() : undefined
    return tokens && {umstid: this.person.id ?? '', accessToken: tokens.accessToken}
  }
}

/** A page of Kelmora's web site, which knows who is signed in. Whoever signs in or out meanwhile sees it anew. */
export const KelmoraPage = observer(function KelmoraPage({url, ...page}: Omit<SitePageProps, 'model' | 'failed'> & {url: string}) {
  const user = useUser()
  const [model] = useState(() => new PageModel(url, user))
  return <SitePage model={model} failed={LoadFailure} audience={user.isLoggedIn} {...page} />
})
