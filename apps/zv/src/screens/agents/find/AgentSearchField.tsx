import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {SearchField} from '@/design-system/text-field/SearchField'
import {useLocale} from '@zv/base/hooks/useLocale'

interface AgentSearchFieldProps {
  text: string
  autoFocus?: boolean
  onChangeText: (text: string) => void
  onSearch: (text: string) => void
}

/** Asks for an agent by name. */
export function AgentSearchField({text, autoFocus, onChangeText, onSearch}: AgentSearchFieldProps) {
  const {t} = useLocale()
  const {searchTextBox} = useAutomationTest().findAgentScreen
  return (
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
          onSubmitEditing={() => {
            if (text.trim()) onSearch(text.trim())
          }}
          {...injectViewId(searchTextBox)}
        />
        <SearchField.InputLayout.ClearButton onPress={() => onChangeText('')} />
      </SearchField.InputLayout>
    </SearchField>
  )
}
