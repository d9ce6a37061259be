/*
 * Draws a round button in the corner of the map that turns the search into one around the user. A
 * press gives `applyLocation` two functions: the first asks the search options for the current
 * location, the second receives the place or the lack of one. A place is put into the criteria
 * that the map's view model holds, and otherwise a toast says why nothing came of it.
 */
import {Icon} from '@/design-system/icon/Icon'
import {Target2ZoomOutline} from '@/design-system/icons/Target2ZoomOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {createStyle} from '@zv/kit/styles/registry'
import {shadowStyles} from '@zv/kit/styles/shared'
import {useTheme} from '@zv/kit/styles/theme'
import {useApplyCurrentLocationCriteria} from '../search/options/search-by/useApplyCurrentLocationCriteria'
import {updateSearchCriteriaWithSuggestion} from '../search/options/searchOptionsFlow'
import {searchMembers} from '../search/searchMembers'
import type {MapSearchViewModel} from './MapSearchViewModel'

/** Searches where the user is. */
export function LocateButton({viewModel}: {viewModel: MapSearchViewModel}) {
  const {t} = useLocale()
  const {locate} = useTheme().getCurrentThemeStyle(dynamicStyle)
  const {searchOptionsViewModel} = useStore(searchMembers)
  const {applyLocation} = useApplyCurrentLocationCriteria()
  return (
    <Surface.Pressable
      role="button"
      aria-label={t('map_search_locate')}
      backgroundColor="fill/neutral/secondary"
      foregroundColor={DefaultSurfaceForeground}
      borderRadius="full"
      borderWidth={1}
      style={locate}
      onPress={() =>
        void applyLocation(
          () => searchOptionsViewModel.getCurrentLocation(),
          (place, isOutside) => {
            // `isOutside` counts only when there is no place: if true, the toast speaks of a
            // location outside, if not, of one that couldn't be found. The criteria stay as they
            // are in both cases.
            if (place) updateSearchCriteriaWithSuggestion(viewModel.searchCriteria, place)
            else Toast.show({props: {message: t(isOutside ? 'current_location_outside' : 'current_location_failed')}})
          },
        )
      }
    >
      <Icon icon={Target2ZoomOutline} />
    </Surface.Pressable>
  )
}

/**
 * Lies over its parent, 12 from the top and right edges, and takes no room in the layout.
 */
const dynamicStyle = createStyle(({colors}) => ({
  locate: {...shadowStyles(colors).mapShadow, position: 'absolute', top: 12, right: 12, padding: 10},
}))
