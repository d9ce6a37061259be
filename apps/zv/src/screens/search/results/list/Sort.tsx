/*
 * Shows the order of the results as a round button that opens a sheet with the choices for the
 * current locale. The criteria hold the choice, and the component itself only knows whether the
 * sheet is open. A lookup turns the stored code into a choice with a description, and the list's
 * header uses it as well, so both name the same order.
 */
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import type {LocaleCode} from '@/core/config/markets'
import {Icon} from '@/design-system/icon/Icon'
import {FilterTimelineSortOutline} from '@/design-system/icons/FilterTimelineSortOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {type FilterChoice, FILTER_REFERENCE} from '@zv/criteria/config/filterReference'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {RadioGroupV2} from '@zv/kit/controls/choice/RadioGroupV2'
import {AlertElement} from '@zv/kit/overlays/alert/AlertElement'
import {useTheme} from '@zv/kit/styles/theme'
import {listStyles} from './listStyles'

/** The order that results come in. By themselves they come in the first one. */
export function orderOf(searchCriteria: SearchCriteria, locale: LocaleCode): FilterChoice {
  const options = FILTER_REFERENCE[locale].SORT
  // A code that is unset, or that this locale doesn't offer, gives the first option. The list of
  // options must therefore have at least one entry, as callers read the description straight away.
  return options.find(({code}) => code === searchCriteria.getSort()) ?? options[0]
}

export const Sort = observer(function Sort({searchCriteria}: {searchCriteria: SearchCriteria}) {
  const {t, currentLocale} = useLocale()
  const {spacing} = useVandra()
  const {searchResultScreen} = useAutomationTest()
  const styles = useTheme().getCurrentThemeStyle(listStyles)
  const [isOpen, setOpen] = useState(false)

  const options = FILTER_REFERENCE[currentLocale].SORT
  // Never empty for a locale with options, so the sheet opens with one of them selected even if
  // nobody has chosen yet.
  const current = orderOf(searchCriteria, currentLocale)
  // Shared by the close button, the backdrop and a choice. The first two leave the criteria as
  // they were.
  const close = () => setOpen(false)

  return (
    <>
      <Surface.Pressable
        role="button"
        aria-label={`${t('sort')}: ${current.description}`}
        aria-haspopup="dialog"
        backgroundColor="fill/neutral/secondary"
        foregroundColor={DefaultSurfaceForeground}
        borderRadius="full"
        borderWidth={1}
        style={[styles.sortButton, {padding: spacing('x2')}]}
        onPress={() => setOpen(true)}
        {...injectViewId(searchResultScreen.sortButton)}
      >
        <Icon icon={FilterTimelineSortOutline} />
      </Surface.Pressable>
      <AlertElement
        type="vandra"
        position="bottom"
        withAnimation
        withCloseButton
        visible={isOpen}
        title={t('sort')}
        onClosePress={close}
        onBackdropPress={close}
      >
        <RadioGroupV2
          options={options}
          selectedOption={current}
          buttonStyle={{paddingVertical: spacing('x4')}}
          onChange={code => {
            // Picking an option is the whole step: the sheet goes and the code is written into the
            // criteria that were passed in, with no button to confirm.
            close()
            searchCriteria.setSort(code)
          }}
        />
      </AlertElement>
    </>
  )
})
