import {buildSchema, graphql} from 'graphql'
import type {Answers} from '../http/answers.ts'
import {optional, record, recordWith, text} from '../http/checks.ts'
import {articlesTopic} from './articles.ts'
import {bookmarks} from './bookmarks.ts'
import {Asker, ServiceRefusal} from './Asker.ts'
import type {Topic} from './Topic.ts'
import {enquiries} from './enquiries.ts'
import {listers} from './listers.ts'
import {listings} from './listings.ts'
import {projects} from './projects.ts'
import {recommendations} from './recommendations.ts'
import {reports} from './reports.ts'
import {sales} from './sales.ts'
import {suggestions} from './suggestions.ts'
import {transacted} from './transacted.ts'
import {viewer} from './viewer.ts'

const topics: Topic[] = [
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

/** The data service of the second app. It refuses what its schema doesn't know, as the real one does. */
export const graphqlService: Answers = {
  'POST /v1/graphql': async call => {
    const {query, variables} = call.body(record({query: text, variables: optional(recordWith({}))}))
    const asker = new Asker(call)
    const {data, errors} = await graphql({schema, rootValue, contextValue: asker, source: query, variableValues: variables})
    for (const cookie of asker.renewed) call.context.header('set-cookie', cookie, {append: true})
    return {
      data,
      errors: errors?.map(({message, originalError: cause}) => ({
        message,
        ...(cause instanceof ServiceRefusal && {statusCode: cause.statusCode}),
      })),
    }
  },
}
