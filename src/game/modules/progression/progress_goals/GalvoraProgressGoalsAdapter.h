#pragma once

#include "game/Game.h"

namespace game::modules {

/// Reports how far the player has come.
class GalvoraProgressGoalsAdapter : public virtual Object {
public:
    void SendEvolutionCompleted(int islandIndex, int evolutionIndex);
    void SetCurrentProgressGoal(int islandIndex, int evolutionIndex);
    void SendNoAdsConverted();
};

} // namespace game::modules
