/*
 * Lets a developer choose what the sandbox should hold, and then resets it to that. The choices
 * gather in one state object, which goes to the sandbox as it is, so its field names are part of
 * the request. After a successful reset the page leaves its own route parameters, logs the user
 * out and relaunches the app, in that order.
 */
import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Choice, Choices, Foot, Note} from '@/core/developer/rows'
import {steerSandbox} from '@/core/developer/steerSandbox'
import {useSampleHomes} from '@/core/developer/useSampleHomes'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {relaunch} from '@/platform/app-info'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ScreenProps} from '@zv/navigation/ScreenProps'

/**
 * Each pair is the number that is sent and the label that is shown, as in 5200 and '5,200'.
 */
const amounts = [
  [0, 'None'],
  [60, '60'],
  [300, '300'],
  [5200, '5,200'],
] as const
const enquiries = [
  [0, 'None'],
  [5, '5'],
  [45, '45'],
] as const

/**
 * The keys do double duty: they name the fields of the filling and pick each list's label. A new
 * key also needs an empty list in the initial filling, because the page reads the chosen names by
 * key.
 */
const lists = {
  shortlist: 'The demo user keeps',
  hidden: 'The demo user has hidden',
  gone: 'Gone since, though searches still find them',
} as const

/** Empties what users did in the sandbox, and fills it as told. */
export function StartOverPage() {
  const navigation = useNavigation<ScreenProps<'DEVELOPER_OPTIONS'>['navigation']>()
  const {authModel} = useStore()
  const names = useSampleHomes().map(([name]) => name)
  // Untouched, the page asks for 5200 homes in each market and nothing else. The cast gives the
  // empty lists their type, which can't be inferred from the empty arrays.
  const [filling, setFilling] = useState({homes: 5200, enquiries: 0, shortlist: [], hidden: [], gone: []} as {
    homes: number
    enquiries: number
  } & Record<keyof typeof lists, string[]>)
  // Replaces the named fields and keeps the others, so choosing 45 enquiries leaves the homes at
  // 5200.
  const fill = (change: Partial<typeof filling>) => setFilling({...filling, ...change})

  async function startOver() {
    try {
      // The reset comes first because it can fail: the toast then tells why, and the user is still
      // logged in on this page with the choices intact.
      await steerSandbox('reset', filling)
      // The app comes back on the page before this one.
      navigation.setParams({page: undefined, title: undefined})
      // The reset forgets the accounts, so the login kept by the app has to go too, before the app
      // starts again.
      await authModel.logout()
      await relaunch('Another sandbox')
    } catch (error) {
      Toast.show({props: {message: String(error)}})
    }
  }
  return (
    <View style={styles.page}>
      <ScrollView>
        <Note>All accounts, messages and whatever people kept are forgotten, and the switches go back to normal.</Note>
        <Choice label="Homes in each market" value={filling.homes} options={amounts} onChange={homes => fill({homes})} />
        <Choice
          label="The demo user has enquired"
          value={filling.enquiries}
          options={enquiries}
          onChange={asked => fill({enquiries: asked})}
        />
        {Object.entries(lists).map(([key, label]) => (
          <View key={key} style={styles.list}>
            <Text typography="body/s">{label}</Text>
            <Choices label={label} chosen={filling[key as keyof typeof lists]} options={names} onChange={chosen => fill({[key]: chosen})} />
          </View>
        ))}
      </ScrollView>
      <Foot>
        <Button onPress={() => void startOver()}>
          <Button.Text>Start over</Button.Text>
        </Button>
      </Foot>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  list: {padding: 12},
})
