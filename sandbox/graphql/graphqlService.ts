import {buildSchema, defaultFieldResolver, type GraphQLFieldResolver, type GraphQLResolveInfo, graphql} from 'graphql'
import type {Answers} from '../http/answers.ts'
import {optional, record, recordWith, text} from '../http/checks.ts'
import {apple} from './apple.ts'
import {articlesTopic} from './articles.ts'
import {Asker, ServiceRefusal} from './Asker.ts'
import {bookmarks} from './bookmarks.ts'
import {enquiries} from './enquiries.ts'
import {listers} from './listers.ts'
import {listings} from './listings.ts'
import {projects} from './projects.ts'
import {recommendations} from './recommendations.ts'
import {reports} from './reports.ts'
import {sales} from './sales.ts'
import {suggestions} from './suggestions.ts'
import type {Topic} from './Topic.ts'
import {transacted} from './transacted.ts'
import {viewer} from './viewer.ts'

const topics: Topic[] = [
  apple,
  articlesTopic,
  bookmarks,
  enquiries,
  listers,
  listings,
  projects,
  recommendations,
  reports,
  sales,
  suggestions,
  transacted,
  viewer,
]

const schema = buildSchema(['type Query', 'type Mutation', ...topics.map(({types}) => types)].join('\n'))
const rootValue = Object.assign({}, ...topics.map(({answers}) => answers))

type Path = GraphQLResolveInfo['path']
const isWithinList = ({key, prev}: Path): boolean => typeof key === 'number' || (prev !== undefined && isWithinList(prev))

/** Null and its error come together, as from any service that finds a broken record. */
const withoutFirst: GraphQLFieldResolver<unknown, Asker> = async (...asked) => {
  const value = await defaultFieldResolver(...asked)
  const isOfRecords = Array.isArray(value) && value.some(item => typeof item === 'object')
  return isOfRecords && !isWithinList(asked[3].path) ? [new ServiceRefusal(500, 'This record can’t be read'), ...value.slice(1)] : value
}

/** The data service of the second app. It refuses what its schema doesn't know, as the real one does. */
export const graphqlService: Answers = {
  'POST /v1/graphql': async call => {
    const {query, variables} = call.body(record({query: text, variables: optional(recordWith({}))}))
    const asker = new Asker(call)
    const {unreadable, unauthorized} = call.world.switches.settings
    const {data, errors = []} = await graphql({
      schema,
      rootValue,
      contextValue: asker,
      source: query,
      variableValues: variables,
      fieldResolver: unreadable ? withoutFirst : undefined,
    })
    for (const cookie of asker.renewed) call.context.header('set-cookie', cookie, {append: true})
    const told = errors.map(({message, originalError: cause}) => ({
      message,
      ...(cause instanceof ServiceRefusal && {statusCode: cause.statusCode}),
    }))
    if (unauthorized) told.push({message: 'Unauthorized', statusCode: 401})
    return {data, errors: told.length ? told : undefined}
  },
}
