#pragma once

#include "game/Game.h"

namespace game::quests {

/// The quests on the park's board.
class MarketQuestSystem : public virtual Object {
public:
    void Tick(float deltaTime);
    void RefreshActiveQuestsProgress();
};

} // namespace game::quests
