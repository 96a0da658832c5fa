#pragma once

#include "game/Game.h"

namespace game {

/// The spins that claiming a number of quests within some seconds gives.
class QuestsExtraRewardsStaticModel : public virtual Object {
public:
    static void Describe(Type<QuestsExtraRewardsStaticModel>& type);

    std::string id;
    int duration = 0;
    Array<int> milestones;
    Array<std::string> gachas;
};

} // namespace game
