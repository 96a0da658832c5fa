#pragma once

#include "game/data/quests/QuestDynamicModel.h"

namespace game::quests {

/// The player's record of a quest, with the server timer that limits it, if one does.
class MarketQuestDynamicModel : public QuestDynamicModel {
public:
    static void Describe(Type<MarketQuestDynamicModel>& type);

    std::string timerId;
};

} // namespace game::quests
