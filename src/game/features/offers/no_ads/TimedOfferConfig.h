#pragma once

#include "game/Game.h"

namespace game {

class IGameDynamicModel;
class IslandModel;

/// Where an offer opens, once, and for how long. The server sends it as the JSON text of a variable.
struct TimedOfferConfig {
    static void Describe(Type<TimedOfferConfig>& type);

    /// A text that is empty or cannot be read gives an offer of `defaultInAppId` that never opens.
    static TimedOfferConfig Parse(const std::string& text, const std::string& defaultInAppId);

    bool OpensOn(const IslandModel& current) const;

    bool available = false;
    std::string island;
    int evolution = 0;
    int duration = 0; ///< In seconds.
    std::string inAppId;
};

} // namespace game
