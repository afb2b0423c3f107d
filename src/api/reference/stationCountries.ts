/** The countries of the lists of receiver stations, as these write them. */
// biome-ignore format: a list of names
export const stationCountries = [
  'Afghanistan', 'Albania', 'Angola', 'Argentina', 'Armenia', 'Australia', 'Austria', 'Azerbaijan',
  'Bangladesh', 'Barbados', 'Belarus', 'Belgium', 'Belize', 'Benin', 'Bolivia', 'Botswana', 'Brazil',
  'Brunei', 'Bulgaria', 'Cameroon', 'Canada', 'Cape Verde', 'Cayman Islands', 'Caribbean Netherlands',
  'Chile', 'China', 'Colombia', 'Costa Rica', "Côte d'Ivoire", 'Croatia', 'Curacao', 'Cyprus', 'Czechia',
  'Denmark', 'Dominican Republic', 'Ecuador', 'Ethiopia', 'El Salvador', 'Estonia', 'Faroe Islands', 'Fiji',
  'Finland', 'France', 'French Polynesia', 'Gabon', 'Georgia', 'Germany', 'Ghana', 'Gibraltar', 'Greece',
  'Grenada', 'Guadeloupe', 'Guatemala', 'Guyana', 'Hong Kong', 'Honduras', 'Hungary', 'Iceland', 'India',
  'Indonesia', 'Iran', 'Iraq', 'Ireland', 'Israel', 'Italy', 'Jamaica', 'Japan', 'Jersey', 'Kazakhstan',
  'Kenya', 'Kuwait', 'Kyrgyzstan', 'Latvia', 'Laos', 'Lebanon', 'Libya', 'Lithuania', 'Luxembourg', 'Macau',
  'Malaysia', 'Mali', 'Malta', 'Martinique', 'Mauritius', 'Mexico', 'Moldova', 'Morocco', 'Myanmar',
  'Namibia', 'Nepal', 'Netherlands', 'New Zealand', 'Niger', 'Nigeria', 'Norway', 'Oman', 'Pakistan',
  'Panama', 'Paraguay', 'Peru', 'Philippines', 'Poland', 'Portugal', 'Puerto Rico', 'Qatar', 'Romania',
  'Russia', 'Saudi Arabia', 'São Tomé and Príncipe', 'Senegal', 'Serbia', 'Seychelles', 'Singapore',
  'Slovakia', 'Slovenia', 'South Africa', 'South Korea', 'Spain', 'Sri Lanka', 'Sudan', 'Sweden',
  'Switzerland', 'Suriname', 'Syrian Arab Republic', 'Taiwan', 'Tanzania', 'Thailand', 'The Bahamas',
  'Trinidad and Tobago', 'Tunisia', 'Turkey', 'Uganda', 'Ukraine', 'United Arab Emirates', 'United Kingdom',
  'United States', 'Uruguay', 'Uzbekistan', 'Venezuela', 'Vietnam', 'Zimbabwe',
]
