import {serviceOrigin} from '@/platform/service-origin'
import type {Campaign} from '@zv/screens/launches/campaign/Campaign'

/** As a developer's link would bring it, with pictures of one of the sandbox's homes. */
export const sampleCampaign = (home: number): Campaign => ({
  title: 'A first look at this year’s new launches',
  headline: 'Until the end of the month',
  imageUrl: `${serviceOrigin}/pictures/${home}/V800/pool-1`,
  description: `<p>Show flats are open from <b>10 am to 7 pm</b>, also at weekends. Bring whoever will live with you: the floor plans make
more sense when you stand in them. Agents on site answer questions about payment plans, and a bank looks at your budget on the spot.</p>
<p>Can’t come? <a href="https://www.zorvani.example/new-launches">See all show flats online</a>.</p>`,
})
