import {StackActions} from '@react-navigation/native'
import type {IObservableValue} from 'mobx'
import {observer} from 'mobx-react-lite'
import type {OwnParts} from '@/feature/ldp'
import {buildConfig} from '@/platform/build-config'
import {leaveWindows} from '@/platform/modal/leaveWindows'
import {ROUTES} from '@kvt/base/routes'
import {textsFrom} from '@kvt/base/texts'
import {messages} from '@kvt/kit/messages'
import {PageStar} from '@kvt/listings/bookmarks/PageStar'
import {aboutHome} from '@kvt/listings/contact/chatMessage'
import type {Listing} from '@kvt/listings/Listing'
import {navigationRef} from '@kvt/navigation/navigationRef'
import type {User} from '@kvt/user/User'
import {Disclaimer} from '../sales/Disclaimer'
import {salesAround} from '../sales/salesAround'

const t = textsFrom({failed_title: 'We couldn’t open past sales', failed: 'Check your connection and try again.'})

async function openSales(...home: Parameters<typeof salesAround>) {
  const page = navigationRef.getCurrentRoute()?.key
  // Whoever has gone on meanwhile isn't called back.
  const isThere = () => navigationRef.getCurrentRoute()?.key === page
  try {
    const transactionSearch = await salesAround(...home)
    if (!isThere()) return
    // It may have been pressed in the list of all sales, which lies over every page of a browser.
    leaveWindows()
    navigationRef.dispatch(StackActions.push(ROUTES.TransactionSearchResults, {transactionSearch}))
  } catch {
    if (isThere()) messages.show(t('failed_title'), t('failed'))
  }
}

interface HomeStarProps extends Pick<Parameters<typeof PageStar>[0], 'testIds'> {
  known: HomeRecord
  /** What the page knows of the home: less than our own service. */
  home?: Listing
}

const HomeStar = observer(function HomeStar({known, home, testIds}: HomeStarProps) {
  const listing = known.get() ?? home
  return listing ? <PageStar listing={listing} source="pdp" testIds={testIds} /> : null
})

/** A home as our lists have it, or as the service tells it later on. */
type HomeRecord = IObservableValue<Listing | undefined>

/** What Kelmora has of its own on the page that both apps share. A card knows the home's address on our site. */
export const ownPartsWith = (user: Pick<User, 'whoCalls'>, known: HomeRecord): OwnParts => ({
  callerKnown: () => user.whoCalls(),
  star: (home, testIds) => <HomeStar known={known} home={home} testIds={testIds} />,
  linkOf(id) {
    const home = known.get()
    return (home?.id === String(id) && home.shareLink) || `${buildConfig.WEB_URL}/property/${id}`
  },
  chatMessage: ({agentName, isRent, link}) => aboutHome(isRent ? 'rent' : 'sale', agentName, link),
  pastSales: {open: (...home) => void openSales(...home), disclaimer: <Disclaimer />},
})
