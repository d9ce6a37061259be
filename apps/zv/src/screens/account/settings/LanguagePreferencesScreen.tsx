import {observer} from 'mobx-react-lite'
import {Fragment, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import type {LocaleCode} from '@/core/config/markets'
import {Load} from '@/core/loading/Load'
import {Button} from '@/design-system/button/Button'
import {Divider} from '@/design-system/divider/Divider'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import {Picture} from '@/platform/picture'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Banner} from '@zv/kit/display/banner/Banner'
import {accountTexts} from '../texts/accountTexts'
import {languages} from './languages'

export async function loadLanguagePreferencesScreen() {
  await accountTexts.load()
  return LanguagePreferencesScreen
}

const LanguagePreferencesScreen = observer(function LanguagePreferencesScreen() {
  const {t, currentLocale, updateLocale} = useLocale()
  const [selection, select] = useState(currentLocale)
  const [change] = useState(() => new Load((locale: LocaleCode) => updateLocale(locale)))

  return (
    <ScrollView style={styles.page}>
      {change.failure ? (
        <View style={styles.failure}>
          <Banner title={t('language_failed')} />
        </View>
      ) : null}
      <View role="radiogroup" aria-label={t('language_preferences')}>
        <RadioGroup value={selection} onValueChange={select}>
          {languages.map(({code, description, logo}) => (
            <Fragment key={code}>
              <RadioGroup.Radio value={code} style={styles.row} Indicator={() => <Picture source={logo} style={styles.flag} />}>
                <View style={styles.texts}>
                  <RadioGroup.Radio.Label>{t(description)}</RadioGroup.Radio.Label>
                  {code === currentLocale && <RadioGroup.Radio.SecondaryText>{t('set_as_default')}</RadioGroup.Radio.SecondaryText>}
                </View>
                <RadioGroup.Radio.Indicator />
              </RadioGroup.Radio>
              <Divider />
            </Fragment>
          ))}
        </RadioGroup>
      </View>
      <Button loading={change.isLoading} style={styles.apply} onPress={() => void change.start(selection)}>
        <Button.Text>{t('apply')}</Button.Text>
      </Button>
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  failure: {padding: 16},
  row: {alignItems: 'center', minHeight: 64},
  flag: {width: 24, height: 16},
  texts: {flex: 1},
  apply: {margin: 16},
})
