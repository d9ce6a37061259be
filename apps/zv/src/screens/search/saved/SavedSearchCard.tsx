/*
 * Draws one saved search as a card with a title, a short account of its criteria and an icon for
 * its alert. The title comes from the stored name, the rest from the criteria that the view model
 * opens for the search. What the title already says is left out below it, so that nothing is read
 * twice.
 */
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {unescapeHtml} from '@/core/text/masking'
import {BellNotifyFill} from '@/design-system/icons/BellNotifyFill'
import {BookmarkBannerFlagTagFill} from '@/design-system/icons/BookmarkBannerFlagTagFill'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {preparedItems} from '../options/recent/preparedItems'
import {SearchCard} from '../options/recent/SearchCard'
import {searchOptionsMembers} from '../options/searchOptionsMembers'
import {isPlaceIn} from './savedPlace'
import {placeTextOf, type SavedSearch} from './savedSearch'

/** A saved search under its name, to run again. The bell says that news of it come by email. */
export function SavedSearchCard({search, onPress}: {search: SavedSearch; onPress: () => void}) {
  const {t, currentLocale} = useLocale()
  const {savedSearchTitle, savedSearchText} = useAutomationTest().searchOptions
  const {savedSearchViewModel: list} = useStore(searchOptionsMembers)
  // A name that is null or empty gives way to the default title. It takes `||` for that, since an
  // empty text would pass `??`.
  const title = unescapeHtml(search.alertName ?? '') || t('default_location_title')
  const criteria = list.criteriaOf(search)
  const place = placeTextOf(search)
  // A search that is switched off has 'INACT' and gets the bookmark.
  const hasAlert = search.status === 'ACT'
  return (
    <SearchCard
      id={`${savedSearchTitle}-${search.saveSearchId}`}
      textId={savedSearchText}
      icon={hasAlert ? BellNotifyFill : BookmarkBannerFlagTagFill}
      iconColor={hasAlert ? 'icon/brand/blue' : 'icon/active/primary'}
      title={title}
      // A new name may not tell where.
      kind={isPlaceIn(title, place, criteria) ? undefined : place}
      items={preparedItems(criteria, currentLocale).filter(item => !title.includes(item))}
      onPress={onPress}
    />
  )
}
