/*
 * Accepts the call for additional player data and sends nothing.
 */
#include "game/services/analytics/AppsFlyerProvider.h"

namespace game::services {

void AppsFlyerProvider::SendAdditionalPlayerData() {}

} // namespace game::services
