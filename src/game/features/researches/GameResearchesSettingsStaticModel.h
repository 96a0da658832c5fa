#pragma once

#include "game/Game.h"

namespace game {

/// The goals that unlock the researches.
class GameResearchesSettingsStaticModel : public virtual Object {
public:
    static void Describe(Type<GameResearchesSettingsStaticModel>& type);

    std::string id;
    Array<std::string> goal_parameters;
    Array<float> goal_values;
};

} // namespace game
