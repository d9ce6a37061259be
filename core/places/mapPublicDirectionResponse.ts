import type {DirectionsAnswer} from '@/core/api/maps/placeAnswers'
import type {Transit} from './Poi'

/** The way by public transport; nothing where it is a walk. */
export function mapPublicDirectionResponse({routes}: DirectionsAnswer): Transit['train'] {
  const leg = routes[0]?.legs[0]
  const badges = leg?.steps.flatMap(({transit_details: transit}) =>
    transit ? [{name: transit.line.name, color: transit.line.color, textColor: transit.line.text_color}] : [],
  )
  return badges?.length ? {travelTime: leg.duration.value, travelDistance: leg.distance.value, badges} : undefined
}
