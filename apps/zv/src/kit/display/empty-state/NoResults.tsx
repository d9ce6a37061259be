import {t} from '@/core/i18n/older/t'
import {useVandra} from '@/design-system/theme/useVandra'
import {View} from '../../basics/view/View'
import {EmptyState as EmptyPicture} from '../../images/images'
import {EmptyState} from './EmptyState'

export function NoResults() {
  const {spacing} = useVandra()
  return (
    <View style={{alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing('x12'), paddingVertical: spacing('x4')}}>
      <EmptyState
        imageSource={EmptyPicture}
        title={t('generic_no_found_title')}
        body={t('generic_no_found_description')}
        style={{width: '100%', paddingBottom: spacing('x5')}}
      />
    </View>
  )
}
