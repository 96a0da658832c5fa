#pragma once

#include "game/services/analytics/AnalyticsEvents.h"

namespace game::park {

enum class eGainHardCoinSource {
    SHOP,
    QUEST,
    IN_APP,
    SALE,
    EVENT_REWARD,
    INVESTOR_VIP,
    INVESTOR_CHOICE,
    DAILY_PRIZE,
    PIGGY_BANK
};

/// Gems that the player has gained.
struct GainHardCurrencyEvent : DesignEvent {
    GainHardCurrencyEvent(eGainHardCoinSource source, const std::string& elementId, const std::string& marketId,
                          int amount);
};

} // namespace game::park
