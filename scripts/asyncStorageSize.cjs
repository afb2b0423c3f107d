// Android gives the app's storage 6 MB unless the build says otherwise: the airport list alone needs more.
const { withGradleProperties } = require('expo/config-plugins')

module.exports = config =>
  withGradleProperties(config, ({ modResults, ...rest }) => ({
    ...rest,
    modResults: [...modResults, { type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '30' }],
  }))
