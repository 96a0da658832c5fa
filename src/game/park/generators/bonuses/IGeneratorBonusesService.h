#pragma once

#include "game/Game.h"

namespace game {

class GeneratorBonusModel;
class IGeneratorBonusesProvider;

/// Grants the bonuses of one premium or token ride.
class IGeneratorBonusesService : public virtual Object {
public:
    virtual List<Ref<GeneratorBonusModel>> Bonuses() const = 0;
    /// The key is the bonus's id and its place in its row, as in "SPEED_0".
    virtual Ref<GeneratorBonusModel> GetBonus(const std::string& key) const = 0;

    /// Grants those that are active at the ride's level, and withdraws the others.
    virtual void RefreshBonuses() = 0;
    virtual void RemoveBonuses() = 0;
};

/// Makes the service of a ride.
class IGeneratorBonusesServiceFactory : public virtual Object {
public:
    virtual Ref<IGeneratorBonusesService> Create(IGeneratorBonusesProvider& provider) = 0;
};

} // namespace game
