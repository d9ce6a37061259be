/*
 * Shows how many deals an agent has made, with chips that switch the list between kinds of deal
 * and kinds of client. The history is mapped into two groups on each render, and the chosen id,
 * kept in state, picks the group to draw. An item with known places can be pressed and opens the
 * screen that lists them. The disclaimer below keeps its own open state, so opening its sheet does
 * not involve the list.
 */
import {useAtomValue} from 'jotai'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {operatorSettings} from '@/core/config/operatorSettings'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {CardSheet} from '@/core/sheets/CardSheet'
import type {TransactionHistory} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {Chip} from '@/design-system/chip/Chip'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {linking} from '@/platform/linking'
import {agentIdParamAtom} from '../../state/params'
import {agentText} from '../../texts/agentText'
import {PageSection} from '../../ui/PageSection'
import {TRANSACTION_YEARS} from '../about/getAboutDetailsItems'
import {countTransactions, mapTransactionHistoryToProps} from './mapTransactionHistoryToProps'
import {TransactionItem} from './TransactionItem'

/**
 * Lowers everything after the first letter, so 'NEW SALE' becomes 'New sale'. An empty text stays
 * empty.
 */
const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

/** What the agent has sold and let, and for whom. */
export function TransactionDetails({history}: {history?: TransactionHistory}) {
  const {spacing} = useVandra()
  const agentId = useAtomValue(agentIdParamAtom)
  // May be undefined; the items then get no press handler and show as plain rows.
  const push = usePush(SHARED_ROUTES.TRANSACTION_SCREEN)
  // Titles come back already translated and do double duty: they are the React keys, so they must
  // differ within a group, and they travel as the label by which TransactionScreen finds the kind
  // again. Pass the label on untouched; the capitalised form is for the header alone.
  const groups = mapTransactionHistoryToProps(history)
  // Added up from the kinds of deal and not from the clients, so the number stays the same when
  // the other chip is chosen.
  const total = countTransactions(history)
  // Has to be one of the ids that the mapping gives its groups; with an id that matches none, the
  // section would disappear.
  const [chosen, choose] = useState('transactionType')
  const group = groups.find(({id}) => id === chosen)
  // Without a history there are no groups, and with a total of zero there is nothing to sum up.
  // Client counts alone do not bring the section up.
  if (!group || !total) return null
  return (
    <PageSection testID="transaction-details-container" title={agentText('transaction_details_section_title')}>
      <Surface
        backgroundColor="fill/neutral/primary"
        borderRadius="medium"
        testID="transaction-summary-container"
        style={[styles.row, {padding: spacing('x4'), gap: spacing('x3')}]}
      >
        <Text typography="title/xs" testID="transaction-summary-count">
          {total}
        </Text>
        <Text typography="body/xs" testID="transaction-summary-text" style={styles.text}>
          {agentText('transaction_details_summary_title', {years: TRANSACTION_YEARS})}
        </Text>
      </Surface>
      <View testID="transactions-filter-container" style={{gap: spacing('x4')}}>
        <View testID="transactions-filter-tabs" style={[styles.row, {gap: spacing('x2')}]}>
          {groups.map(({id, title}) => (
            <Chip key={id} active={id === chosen} testID={`filter-tab-${id.toLowerCase()}`} onPress={() => choose(id)}>
              <Chip.Text>{title}</Chip.Text>
            </Chip>
          ))}
        </View>
        <View testID="transactions-filter-items" style={{gap: spacing('x3')}}>
          {group.items.map(({hasPlaces, ...item}) => (
            <TransactionItem
              key={item.title}
              {...item}
              onPress={
                push && hasPlaces
                  ? () =>
                      push({
                        headerTitle: agentText('transactions_header_title', {type: capitalised(item.title)}),
                        label: item.title,
                        agentId,
                      })
                  : undefined
              }
            />
          ))}
        </View>
      </View>
      <Disclaimer />
    </PageSection>
  )
}

/** Where the numbers come from, and what they are worth. */
function Disclaimer() {
  const {spacing} = useVandra()
  // Opened by a press on the text and closed by the sheet's own close press.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Text
        role="button"
        typography="body/s"
        color="text/active/secondary"
        underline
        testID="disclaimer-text"
        style={styles.link}
        onPress={() => setOpen(true)}
      >
        {agentText('transaction_details_disclaimer')}
      </Text>
      <CardSheet
        isVisible={isOpen}
        title={agentText('transaction_details_disclaimer_title')}
        onClosePress={() => setOpen(false)}
        style={{gap: spacing('x4')}}
      >
        <Text typography="body/s">
          {agentText('transaction_details_disclaimer_content_1')}{' '}
          <Text
            typography="body/s"
            testID="disclaimer-text"
            {...(operatorSettings.openDataLicence && {
              role: 'link',
              underline: true,
              // Role, underline and press are spread in together, and just when a licence address
              // is configured; otherwise the words stay plain text. The catch keeps a failed
              // opening from becoming an unhandled rejection.
              onPress: () => void linking.openURL(operatorSettings.openDataLicence).catch(() => {}),
            })}
          >
            {agentText('transaction_details_disclaimer_link_text')}
          </Text>
          .
        </Text>
        <Text typography="body/s">{agentText('transaction_details_disclaimer_content_2')}</Text>
      </CardSheet>
    </>
  )
}

/**
 * The row wraps, so chips that do not fit move to the next line. The link aligns to the start to
 * keep its press area as wide as its words, not as wide as the page.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
  text: {flex: 1},
  link: {alignSelf: 'flex-start'},
})
