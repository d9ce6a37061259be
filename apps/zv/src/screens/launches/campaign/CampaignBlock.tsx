import {useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Campaign} from './Campaign'
import {CampaignImage} from './CampaignImage'
import {CampaignInfo} from './CampaignInfo'

const LINES = 3

/** The campaign whose link led to the new launches. */
export function CampaignBlock({campaign}: {campaign: Campaign}) {
  const {t} = useLocale()
  const styles = useStyles()
  const {newHomesScreen: ids} = useAutomationTest()
  const [isCut, setCut] = useState(false)
  const [isWhole, setWhole] = useState(false)
  const {title, headline, description, imageUrl, impressionUrl} = campaign
  return (
    <View style={styles.block} {...injectViewId(ids.campaignContainer)}>
      {imageUrl ? <CampaignImage url={imageUrl} impressionUrl={impressionUrl} /> : null}
      <View style={styles.texts}>
        {title ? (
          <Text role="heading" typography="title/xs" numberOfLines={2} style={styles.title} {...injectViewId(ids.campaignTitle)}>
            {title}
          </Text>
        ) : null}
        {description ? (
          <CampaignInfo
            contentData={description}
            headline={headline}
            numberOfLines={isWhole ? undefined : LINES}
            testIds={ids}
            showButton={setCut}
          />
        ) : null}
        {isCut && !isWhole ? (
          <Surface.Pressable
            role="button"
            foregroundColor={DefaultSurfaceForeground}
            borderRadius="full"
            borderWidth={1}
            borderColor="border/active/tertiary"
            style={styles.more}
            onPress={() => setWhole(true)}
            {...injectViewId(ids.campaignReadMore)}
          >
            <Text typography="label/s">{t('read_more')}</Text>
          </Surface.Pressable>
        ) : null}
      </View>
    </View>
  )
}

const useStyles = themedStyles(({spacing}) => ({
  block: {gap: spacing('x4')},
  texts: {paddingHorizontal: spacing('x4')},
  title: {marginBottom: spacing('x2')},
  more: {alignSelf: 'flex-start', marginTop: spacing('x2'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x2')},
}))
