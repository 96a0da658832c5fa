#pragma once

#include "game/Game.h"

namespace game {

/// The reward for completing every collection.
class GameCollectionSettingsStaticModel : public virtual Object {
public:
    static void Describe(Type<GameCollectionSettingsStaticModel>& type);

    std::string id;
    std::string final_reward;
};

} // namespace game
