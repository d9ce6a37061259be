/*
 * Shows the five finance fields and stores them on saving. Typed text passes a pattern and a
 * formatter into one Form object, which checks the fields and sends them through
 * SetFinancialFormUseCase. After a good write the analytics event goes out, the opener hears the
 * numbers and the page closes; after a failed one the texts stay and a message appears. The stored
 * form has to be loaded before this mounts, because the starting values are taken once.
 */
import {useNavigation} from '@react-navigation/native'
import {useAtomValue} from 'jotai'
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAfterSignOut} from '@/core/account/useAfterSignOut'
import {useAnalyticsClient} from '@/core/analytics/AnalyticsClientProvider'
import type {FinanceAddDetailAction} from '@/core/analytics/FinanceEvents'
import {injectViewId} from '@/core/automation/injectViewId'
import {financialDetailsScreen} from '@/core/automation/tables/finance'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {money} from '@/core/finance/money'
import {readFinanceDetails} from '@/core/finance/readFinanceDetails'
import {Form} from '@/core/form/Form'
import {t} from '@/core/i18n/modular/t'
import {succeededOr} from '@/core/network/Result'
import {formatAmount} from '@/core/text/numbers'
import {Button} from '@/design-system/button/Button'
import {NumberField} from '@/design-system/text-field/NumberField'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {settled} from '../../location/settled'
import {listingText} from '../../texts/listingText'
import {SetFinancialFormUseCase} from '../SetFinancialFormUseCase'
import type {FinanceFormParams} from './FinanceFormScreen'
import {type FinanceField, getFinanceLimits, isFinanceFieldValid} from './isFinanceFieldValid'
import {loadFinancialFormResultAtom} from './loadFinancialFormResultAtom'

/**
 * Every field is kept as the text that is shown, commas included; numbers are made of it later.
 */
type Values = Record<FinanceField, string>

/** Nobody's income is guessed: a wrong one would call every home too expensive. */
const NOTHING_TOLD: Values = {yearOfBirth: '', monthlyIncome: '', monthlyExpenses: '0', cash: '0', providentFund: ''}

/**
 * The Record type makes a new field fail to compile until it has an id here.
 */
const inputIds: Record<FinanceField, string> = {
  yearOfBirth: financialDetailsScreen.yearOfBirthInput,
  monthlyIncome: financialDetailsScreen.monthlyIncomeInput,
  monthlyExpenses: financialDetailsScreen.monthlyExpensesInput,
  cash: financialDetailsScreen.cashAvailableInput,
  providentFund: financialDetailsScreen.providentFundInput,
}

/**
 * Gives the message for a wrong text and undefined for a right one, which is how the form's check
 * tells them apart.
 */
function errorOf(field: FinanceField, value: string) {
  if (isFinanceFieldValid({field, value})) return undefined
  // Years are written plainly, since money would turn 1990 into an amount with a currency sign. An
  // income gives "S$ 1,000" and "S$ 99,999".
  const [least, most] = getFinanceLimits()[field].map(limit => (field === 'yearOfBirth' ? String(limit) : money(limit)))
  return listingText('finance_form.between', {least, most})
}

/**
 * The Form object stays the same from one render to the next, so observer is what redraws the
 * fields when observable state read here changes.
 */
