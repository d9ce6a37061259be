/*
 * Lets the user edit or delete one saved place through two sheets that take turns: a menu, and a
 * question before deleting. The parent owns which of them is open and learns of each change
 * through onStep, while the progress of a deletion is kept here. Editing closes the sheets and
 * opens another screen with the place; deleting runs a use case and closes the question only once
 * it has succeeded.
 */
import {atom, useSetAtom} from 'jotai'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {t} from '@/core/i18n/modular/t'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {PlaceOnMap} from '@/core/places/list/PlaceOnMap'
import type {SavedPoi} from '@/core/places/Poi'
import {ActionSheetLayout} from '@/core/sheets/ActionSheetLayout'
import {Button} from '@/design-system/button/Button'
import {Card} from '@/design-system/card/Card'
import {DeleteRemoveGarbageWasteTrashCanOutline} from '@/design-system/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import {EditPencilWriteOutline} from '@/design-system/icons/EditPencilWriteOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useCommonTracker} from '../../state/useCommonTracker'
import {listingText} from '../../texts/listingText'
import {VandraBottomModalWrapper} from '../../ui/VandraBottomModalWrapper'
import {DeletePlacesUseCase} from '../data/DeletePlacesUseCase'
import {getSavedLocationType} from '../eventWords'
import {closeSheetsAtom, setSelectedCategoryAtom} from '../locationUiAtom'
import {settled} from '../settled'
import {type SubPageType, useLocationEvent} from '../useLocationEvent'

/**
 * Looks up the use case at the moment of the call and returns a promise of its first result that
 * isn't loading, so the caller can await the outcome.
 */
const deletePlacesActionAtom = atom(null, (get, _set, recordId: string) =>
  settled(get(getRootContainerAtom).get(DeletePlacesUseCase).invoke(recordId)),
)

interface SavedPlaceMenuProps {
  item: SavedPoi
  index: number
  /** What is open: the menu, the question whether to delete, or neither. */
  step?: 'menu' | 'delete'
  /**
   * Called without a step to close both sheets.
   */
  onStep: (step?: 'menu' | 'delete') => void
  locationNumber: number
  subPageType: SubPageType
}

/** Changes or deletes a place of the user's own. */
export function SavedPlaceMenu({item, index, step, onStep, locationNumber, subPageType}: SavedPlaceMenuProps) {
  // The edit entry is left out of the menu when this gives nothing to call.
  const push = usePush(SHARED_ROUTES.POI_ADD_SAVED_LOCATION_SCREEN)
  const commonTracker = useCommonTracker()
  const report = useLocationEvent(subPageType)
  const closeSheets = useSetAtom(closeSheetsAtom)
  const selectCategory = useSetAtom(setSelectedCategoryAtom)
  const remove = useSetAtom(deletePlacesActionAtom)
  // Undefined until a deletion is confirmed, and again after closing.
  const [deletion, setDeletion] = useState<'running' | 'failed'>()
  const {spacing} = useVandra()
  // Forgets the last outcome as well, or a failure would still be shown when the question is
  // opened again, perhaps much later.
  const close = () => {
    setDeletion(undefined)
    onStep()
  }
  return (
    <>
      <ActionSheetLayout stackBehavior="push" title={item.name} isVisible={step === 'menu'} onClosePress={close}>
        {push && (
          <ActionSheetLayout.ContentAction
            prefixIcon={EditPencilWriteOutline}
            title={t('common:edit')}
            onPress={() => {
              // The menu goes first, then the map and list sheets, and only then is the screen
              // pushed, because it would otherwise lie below them.
              close()
              closeSheets()
              report('Click Edit', {locationType: getSavedLocationType(item.name)})
              push({editSavedPlaces: item, locationNumber, selectedCategory: item.category, commonTracker})
            }}
          />
        )}
        <ActionSheetLayout.ContentAction
          prefixIcon={DeleteRemoveGarbageWasteTrashCanOutline}
          title={t('common:delete')}
          onPress={() => {
            // Moving the step on hides the menu and shows the question in one change, as each
            // sheet compares the same step with its own name.
            onStep('delete')
            report('Click Delete')
          }}
        />
      </ActionSheetLayout>
      <VandraBottomModalWrapper
        stackBehavior="push"
        title={listingText('delete_location')}
        isVisible={step === 'delete'}
        onClosePress={close}
      >
        <View style={{gap: spacing('x4')}}>
          <Text typography="body/s">{listingText('delete_location_confirmation')}</Text>
          <Card style={[styles.row, {gap: spacing('x2'), padding: spacing('x2')}]}>
            <PlaceOnMap index={index} poi={item} />
          </Card>
          {deletion === 'failed' && (
            <Text role="alert" typography="body/xs" color="text/error/primary">
              {listingText('place_not_deleted')}
            </Text>
          )}
          <View style={[styles.row, {gap: spacing('x3')}]}>
            <Button type="secondary" style={styles.button} onPress={close}>
              <Button.Text>{t('common:cancel')}</Button.Text>
            </Button>
            <Button
              style={styles.button}
              loading={deletion === 'running'}
              onPress={async () => {
                // Also takes away the message of a failed attempt, since one state holds both.
                setDeletion('running')
                report('Delete Location')
                // Who deletes the last one stays where they are.
                selectCategory('saved_places')
                // The category was chosen before this wait, so a list that becomes empty meanwhile
                // can't move the default on to another kind. After a failure the question stays
                // open with a message, and the same button tries again.
                const {status} = await remove(item.id)
                if (status === 'success') close()
                else setDeletion('failed')
              }}
            >
              <Button.Text>{listingText('confirm_delete_action')}</Button.Text>
            </Button>
          </View>
        </View>
      </VandraBottomModalWrapper>
    </>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, button: {flex: 1}})
