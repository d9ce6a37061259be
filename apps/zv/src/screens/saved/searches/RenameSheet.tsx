/*
 * Lets the user rename a saved search in a sheet that is open as long as a search is passed in.
 * The form inside starts from the current name, checks what is typed, closes the sheet on sending
 * and then hands the new name to list.change.
 */
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Form} from '@/core/form/Form'
import {CardSheet} from '@/core/sheets/CardSheet'
import {unescapeHtml} from '@/core/text/masking'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {BlockButton} from '@zv/kit/controls/buttons/BlockButton'
import {TextField} from '@zv/kit/controls/text/TextField'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {SavedSearch} from '../../search/saved/savedSearch'
import {searchMembers} from '../../search/searchMembers'

const MAX_LENGTH = 100

interface RenameSheetProps {
  /** Nothing while the sheet is closed. */
  search?: SavedSearch
  onClose: () => void
}

/**
 * The form is mounted with the search and unmounted without it, so typing that was given up is
 * gone when the sheet opens again.
 */
export function RenameSheet({search, onClose}: RenameSheetProps) {
  const {t} = useLocale()
  return (
    <CardSheet isVisible={Boolean(search)} title={t('rename_search')} onClosePress={onClose} style={{gap: 16}}>
      {search ? <NameForm search={search} onClose={onClose} /> : null}
    </CardSheet>
  )
}

const NameForm = observer(function NameForm({search, onClose}: Required<RenameSheetProps>) {
  const {t} = useLocale()
  const {savedSearchTitleEditField} = useAutomationTest().savedSearch
  const {savedSearchViewModel: list} = useStore(searchMembers)
  const name = unescapeHtml(search.alertName ?? '')
  // The initializer runs once per mount, so the form keeps its values between renders.
  const [form] = useState(
    () =>
      new Form({
        values: {name},
        // A name of nothing but spaces fails, as trimming leaves it empty. The length is taken
        // before trimming, so spaces at the ends count towards the 100.
        check: values => ({name: values.name.trim() && values.name.length <= MAX_LENGTH ? undefined : t('search_name_error')}),
        async send(values) {
          // The sheet closes before the request, so a failure has to be told by a toast. An
          // unchanged name sends nothing.
          onClose()
          const alertName = values.name.trim()
          if (alertName === name) return
          const {isSuccessful} = await list.change(search, {alertName})
          if (!isSuccessful) Toast.show({props: {message: t('error_save_search_unexpected_error')}})
        },
      }),
  )
  return (
    <>
      <TextField id={savedSearchTitleEditField} label={t('search_name')} autoFocus {...form.text('name')} />
      <BlockButton title={t('save')} onPress={form.submit} />
    </>
  )
})
