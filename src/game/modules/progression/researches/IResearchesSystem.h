#pragma once

#include "game/Game.h"

namespace game::modules {

/// The permanent researches.
class IResearchesSystem : public virtual Object {
public:
    virtual float GetResearchBonus(const std::string& id) const = 0;
};

} // namespace game::modules
