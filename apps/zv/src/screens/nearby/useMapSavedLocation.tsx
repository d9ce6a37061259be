/*
 * Offers a menu to edit or delete a saved place, opens directions to it and shows a toast after a
 * change. The menu and the question before a deletion go through the same alert dialog and share
 * its settings; deleting itself is left to the `MapPoiService`. The callbacks come from the
 * caller, which decides what editing means and what is reported.
 */
import {View} from 'react-native'
import {directionsLink, getDefaultTravelMode} from '@/core/places/directions'
import {PlaceOnMap} from '@/core/places/list/PlaceOnMap'
import type {SavedPoi} from '@/core/places/Poi'
import {captureException} from '@/core/report/captureException'
import {Card} from '@/design-system/card/Card'
import {DeleteRemoveGarbageWasteTrashCanOutline} from '@/design-system/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import {EditPencilWriteOutline} from '@/design-system/icons/EditPencilWriteOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {buildConfig} from '@/platform/build-config'
import {linking} from '@/platform/linking'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {MapPoiService} from './MapPoiService'

interface OverflowMenu {
  poi: SavedPoi
  index: number
  editCallback: () => void
  /** Called when people say that they want to delete the place, before they are asked whether they are sure. */
  onDeletePress?: () => void
  deleteCallback?: () => void
}

/** What people do with a place of their own: change or delete it, or see the way there. */
export function useMapSavedLocation(mapPoiService: MapPoiService) {
  const {t} = useLocale()
  const alert = useAlertDialog()
  const dismiss = () => alert.dismiss()
  // Spread into both the menu and the delete question, so the two look alike and close in the same
  // way by the button or the backdrop. `as const` keeps values such as 'bottom' as literal types
  // instead of widening them to `string`.
  const dialog = {
    type: 'vandra',
    position: 'bottom',
    withAnimation: true,
    withCloseButton: true,
    onClosePress: dismiss,
    onBackdropPress: dismiss,
    id: {
      containerId: 'saved-location-alert',
      titleId: 'saved-location-alert-title',
      cancelButtonId: 'saved-location-alert-cancel-button',
    },
  } as const
  const showToast = (message: string) => Toast.show({type: 'vandraSuccess', props: {message, withClose: true, onClosePress: Toast.hide}})

  function showDeleteLocationDialog({poi, index, deleteCallback}: Pick<OverflowMenu, 'poi' | 'index' | 'deleteCallback'>) {
    alert.show({
      ...dialog,
      title: t('delete_location'),
      children: <DeleteQuestion poi={poi} index={index} />,
      buttonAlignment: 'row' as const,
      buttonList: [
        {id: 'cancel-button', title: t('cancel'), onPress: dismiss},
        {
          id: 'confirm-delete-button',
          title: t('confirm_delete_action'),
          isPrimary: true,
          onPress() {
            // Reached only by confirming; cancelling just closes the dialog. The deletion is
            // started before the caller's callback runs, and the dialog is dismissed before the
            // toast is shown.
            mapPoiService.deleteSavedLocation(poi)
            deleteCallback?.()
            dismiss()
            showToast(t('success_delete_location'))
          },
        },
      ],
    })
  }

  return {
    // `place` keeps `poi`, `index` and `deleteCallback`, which is just what the delete question
    // takes.
    showOverflowMenu: ({editCallback, onDeletePress, ...place}: OverflowMenu) =>
      alert.show({
        ...dialog,
        title: place.poi.name,
        buttonList: [
          {
            id: 'edit-button',
            title: t('edit'),
            icon: EditPencilWriteOutline,
            onPress() {
              // The menu is closed first, since `editCallback` may lead to another screen.
              dismiss()
              editCallback()
            },
          },
          {
            id: 'delete-button',
            title: t('delete'),
            icon: DeleteRemoveGarbageWasteTrashCanOutline,
            onPress() {
              // Runs even if the user then cancels, unlike `deleteCallback`, which waits for the
              // confirmation.
              onDeletePress?.()
              showDeleteLocationDialog(place)
            },
          },
        ],
      }),

    openDirectionsMap(poi: SavedPoi) {
      const {home: origin} = mapPoiService
      // Directions start at the home, so until the service has one a press does nothing.
      if (!origin) return
      // The way of travelling is chosen from the walking distance and the market's country.
      const travelMode = getDefaultTravelMode(poi.walkingDistance, buildConfig.COUNTRY)
      // The address is the preferred destination; an empty or missing one falls back to the place
      // itself. A link that cannot be opened is reported and not thrown, so the user sees no error
      // from here.
      linking
        .openURL(directionsLink({origin, destination: poi.address || poi, travelMode}))
        .catch(error => captureException('Failed to open maps', {extras: {error}}))
    },

    showSuccessToast: () => showToast(t('success_update_location')),
  }
}

/**
 * A component of its own, so that it can call hooks when the dialog renders it. It shows the place
 * again, to make clear which one is about to go.
 */
function DeleteQuestion({poi, index}: {poi: SavedPoi; index: number}) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  return (
    <View style={{gap: spacing('x4'), padding: spacing('x4'), paddingBottom: 0}}>
      <Text typography="body/s">{t('delete_location_confirmation')}</Text>
      <Card style={{flexDirection: 'row', alignItems: 'center', gap: spacing('x2'), padding: spacing('x2')}}>
        <PlaceOnMap poi={poi} index={index} />
      </Card>
    </View>
  )
}
