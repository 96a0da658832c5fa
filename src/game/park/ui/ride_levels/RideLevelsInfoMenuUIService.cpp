/*
 * Supplies the tier list with its data. The service looks up the ride by id and wraps it in a menu
 * model, which makes one tier model for each tier index. The models hold the ride itself and copy
 * none of its values, so state, level and multiplier follow the ride whenever a card reads them.
 */
#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/ride_levels/RideLevelsInfoMenu.h"
#include "game/ui/UIServices.h"

namespace game {

class RideLevelWidgetUIModel : public IRideLevelWidgetUIModel {
public:
    static void Describe(Type<RideLevelWidgetUIModel>& type) { INJECT(_assetProvider); }

    RideLevelWidgetUIModel(const Ref<GeneratorModelBase>& ride, int tier) : _generatorModel(ride), _tierIndex(tier) {}

    eState State() const override {
        // The current tier counts as unlocked: with TierIndex() at 2, tiers 0 to 2 are unlocked
        // and 3 is locked.
        return _generatorModel->TierIndex() >= _tierIndex ? eState::UNLOCKED : eState::LOCKED;
    }
    int Level() const override { return _generatorModel->GetLevelRequiredForTier(_tierIndex); }
    float Multiplier() const override { return _generatorModel->GetMultiplierForTier(_tierIndex); }
    Ref<Sprite> Icon() const override {
        return _assetProvider->ProvideResourceByName(_generatorModel->GetIconNameForTier(_tierIndex));
    }

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<GeneratorModelBase> _generatorModel;
    int _tierIndex;
};

class RideLevelsInfoMenuUIModel : public IRideLevelsInfoMenuUIModel {
public:
    static void Describe(Type<RideLevelsInfoMenuUIModel>& type) { INJECT(_diContainer); }

    explicit RideLevelsInfoMenuUIModel(const Ref<GeneratorModelBase>& ride) : _generatorModel(ride) {}

    List<Ref<IRideLevelWidgetUIModel>> RideLevelModels() const override {
        List<Ref<IRideLevelWidgetUIModel>> tiers;
        for (int tier = 0; tier < _generatorModel->TiersCount(); ++tier) {
            // The container creates the model so that its injected _assetProvider is filled; the
            // constructor takes only the ride and the tier.
            tiers.Add(_diContainer->Create<RideLevelWidgetUIModel>(_generatorModel, tier));
        }
        return tiers;
    }

private:
    Inject<Container> _diContainer;
    Ref<GeneratorModelBase> _generatorModel;
};

class RideLevelsInfoMenuUIService : public IRideLevelsInfoMenuUIService {
public:
    static void Describe(Type<RideLevelsInfoMenuUIService>& type) { INJECT(_marketSystem, _diContainer); }

    Ref<IRideLevelsInfoMenuUIModel> GetMenuUIModel(const std::string& generatorId) override {
        // The id has to belong to a generator that the market system knows, since the model reads
        // its ride without a null check.
        return _diContainer->Create<RideLevelsInfoMenuUIModel>(_marketSystem->GetGeneratorModel(generatorId));
    }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<Container> _diContainer;
};

REGISTER(RideLevelWidgetUIModel);
REGISTER(RideLevelsInfoMenuUIModel);
REGISTER(RideLevelsInfoMenuUIService);
BIND_UI_SERVICE(IRideLevelsInfoMenuUIService, RideLevelsInfoMenuUIService);

} // namespace game
