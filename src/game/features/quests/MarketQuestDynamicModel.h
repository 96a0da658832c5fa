#pragma once

#include "game/base/data/quests/QuestDynamicModel.h"

namespace game {

/// The player's record of a quest, with the server timer that limits it, if one does.
class MarketQuestDynamicModel : public QuestDynamicModel {
public:
    static void Describe(Type<MarketQuestDynamicModel>& type);

    float GetProgress(int index) const { return progress.HasIndex(index) ? progress[index] : 0; }
    std::string GetVisualProgress(int index) const {
        return visual_progress.HasIndex(index) ? visual_progress[index] : "";
    }

    std::string timerId;
};

} // namespace game
