/*
 * Declares the service that holds a ride's bonus models and passes them on to the park's bonus
 * system, together with the factory that makes such a service for a given ride.
 */
#pragma once

#include "game/park/generators/bonuses/GeneratorBonusModel.h"
#include "game/park/generators/bonuses/IGeneratorBonusesService.h"

namespace game {

class IBonusesSystem;
class MarketSystem;

/// Owns the bonuses of one ride, and keeps the park's bonuses in step with them.
class GeneratorBonusesService : public IGeneratorBonusesService {
public:
    static void Describe(Type<GeneratorBonusesService>& type);

    explicit GeneratorBonusesService(IGeneratorBonusesProvider& provider);

    List<Ref<GeneratorBonusModel>> Bonuses() const override { return _bonuses.Values(); }
    Ref<GeneratorBonusModel> GetBonus(const std::string& key) const override { return _bonuses.GetOr(key); }
    void RefreshBonuses() override;
    void RemoveBonuses() override;

private:
    void Grant(const GeneratorBonusModel& bonus);
    void Withdraw(const GeneratorBonusModel& bonus);
    std::string FindOwner(const GeneratorBonusModel& bonus) const;

    Inject<IBonusesSystem> _bonusesSystem;
    Inject<MarketSystem> _marketSystem;

    // Filled in the constructor and not changed afterwards, so a bonus keeps the same model at
    // each level. The place in the key keeps bonuses with the same id in one row apart.
    Map<std::string, Ref<GeneratorBonusModel>> _bonuses;
};

class GeneratorBonusesServiceFactory : public IGeneratorBonusesServiceFactory {
public:
    static void Describe(Type<GeneratorBonusesServiceFactory>& type);

    Ref<IGeneratorBonusesService> Create(IGeneratorBonusesProvider& provider) override;

private:
    // Creating the service through the container lets its injected members be filled.
    Inject<Container> _container;
};

} // namespace game
