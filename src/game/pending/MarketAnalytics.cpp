/*
 * Subscribes to no events and answers false for the ads context.
 */
#include "game/park/analytics/MarketAnalytics.h"

namespace game::park {

void MarketAnalytics::Initialize() {}

void MarketAnalytics::SubscribeToEvents() {}

bool MarketAnalytics::GetAdsContext() const {
    return false;
}

} // namespace game::park
