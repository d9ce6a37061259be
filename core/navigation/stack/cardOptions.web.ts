/** Cards slide over each other, and not every screen paints its background. */
export const cardOptions = {cardStyle: {backgroundColor: '#FFFFFF'}}
