/*
 * Draws a pill and, once it has been pressed, a bottom sheet with the control of its row. For most
 * rows the control edits pending filters made on opening, and confirm writes them to the shared
 * view model; closing the sheet leaves the search as it was. The sort row skips that step: its
 * control works on the view model itself, and its sheet has no buttons.
 */
import {runInAction} from 'mobx'
import {observer} from 'mobx-react-lite'
import {type ComponentType, useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {ChevronTopSmallOutline} from '@/design-system/icons/ChevronTopSmallOutline'
import {FilterTimelineSortOutline} from '@/design-system/icons/FilterTimelineSortOutline'
import {useLocale} from '@zv/base/hooks/useLocale'
import {BottomShelf} from '@zv/kit/controls/buttons/BottomShelf'
import {VandraBottomModalWrapper} from '@zv/kit/overlays/bottom-sheet/VandraBottomModalWrapper'
import {pillText} from '../fields/chosenText'
import type {FieldProps} from '../fields/FieldProps'
import type {PendingFilters} from '../PendingFilters'
import {QuickFilterButton} from './QuickFilterButton'
import type {QuickFilterProps} from './QuickFilterProps'

interface DropDownQuickFilterProps extends QuickFilterProps {
  /** What the filter is set with. */
  Control: ComponentType<FieldProps>
}

/** A pill that opens its filter. The search changes once the choice is confirmed; an order is taken at once. */
export const DropDownQuickFilter = observer(function DropDownQuickFilter({row, viewModel, Control}: DropDownQuickFilterProps) {
  const {t} = useLocale()
  const {id, title} = row
  const {quickFilterClearButton, showResultButton} = useAutomationTest().searchFilterScreen
  const isOrder = id[0] === 'sort'
  // Undefined until the first press, so no sheet is mounted before then. Closing only flips isOpen
  // and leaves these filters in place.
  const [pending, setPending] = useState<PendingFilters>()
  const [isOpen, setOpen] = useState(false)
  // With bedrooms 2 and 3 chosen this reads "2, 3"; with none, the row's title stands in and the
  // pill isn't selected.
  const choice = pillText(row, viewModel, t)

  function open() {
    // Made anew on each press, so ticks left unconfirmed when the sheet was last closed are gone.
    setPending(viewModel.createPendingFilters())
    setOpen(true)
  }

  function confirm() {
    setOpen(false)
    // Both ends of a range are one search.
    runInAction(() => {
      viewModel.updateQuickFilterOrigin()
      // A row may cover several criteria, such as minprice and maxprice. MobX holds reactions back
      // until the action ends, so 500,000 and 900,000 arrive together.
      for (const filter of id) viewModel.updateValue(pending?.getDefaultValue(filter), filter)
    })
  }

  return (
    <>
      <QuickFilterButton
        id={id[0]}
        title={choice ?? t(title)}
        selected={Boolean(choice)}
        opensDialog
        prefixIcon={isOrder ? FilterTimelineSortOutline : undefined}
        suffixIcon={isOpen ? ChevronTopSmallOutline : ChevronDownSmallOutline}
        onPress={open}
      />
      {pending ? (
        <VandraBottomModalWrapper id={id[0]} isVisible={isOpen} title={t(title)} onClosePress={() => setOpen(false)}>
          <Control isBelowPill row={row} viewModel={isOrder ? viewModel : pending} onChoose={() => setOpen(false)} />
          {isOrder ? null : (
            <BottomShelf
              secondaryId={quickFilterClearButton}
              primaryId={showResultButton}
              secondaryLabel={t('clear')}
              onPressSecondary={() => pending.resetValue(id)}
              primaryLabel={t('show_results')}
              isPrimaryDisabled={!pending.isInOrder(row)}
              onPressPrimary={confirm}
              style={{borderTopWidth: 0, paddingHorizontal: 0, paddingBottom: 0}}
            />
          )}
        </VandraBottomModalWrapper>
      ) : null}
    </>
  )
})
