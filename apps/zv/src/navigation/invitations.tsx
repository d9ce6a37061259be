import {useNavigation} from '@react-navigation/native'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {searchIntentMembers} from '@zv/criteria/SearchIntent'
import {EmptyPage} from '@zv/kit/display/empty-state/EmptyPage'
import {NoResultImage} from '@zv/kit/images/images'
import type {AppNavigation} from './ScreenProps'

interface InvitationProps {
  title: string
  body: string
}

/** Stands in place of a user's own list while nobody is signed in. */
export function LoginInvitation({title, body}: InvitationProps) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  return (
    <EmptyPage imageSource={NoResultImage} title={title} body={body}>
      <Button onPress={() => navigation.navigate(ROUTES.LOGIN_STACK_NAVIGATOR, {})}>
        <Button.Text>{t('log_in_to_continue')}</Button.Text>
      </Button>
    </EmptyPage>
  )
}

interface SearchInvitationProps extends InvitationProps {
  originPage: AnalyticOrigin
  id?: string
  /** Of the title and what stands below it. */
  textId?: string
  /** Leads to all homes for sale, in place of the page that asks what to search for. */
  results?: {isAdsSupported?: boolean}
}

/** Stands in place of a list that a search will fill. */
export function SearchInvitation({title, body, originPage, id, textId, results}: SearchInvitationProps) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {searchIntent} = useStore(searchIntentMembers)
  const search = () =>
    results
      ? navigation.navigate(ROUTES.SEARCH_RESULT_HOME_STACK, {searchCriteria: SearchCriteria.newResidential(), ...results})
      : navigation.navigate(ROUTES.SEARCH_OPTIONS_STACK, {startNewSearch: true, originPage, selectedListingType: searchIntent.listingType})
  return (
    <EmptyPage imageSource={NoResultImage} title={title} body={body} titleId={textId} bodyId={textId}>
      <Button onPress={search} {...injectViewId(id)}>
        <Button.Text>{t('start_searching')}</Button.Text>
      </Button>
    </EmptyPage>
  )
}
