#pragma once

#include "game/Game.h"

namespace game {

enum class eGameResearchType { UNKNOWN, MULTIPLIER, PERCENTSUM };
ENUM_NAMES(eGameResearchType, UNKNOWN, MULTIPLIER, PERCENTSUM);

/// A research, with the cost and the bonus of each level.
class GameResearchStaticModel : public virtual Object {
public:
    static void Describe(Type<GameResearchStaticModel>& type);

    eGameResearchType ResearchType() const;

    std::string id;
    Array<int> cost;
    Array<float> bonus_per_level;
    std::string icon;
    std::string research_requirement;
    std::string research_type;
};

} // namespace game