export const FinanceForm = observer(function FinanceForm({listing, handlers}: FinanceFormParams) {
  const navigation = useNavigation()
  const container = useAtomValue(getRootContainerAtom)
  // Undefined both when nothing is stored and when loading failed; in either case the form starts
  // from NOTHING_TOLD.
  const saved = succeededOr(useAtomValue(loadFinancialFormResultAtom), undefined)
  const {trackFinanceAddDetail} = useAnalyticsClient()
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  // The amounts belong to the user who was signed in, so the page must not outlast that login.
  useAfterSignOut(() => navigation.goBack())
  // What somebody earns is nothing that reports need.
  const report = useCallback(
    (action: FinanceAddDetailAction) => trackFinanceAddDetail?.({currentPage: 'FinancialDetails', action, listing}),
    [trackFinanceAddDetail, listing],
  )
  // report keeps its identity while the listing and the tracking function stay the same; an
  // unstable one would send the start event again.
  useEffect(() => report('FinanceAddDetailStart'), [report])

  // Made once, on the first render. A row that changes later does not overwrite what is being
  // typed, and send keeps the handlers and container of that first render.
  const [form] = useState(
    () =>
      new Form<Values>({
        values: saved ? {...saved, providentFund: saved.providentFund ?? ''} : NOTHING_TOLD,
        // Every field gets an entry, with undefined for one that is right, so all wrong fields are
        // marked together.
        check: values => Object.fromEntries(Object.entries(values).map(([field, value]) => [field, errorOf(field as FinanceField, value)])),
        // The order matters: what follows the write runs just when the row is stored, and leaving
        // the page comes last.
        async send(values) {
          const result = await settled(container.get(SetFinancialFormUseCase).invoke(values))
          // settled hands a failure back as a value. Throwing it lets the Form keep it as its
          // failure, which shows the alert, and skips the event, the listener and the way back.
          if (result.status === 'failure') throw result.exception
          report('FinanceAddDetailApply')
          const details = readFinanceDetails(values)
          if (details) handlers?.onUpdateDetails?.(details)
          // Somebody may have left while the write was running; going back then would close a
          // second page.
          if (navigation.isFocused()) navigation.goBack()
        },
      }),
  )

  // Builds the props of one field. The Form's own error comes first; failing that, a saved value
  // nobody has changed shows its error at once, while fresh typing is not called wrong before the
  // Form says so.
  const field = (name: FinanceField, accepted: RegExp, format = (text: string) => text) => {
    const text = form.text(name)
    return {
      ...text,
      ...injectViewId(inputIds[name]),
      label: listingText(`affordability_widget.user_field_details.${name}`),
      // Years have passed since it was saved.
      errorText: text.errorText ?? (saved && form.values[name] === saved[name] ? form.errors[name] : undefined),
      onChangeText(typed: string) {
        // Zeros go while a digit follows: "05" becomes "5" and "000" becomes "0", so a single zero
        // can still be entered.
        const number = typed.replace(/^0+(?=\d)/, '')
        // Text that doesn't fit is dropped and the last good value stays: "12500.5" leaves
        // "12,500" as it was.
        if (accepted.test(number)) form.set(name, format(number))
      },
    }
  }
  // The twelve characters include commas. "100,000,000" has eleven, so it can be typed and is then
  // named as out of range instead of being cut off.
  const amount = (name: FinanceField) => ({...field(name, /^[\d,]{0,12}$/, formatAmount), prefix: t('common:currency_sign')})

  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{padding: spacing('x4'), gap: spacing('x4')}}>
        <Text typography="body/s" color="text/active/secondary">
          {listingText('finance_form.reason')}
        </Text>
        <NumberField {...field('yearOfBirth', /^\d{0,4}$/)} />
        <NumberField {...amount('monthlyIncome')} />
        <NumberField {...amount('monthlyExpenses')} />
        <NumberField {...amount('cash')} />
        <NumberField {...amount('providentFund')} helpText={listingText('finance_form.optional')} />
      </ScrollView>
      <View style={{padding: spacing('x4'), paddingBottom: bottom + spacing('x4'), gap: spacing('x3')}}>
        {form.failure && (
          <Text role="alert" typography="body/xs" color="text/error/primary">
            {listingText('finance_form.failed')}
          </Text>
        )}
        <Button loading={form.isSending} onPress={form.submit} {...injectViewId(financialDetailsScreen.updateDetailsButton)}>
          <Button.Text>{t('common:save')}</Button.Text>
        </Button>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({page: {flex: 1}})
