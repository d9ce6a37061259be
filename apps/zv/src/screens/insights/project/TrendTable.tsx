/*
 * Lays out a table of three columns: a label, the project's figure and the district's. There is no
 * table layout underneath, so the columns line up only because the header and the rows share the
 * same inset and the same flex styles. The roles tell screen readers what is a row, a header or a
 * cell.
 */
import {StyleSheet, View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Card} from '@/design-system/card/Card'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useLocale} from '@zv/base/hooks/useLocale'

interface Cell {
  text: string
  color?: ColorToken
}

interface TrendTableProps {
  id: string
  /** Its code heads the second column. */
  district?: string
  /**
   * Labels must differ within one table, as each is the React key of its row. What follows the
   * label is drawn in the order given, so the project has to come before the district.
   */
  rows: readonly [label: string, project: Cell, district: Cell][]
}

/** The project beside its district. */
export function TrendTable({id, district, rows}: TrendTableProps) {
  const {t} = useLocale()
  const {color, spacing} = useVandra()
  const inset = {gap: spacing('x2'), paddingHorizontal: spacing('x3'), paddingVertical: spacing('x3')}
  // Only the rows below the header get this line, at their top, so none is left at the foot of the
  // card.
  const line = {borderTopWidth: 1, borderColor: color('border/active/secondary')}
  return (
    <Card role="table" style={styles.table} {...injectGroupId(id)}>
      <View role="row" style={[styles.row, inset, {backgroundColor: color('fill/neutral/secondary')}]}>
        <View role="cell" style={styles.label} />
        {[t('project_insight.project'), district ?? t('project_insight.district')].map(title => (
          <Text key={title} role="columnheader" typography="label/s" style={styles.value}>
            {title}
          </Text>
        ))}
      </View>
      {rows.map(([label, ...cells]) => (
        <View key={label} role="row" style={[styles.row, inset, line]}>
          <Text role="rowheader" typography="body/xs" color="text/active/secondary" style={styles.label}>
            {label}
          </Text>
          {cells.map(({text, color: tone}, index) => (
            <Text key={index} role="cell" typography="label/s" color={tone} style={styles.value}>
              {text}
            </Text>
          ))}
        </View>
      ))}
    </Card>
  )
}

const styles = StyleSheet.create({
  table: {overflow: 'hidden'},
  row: {flexDirection: 'row', alignItems: 'center'},
  label: {flex: 4},
  value: {flex: 4, textAlign: 'right'},
})
