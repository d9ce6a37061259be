import {observer} from 'mobx-react-lite'
import {Fragment, useLayoutEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import type {LocaleCode} from '@/core/config/markets'
import {Load} from '@/core/loading/Load'
import {Divider} from '@/design-system/divider/Divider'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import {Picture} from '@/platform/picture'
import {Spinner} from '@/design-system/spinner/Spinner'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Banner} from '@zv/kit/display/banner/Banner'
import {NavigationBarRightButton} from '@zv/navigation/bars/NavigationBarRightButton'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {accountTexts} from '../texts/accountTexts'
import {languages} from './languages'

export async function loadLanguagePreferencesScreen() {
  await accountTexts.load()
  return LanguagePreferencesScreen
}

const LanguagePreferencesScreen = observer(function LanguagePreferencesScreen({
  navigation,
}: Pick<ScreenProps<'LANGUAGE_PREFERENCES_SCREEN'>, 'navigation'>) {
  const {t, currentLocale, updateLocale} = useLocale()
  const [selection, select] = useState(currentLocale)
  const [change] = useState(() => new Load((locale: LocaleCode) => updateLocale(locale)))

  const {isLoading} = change
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () =>
          isLoading ? <Spinner /> : <NavigationBarRightButton title={t('apply')} onPress={() => void change.start(selection)} />,
      }),
    [navigation, t, change, selection, isLoading],
  )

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
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  failure: {padding: 16},
  row: {alignItems: 'center', minHeight: 64},
  flag: {width: 24, height: 16},
  texts: {flex: 1},
})
