/*
 * Shows a text field for an agent's name and, below it, a menu item that starts the same search as
 * the submit key. The text belongs to the parent: typing and the clear button report through
 * onChangeText, and the trimmed name goes out through onSearch.
 */
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {SearchField} from '@/design-system/text-field/SearchField'
import {useLocale} from '@zv/base/hooks/useLocale'
import {MenuItem} from '@zv/kit/layouts/menu/MenuItem'

interface AgentSearchFieldProps {
  text: string
  /** The name that was searched for last. */
  searched?: string
  autoFocus?: boolean
  onChangeText: (text: string) => void
  onSearch: (text: string) => void
}

/** Asks for an agent by name. Not everybody looks for the way on among the keys. */
export function AgentSearchField({text, searched, autoFocus, onChangeText, onSearch}: AgentSearchFieldProps) {
  const {t} = useLocale()
  const {searchTextBox} = useAutomationTest().findAgentScreen
  // Blanks around a name do not count: " Lee " is searched as "Lee", and a text of blanks becomes
  // empty, which starts no search and offers no menu item.
  const name = text.trim()
  const search = () => {
    if (name) onSearch(name)
  }
  // The menu item goes away while the name equals the one searched for last. The submit key has no
  // such check and searches the same name again.
  return (
    <>
      <SearchField currentLength={text.length} style={{padding: 16}}>
        <SearchField.InputLayout style={{height: 48, alignItems: 'center'}}>
          <SearchField.InputLayout.Input
            value={text}
            placeholder={t('search_agent')}
            aria-label={t('search_agent')}
            autoFocus={autoFocus}
            autoCorrect={false}
            returnKeyType="search"
            onChangeText={onChangeText}
            onSubmitEditing={search}
            {...injectViewId(searchTextBox)}
          />
          <SearchField.InputLayout.ClearButton onPress={() => onChangeText('')} />
        </SearchField.InputLayout>
      </SearchField>
      {name && name !== searched ? (
        <MenuItem
          item={{code: name, description: t('search_agent_named', {name}), svgIcon: SearchMagnifyingGlassOutline}}
          onPress={search}
        />
      ) : null}
    </>
  )
}
