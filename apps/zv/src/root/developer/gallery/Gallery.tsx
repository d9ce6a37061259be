import {useEffect, useState} from 'react'
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {SheetHost} from '@/core/sheets/SheetHost'
import {KelmoraTheme} from '@/design-system/theme-kelmora/KelmoraTheme'
import {createProvider} from '@/design-system/theme/createProvider'
import {TextConfigProvider} from '@zv/kit/basics/text/TextConfigProvider'
import {ThemeProvider} from '@zv/kit/styles/theme'
import {families, type Family, type Story} from './stories'

const brands = {Zorvani: createProvider(), Kelmora: createProvider({theme: {light: KelmoraTheme}})}
type Brand = keyof typeof brands

/** A developers' page: every component in its states, at the size of a phone. */
export function Gallery() {
  const [family, setFamily] = useState<Family>()
  const [brand, setBrand] = useState<Brand>('Zorvani')
  const Provider = brands[brand]

  return (
    <SafeAreaProvider style={styles.page}>
      <View style={styles.bar}>
        <Pressable accessibilityRole="button" style={styles.title} onPress={() => setFamily(undefined)}>
          <Text style={styles.heading}>{family ? `‹ ${family.id}` : 'Components'}</Text>
        </Pressable>
        <Pressable accessibilityRole="button" onPress={() => setBrand(brand === 'Zorvani' ? 'Kelmora' : 'Zorvani')}>
          <Text>{brand}</Text>
        </Pressable>
      </View>
      {family ? (
        <Provider>
          <ThemeProvider>
            <TextConfigProvider>
              <SheetHost>
                <Stories key={family.id} family={family} />
              </SheetHost>
            </TextConfigProvider>
          </ThemeProvider>
        </Provider>
      ) : (
        <ScrollView>
          {families.map(one => (
            <Pressable accessibilityRole="button" key={one.id} style={styles.row} onPress={() => setFamily(one)}>
              <Text>{one.id}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </SafeAreaProvider>
  )
}

function Stories({family}: {family: Family}) {
  const [stories, setStories] = useState<Story[]>([])
  useEffect(() => void family.load().then(setStories), [family])
  return (
    <ScrollView contentContainerStyle={styles.stories}>
      {stories.map(({title, render: Render}) => (
        <View key={title}>
          <Text style={styles.quiet}>{title}</Text>
          <View style={styles.story}>
            <Render />
          </View>
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  bar: {flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 16, borderBottomWidth: 1, borderColor: '#DDDDDD'},
  title: {flex: 1},
  heading: {fontSize: 18, fontWeight: '600'},
  row: {padding: 16, borderBottomWidth: 1, borderColor: '#EEEEEE'},
  quiet: {fontSize: 12, color: '#767676'},
  stories: {padding: 16, gap: 20},
  story: {paddingTop: 8},
})
