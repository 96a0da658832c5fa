#pragma once

#include "game/base/kernel/format/StringExtensions.h"
#include "game/base/services/analytics/AnalyticsEvents.h"

namespace game {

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
ENUM_NAMES(eGainHardCoinSource, SHOP, QUEST, IN_APP, SALE, EVENT_REWARD, INVESTOR_VIP, INVESTOR_CHOICE, DAILY_PRIZE,
           PIGGY_BANK);

/// The player has gained gems. The market's id is `MarketAnalytics::GetIslandContext`.
struct GainHardCurrencyEvent : DesignEvent {
    GainHardCurrencyEvent(eGainHardCoinSource source, const std::string& elementId, const std::string& marketId,
                          int amount)
        : DesignEvent(marketId, {}, {"GainHC", StringUtils::ToPascalCase(EnumName(source))},
                      static_cast<float>(amount)) {
        if (!elementId.empty()) {
            Categories.Add(elementId);
        }
    }
};

} // namespace game
