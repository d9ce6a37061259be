import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {appConfiguration} from '@kvt/base/appConfiguration'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {Section} from '@kvt/listings/page/Section'
import {usePush} from '@kvt/navigation/usePush'
import type {Project} from './Project'
import {t} from './texts'

/** Who builds it, and the way to their other projects. */
export function Developer({project}: {project: Project}) {
  const {color, spacing, borderRadius} = useVandra()
  const openProfile = usePush('Organisation')
  const organisation = project.organisations?.[0]
  const {agentProfile} = appConfiguration
  if (!organisation?.name) return null
  const {id, name, logo} = organisation
  return (
    <Section title={t('developer')}>
      <PlatformPressable
        role={agentProfile ? 'link' : undefined}
        disabled={!agentProfile}
        style={[styles.row, {gap: spacing('x3')}]}
        onPress={() => openProfile({organisationId: id})}
      >
        {logo ? (
          <View style={[styles.logo, {borderRadius: borderRadius('small'), borderColor: color('border/active/secondary')}]}>
            <MediaPicture media={logo} isWhole style={StyleSheet.absoluteFill} />
          </View>
        ) : null}
        <Text typography="label/m" style={styles.name}>
          {name}
        </Text>
        {agentProfile && <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />}
      </PlatformPressable>
    </Section>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  logo: {width: 72, height: 48, borderWidth: 1, overflow: 'hidden'},
  name: {flex: 1},
})
