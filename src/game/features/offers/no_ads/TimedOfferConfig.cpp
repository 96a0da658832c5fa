/*
 * Turns the server's text into an offer's conditions and tests them against the current island.
 */
#include "game/features/offers/no_ads/TimedOfferConfig.h"

#include "engine/core/JsonMapper.h"
#include "game/park/model/IslandModel.h"

namespace game {

DESCRIBE(TimedOfferConfig) {
    FIELDS(available, island, evolution, duration, inAppId);
}

TimedOfferConfig TimedOfferConfig::Parse(const std::string& text, const std::string& defaultInAppId) {
    const TimedOfferConfig closed{.inAppId = defaultInAppId};
    if (text.empty()) {
        return closed;
    }
    try {
        // Populate fills a copy, so a text that fails halfway still leaves `closed` whole for the
        // catch to return.
        TimedOfferConfig config = closed;
        Populate(Json::Parse(text), config);
        return config;
    } catch (const JsonError&) {
        return closed;
    }
}

bool TimedOfferConfig::OpensOn(const IslandModel& current) const {
    return available && current.id == island && current.evolution == evolution;
}

} // namespace game
