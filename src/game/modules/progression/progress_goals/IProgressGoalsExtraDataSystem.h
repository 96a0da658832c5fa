#pragma once

#include "game/Game.h"

namespace game::modules {

/// Collects the figures that go with a report of progress.
class IProgressGoalsExtraDataSystem : public virtual Object {
public:
    virtual void Tick(float deltaTime) = 0;
    virtual void AddEventGeneratorLevel(const std::string& generatorId, int levels) = 0;
    virtual void SetIsNoAdsCovertedToTrue() = 0;
    virtual void AddSpentPremium(const std::string& itemId, int amount) = 0;
};

} // namespace game::modules
