import {Fragment, type ReactNode, useState} from 'react'
import {ScrollView, View} from 'react-native'
import {SingleChips} from '@/design-system/selection/chips/SingleChips'
import {SearchField} from '@/design-system/text-field/SearchField'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Row} from './Row'
import {Foot, Note} from './rows'

export interface Section {
  title: string
  rows: Row[]
}

interface FoundRowsProps {
  sections: Section[]
  /** Stays at the foot of the page. */
  children?: ReactNode
}

const ALL = 'All'

/** Groups of rows, and what finds some among them. */
export function FoundRows({sections, children}: FoundRowsProps) {
  const styles = useStyles()
  const [sought, setSought] = useState('')
  const [group, setGroup] = useState(ALL)
  const words = sought.toLowerCase().split(/\s+/).filter(Boolean)
  const titles = sections.filter(({rows}) => rows.length).map(({title}) => title)
  const found = sections
    .filter(({title}) => group === ALL || title === group)
    .map(({title, rows}) => ({
      title,
      rows: rows.filter(row => words.every(word => `${title} ${row.words}`.toLowerCase().includes(word))),
    }))
    .filter(({rows}) => rows.length)

  return (
    <View style={styles.page}>
      <SearchField currentLength={sought.length} style={styles.search}>
        <SearchField.InputLayout>
          <SearchField.InputLayout.Input
            placeholder="Find"
            aria-label="Find"
            autoCapitalize="none"
            autoCorrect={false}
            value={sought}
            onChangeText={setSought}
          />
          <SearchField.InputLayout.ClearButton onPress={() => setSought('')} />
        </SearchField.InputLayout>
      </SearchField>
      {titles.length > 1 ? (
        <View style={styles.groups}>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            role="radiogroup"
            aria-label="Topic"
            contentContainerStyle={styles.chips}
          >
            <SingleChips value={group} onSelectionChange={({value}) => setGroup(value)}>
              {[ALL, ...titles].map(title => (
                <SingleChips.View key={title} value={title}>
                  <SingleChips.View.Label>{title}</SingleChips.View.Label>
                </SingleChips.View>
              ))}
            </SingleChips>
          </ScrollView>
        </View>
      ) : null}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {found.length ? null : <Note>Nothing here is called “{sought}”.</Note>}
        {found.map(({title, rows}) => (
          <View key={title} style={styles.section}>
            <Text role="heading" aria-level={2} typography="title/xs">
              {title}
            </Text>
            <View style={styles.card}>
              {rows.map((row, index) => (
                // Some routes open in several stacks.
                <Fragment key={`${row.words} ${index}`}>
                  {index ? <View style={styles.line} /> : null}
                  {row.shown}
                </Fragment>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      {children ? <Foot>{children}</Foot> : null}
    </View>
  )
}

const useStyles = themedStyles(({color}) => ({
  page: {flex: 1, backgroundColor: color('fill/neutral/primary')},
  search: {padding: 16, backgroundColor: color('surface')},
  groups: {paddingBottom: 12, backgroundColor: color('surface')},
  chips: {gap: 8, paddingHorizontal: 16},
  content: {gap: 24, padding: 16},
  section: {gap: 8},
  card: {overflow: 'hidden', borderRadius: 12, backgroundColor: color('surface')},
  line: {height: 1, marginLeft: 12, backgroundColor: color('border/active/secondary')},
}))
