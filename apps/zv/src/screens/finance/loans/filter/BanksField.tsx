/*
 * Offers the banks known from the loan results as checkboxes and keeps the ticked ones in the
 * draft of the filter. A tick goes through toggle, which puts a new list of ids into the draft and
 * then sends the event. The draft is observed, so the boxes are drawn again from it and hold no
 * state of their own.
 */
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Checkbox} from '@/design-system/selection/checkbox/Checkbox'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {financeMembers} from '../../financeMembers'
import {useLoanResultSegmentEvent} from '../useLoanResultSegmentEvent'

/** Without a choice all banks are asked. */
export const BanksField = observer(function BanksField() {
  const {t} = useLocale()
  const {loanResultScreen: ids} = useAutomationTest()
  const {loanResultsFilterViewModel: filter, loanResultsViewModel: results} = useStore(financeMembers)
  const report = useLoanResultSegmentEvent('LoanFilterScreen')
  const {banks} = filter.draft
  // Until banks are known there is no group and no title. This stands after the hooks, which must
  // run in the same order on each render.
  if (results.knownBanks.length === 0) return null

  function toggle(bank: string) {
    // Ids are kept as text and in the order of ticking: with 1 and 2 chosen, taking 1 away and
    // ticking it again gives 2, 1.
    filter.change({banks: banks.includes(bank) ? banks.filter(other => other !== bank) : [...banks, bank]})
    report('LoansSearch', 'LOCLoansEditBank')
  }

  return (
    <View role="group" aria-label={t('loan_result_filter_bank')}>
      <Text typography="label/s">{t('loan_result_filter_bank')}</Text>
      {results.knownBanks.map(({id, displayName}, index) => (
        <Checkbox
          key={id}
          checked={banks.includes(String(id))}
          style={{paddingHorizontal: 0, paddingVertical: 12}}
          onCheckedChange={() => toggle(String(id))}
          {...injectViewId(`${ids.preferredBanksSelect}-${index}`)}
        >
          <Checkbox.Label>{displayName}</Checkbox.Label>
        </Checkbox>
      ))}
    </View>
  )
})
