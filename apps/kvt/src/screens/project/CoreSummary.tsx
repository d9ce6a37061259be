import {StyleSheet, View} from 'react-native'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Summary} from '@kvt/listings/page/Summary'
import {showsGreatDealInformation} from './greatDeal'
import type {Project} from './Project'
import {t} from './texts'

/** The project at a glance. */
export function CoreSummary({project}: {project: Project}) {
  const stage = project.attributes?.projectStage
  const hasDeal = showsGreatDealInformation(project)
  return (
    <Summary listing={project}>
      {stage || hasDeal ? (
        <View style={styles.badges}>
          {stage ? (
            <BadgeSmall color="lightNeutral">
              <BadgeSmall.Text>{stage}</BadgeSmall.Text>
            </BadgeSmall>
          ) : null}
          {hasDeal && (
            <BadgeSmall color="lightOrange">
              <BadgeSmall.Text>{t('great_property_deals_tag')}</BadgeSmall.Text>
            </BadgeSmall>
          )}
        </View>
      ) : null}
    </Summary>
  )
}

const styles = StyleSheet.create({badges: {flexDirection: 'row', gap: 8}})
