#pragma once

#include "game/Game.h"

namespace game {

/// A ride has been built on the event island.
struct RotatingEventAttractionReachedEvent {
    std::string AttractionID;
};

/// The park has been loaded on the event island.
struct RotatingEventFirstTimeEnterEvent {};

/// The player has been shown that an event can be entered.
struct RotatingEventShown {};

/// The player has claimed rewards of the event, of which this is the first.
struct RotatingEventRewardClaimedEvent {
    std::string RewardID;
};

/// One of the event's quests has been completed and can be claimed.
struct RotatingEventQuestCompletedEvent {};

struct NewRotatingEventAvailableEvent {};

} // namespace game
