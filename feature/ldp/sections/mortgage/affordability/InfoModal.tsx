import {StyleSheet, View} from 'react-native'
import {t} from '@/core/i18n/modular/t'
import {Icon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText, NAMESPACE} from '../../../texts/listingText'
import {VandraBottomModalWrapper} from '../../../ui/VandraBottomModalWrapper'

interface Point {
  title: string
  text: string
}

/** How the budget is worked out. */
export function InfoModal({isVisible, onClose}: {isVisible: boolean; onClose: () => void}) {
  const {spacing} = useVandra()
  const points = t<Point[]>('affordability_widget.info_modal.points', {ns: NAMESPACE, returnObjects: true})
  return (
    <VandraBottomModalWrapper title={listingText('affordability_widget.info_modal.title')} isVisible={isVisible} onClosePress={onClose}>
      <View testID="affordabilityInfoModal" style={{gap: spacing('x4')}}>
        {points.map(({title, text}) => (
          <View key={title} style={[styles.point, {gap: spacing('x3')}]}>
            <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} />
            <View style={styles.text}>
              <Text typography="label/m">{title}</Text>
              <Text typography="body/s">{text}</Text>
            </View>
          </View>
        ))}
        <Text typography="body/xs" color="text/active/secondary">
          {listingText('affordability_widget.info_modal.footer')}
        </Text>
      </View>
    </VandraBottomModalWrapper>
  )
}

const styles = StyleSheet.create({point: {flexDirection: 'row'}, text: {flex: 1}})
