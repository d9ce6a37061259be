/*
 * Shows a bookmark button in the navigation bar, filled when the search is saved, with a tooltip
 * beside it while `tip.visible` holds. `useSaveSearch` supplies state, label and press handler; as
 * an observer, the button redraws when observable values that it reads change.
 */
import {observer} from 'mobx-react-lite'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {BookmarkBannerFlagTagFill} from '@/design-system/icons/BookmarkBannerFlagTagFill'
import {BookmarkBannerFlagTagOutline} from '@/design-system/icons/BookmarkBannerFlagTagOutline'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {NavigationBarRightButton} from '@zv/navigation/bars/NavigationBarRightButton'
import {FilterToolTip} from '../results/header/FilterToolTip'
import {useSaveSearch} from './useSaveSearch'

interface SaveSearchButtonProps {
  searchCriteria: SearchCriteria
  currentPage?: AnalyticOrigin
}

/** The bookmark of a search, above what it found. */
export const SaveSearchButton = observer(function SaveSearchButton({searchCriteria, currentPage}: SaveSearchButtonProps) {
  const {isSaved, label, press, tip} = useSaveSearch(searchCriteria, currentPage)
  const {saveSearchButton} = useAutomationTest().searchResultScreen
  // Without a press handler there is nothing to offer, and searches for new launches get no
  // bookmark. The check follows the hooks, which must run on each render.
  if (!press || searchCriteria.isNewLaunchSearch) return null
  return (
    <>
      <NavigationBarRightButton
        id={saveSearchButton}
        accessibilityLabel={label}
        iconV2Props={{
          icon: isSaved ? BookmarkBannerFlagTagFill : BookmarkBannerFlagTagOutline,
          color: 'icon/active/primary',
          width: 24,
          height: 24,
        }}
        onPress={press}
      />
      {tip.visible && <FilterToolTip {...tip} isOnNavBar isAtEnd={currentPage === AnalyticOrigin.MoreFilters} />}
    </>
  )
})
