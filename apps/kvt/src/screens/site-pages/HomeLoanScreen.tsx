import {login} from '@/core/account/login'
import {getUserAgent} from '@/core/network/userAgent'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {KelmoraPage, PageModel} from './KelmoraPage'

declare module '@kvt/base/routes' {
  interface RouteParams {
    HomeLoanScreen: {url: string}
  }
}

/** Unlike the site's other pages, this one knows the app and its user by headers. */
class HomeLoanModel extends PageModel {
  protected override get headers() {
    return {mobileapp: 'true', 'X-CLIENT': getUserAgent('kvt')['User-Agent']}
  }

  protected override get login() {
    return {headers: {umstid: this.user.id ?? '', authorization: `Bearer ${login.tokens()?.accessToken ?? ''}`}}
  }
}

/** What a bank would lend, from the page of a home. */
export const HomeLoanScreen = ({route}: ScreenProps<'HomeLoanScreen'>) => (
  <KelmoraPage url={route.params.url} title="Mortgages" Model={HomeLoanModel} hasIndicator={false} />
)
