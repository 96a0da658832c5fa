#pragma once

#include "game/park/generators/model/GeneratorModelBase.h"

namespace game {

class IGeneratorBonusesService;

/// A ride that a store pack unlocks. It earns nothing and grants bonuses instead.
class GeneratorModelPremium : public GeneratorModelBase {
public:
    GeneratorModelPremium(const Ref<GeneratorStaticModelPremium>& staticModel, const Ref<IslandModel>& island);

    const Ref<GeneratorStaticModelPremium>& StaticModel() const { return _record; }

    bool ShouldAttractsCustomers() const override { return false; }
    int FindIndexForLevel(int level) const override;
    double GetCurrentProduction(const Multipliers& = defaultProductionMultipliersConfig) const override { return 0; }
    std::string CurrentLevelTemplate() const override;
    int CurrentIndexTemplate() const override;

    const Ref<IGeneratorBonusesService>& BonusesService() const { return _bonusesService; }

    /// Its bonuses start at once.
    void SetBonusesService(const Ref<IGeneratorBonusesService>& service);

    bool CanBeBuilt() const { return UserMeetRequirements(); }
    bool UserMeetRequirements() const;

    /// One line for each requirement that has a text.
    std::string GetRequirementsDescription() const;
    bool IsPurchased() const { return IsGeneratorPremiumPurchased(); }
    bool IsGeneratorPremiumPurchased() const;

private:
    const Ref<GeneratorStaticModelPremium> _record;
    Ref<IGeneratorBonusesService> _bonusesService;
};

} // namespace game
