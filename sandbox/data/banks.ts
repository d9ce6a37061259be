/** Banks that nobody has heard of. */
export const banks = [
  {id: 1, name: 'Straits Harbour Bank', margin: 0.2, color: '#1f4e6b'},
  {id: 2, name: 'Lion Gate Bank', margin: 0, color: '#b0702a'},
  {id: 3, name: 'Orchid Savings', margin: 0.35, color: '#8a2f3b'},
  {id: 4, name: 'Banyan Trust', margin: 0.1, color: '#2f6b4f'},
  {id: 5, name: 'Merchant Quay Bank', margin: 0.25, color: '#4a3f78'},
  {id: 6, name: 'Rainforest Mutual', margin: 0.3, color: '#1d6f78'},
  {id: 7, name: 'Monsoon Bank', margin: 0.15, color: '#33507a'},
  {id: 8, name: 'Kallang River Bank', margin: 0.4, color: '#6b4a1f'},
]
