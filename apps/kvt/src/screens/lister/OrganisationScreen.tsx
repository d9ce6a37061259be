import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows} from '@/core/list/PagedRows'
import {Text} from '@/design-system/text/Text'
import {logScreen} from '@kvt/analytics/logEvent'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import {ListingCard} from '@kvt/listings/card/ListingCard'
import {ListingCardsToCome} from '@kvt/listings/card/ListingCardsToCome'
import {ContactBar} from '@kvt/listings/contact/ContactBar'
import type {Listing} from '@kvt/listings/Listing'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {DeveloperProjects} from './DeveloperProjects'
import {ListerInformation} from './ListerInformation'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Organisation: {organisationId: string}
  }
}

/** The height of a card, roughly. */
const ROW_HEIGHT = 420

/** A developer, and what they build. */
export const OrganisationScreen = observer(function OrganisationScreen({route}: ScreenProps<'Organisation'>) {
  const [projects] = useState(() => new DeveloperProjects(route.params.organisationId))
  const {developer} = projects
  const id = developer?.id
  useEffect(() => {
    if (id) logScreen('developer', 'developerProfilePageParent', {agent_id: id})
  }, [id])
  return (
    <View style={styles.page}>
      <PagedRows
        list={projects}
        keyOf={({id: project}) => project}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        header={
          developer && (
            <>
              <ListerInformation
                name={developer.name}
                lines={[developer.license]}
                picture={developer.logo}
                isLogo
                facts={[{label: t('address'), value: developer.address?.formattedAddress}]}
                description={developer.description}
                links={[{label: t('website'), link: developer.website}]}
              />
              <Text role="heading" aria-level={2} typography="title/xs" style={styles.title}>
                {t('projects')}
              </Text>
            </>
          )
        }
        loading={<ListingCardsToCome />}
        failed={LoadFailure}
        empty={<Text style={styles.title}>{t('no_projects')}</Text>}
      />
      {developer && <ContactBar entities={[{...developer, type: 'developer'}]} source="developerProfilePage" />}
    </View>
  )
})

const renderItem = ({item}: {item: Listing}) => <ListingCard listing={item} source="developerProfilePage" />

const styles = StyleSheet.create({page: {flex: 1}, title: {padding: 16}})
