const { withEntitlementsPlist } = require('expo/config-plugins');

/** No push message reaches an iPhone yet, and with a free Apple account nobody can build what asks for them. */
module.exports = (config) =>
  withEntitlementsPlist(config, (native) => {
    delete native.modResults['aps-environment'];
    return native;
  });
