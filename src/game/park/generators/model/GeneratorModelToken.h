#pragma once

#include "game/park/generators/model/GeneratorModelCommon.h"

namespace game {

class IGeneratorBonusesService;
class ITokenEntitySystem;

/// A special ride in a token slot. It earns nothing and grants bonuses instead; a token entity holds its level.
class GeneratorModelToken : public GeneratorModelCommon {
public:
    static void Describe(Type<GeneratorModelToken>& type);

    GeneratorModelToken(const Ref<GeneratorStaticModelToken>& staticModel, const Ref<IslandModel>& island);

    const Ref<GeneratorStaticModelToken>& StaticModel() const { return _tokenRecord; }

    bool ShouldAttractsCustomers() const override { return false; }
    int Level() const override;
    void SetLevel(int level) override {}
    int MaxLevel() const override;
    int FindIndexForLevel(int level) const override { return level; }
    double GetCurrentProduction(const Multipliers& = defaultProductionMultipliersConfig) const override { return 0; }
    std::string CurrentLevelTemplate() const override;
    int CurrentIndexTemplate() const override;

    const Ref<IGeneratorBonusesService>& BonusesService() const { return _bonusesService; }
    void SetBonusesService(const Ref<IGeneratorBonusesService>& service) { _bonusesService = service; }

    /// Whether it sits in a slot. Its bonuses come and go with that.
    bool IsActive() const { return _isActive; }
    void SetActiveState(bool isActive);

private:
    const Ref<GeneratorStaticModelToken> _tokenRecord;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Ref<IGeneratorBonusesService> _bonusesService;
    bool _isActive = false;
};

} // namespace game
