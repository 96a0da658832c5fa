/*
 * Turns the live state of the park into values that menus can show. Names, descriptions and icons
 * go from a building's id to its model, whose keys are then looked up in a localization sheet or
 * the asset provider. Stats and upgrades start from a controller instead, which is handed with the
 * container to a creator function, and a missing controller gives an empty list. Entrance lanes
 * are each wrapped in a small model that keeps a reference to the lane, so later reads follow its
 * current level and price.
 */
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/ui/generators/GeneratorStatUIModels.h"
#include "game/park/ui/generators/GeneratorUpgradeUIModels.h"
#include "game/park/ui/generators/LevelProgressBarModel.h"
#include "game/park/visitors/checkouts/CheckoutController.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

/// One lane of the entrance, built or not.
class EntryHireSlotUIModel : public IEntryHireSlotUIModel {
public:
    static void Describe(Type<EntryHireSlotUIModel>& type) { INJECT(_resourcesUIService); }

    // The lane is passed through `Container::Create`, while the resources service comes by
    // injection.
    explicit EntryHireSlotUIModel(const Ref<GeneratorModelCommon>& entryModel) : _entryModel(entryModel) {}

    std::string EntryId() const override { return _entryModel->id; }
    // The same `IsBuilt` test picks the state, the upgrade type and the name. It is made anew on
    // each call, so one object moves from the build offer to the level offer once its lane is
    // built.
    eState State() const override { return _entryModel->IsBuilt() ? eState::BUILT : eState::NOT_BUILT; }
    bool IsMaxLevel() const override { return !_entryModel->CanLevelUp(); }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override {
        return New<EntrySlotProgressBarUIModel>(_entryModel);
    }

    // `GeneratorUpgradeUtils` can read this name back, and its `IsLevelUpgrade` is true for
    // ENTRY_LEVEL but false for ENTRY_BUILD.
    std::string UpgradeType() const override {
        return EnumName(_entryModel->IsBuilt() ? eGeneratorUpgrade::ENTRY_LEVEL : eGeneratorUpgrade::ENTRY_BUILD);
    }

    std::string Name() const override {
        if (!_entryModel->IsBuilt()) {
            return Localization::Get("UI_BUILD_NEW_LANE");
        }
        return Format("{0} #{1}", Localization::Get("UI_ENTRANCE_LANE"), LaneNumber());
    }

    std::string QueueDurationFormatted() const override {
        return NumberUtils::ToReadableValue(_entryModel->CalculateEntranceDuration()) +
               Localization::Get("CM_SECONDS_SHORT", LanguageConstants::SHEET_COMMON);
    }

    Ref<IResourceUIModel> CostUpgrade() const override {
        return _resourcesUIService->GetResourceUIModel(eResource::MONEY, _entryModel->GetLevelUpPrice());
    }

private:
    /// The first number in its id.
    int LaneNumber() const {
        constexpr const char* Digits = "0123456789";
        const std::string& id = _entryModel->id;
        // A failed search gives `npos`, which `min` turns into the id's length, because `substr`
        // throws for a start beyond the end. An id without digits thus yields an empty text and
        // the number 0.
        const size_t first = std::min(id.find_first_of(Digits), id.size());
        // For an id like `lane_12_b`, `first` is 5 and the next non-digit is at 7, so two
        // characters are cut and the result is 12. When the digits run to the end, the count is
        // far too large and `substr` simply stops at the end.
        return TryParseNumber<int>(id.substr(first, id.find_first_not_of(Digits, first) - first)).value_or(0);
    }

    Inject<IResourcesUIService> _resourcesUIService;
    Ref<GeneratorModelCommon> _entryModel;
};

REGISTER(EntryHireSlotUIModel);

class GeneratorsUIService : public IGeneratorsUIService {
public:
    static void Describe(Type<GeneratorsUIService>& type);

    std::string GetGeneratorName(const std::string& generatorId) const override {
        return Localization::Get(Generator(generatorId).NameKey(), LanguageConstants::SHEET_SHOPS);
    }

    std::string GetGeneratorDesc(const std::string& generatorId) const override {
        return Localization::Get(Generator(generatorId).DescriptionKey(), LanguageConstants::SHEET_SHOPS);
    }

    Ref<Sprite> GetGeneratorLevelIcon(const std::string& generatorId) const override {
        return _assetProvider->ProvideResourceByName(Generator(generatorId).TierIconName());
    }

    std::string GetGeneratorLevelName(const std::string& generatorId) const override {
        return Localization::Get(Generator(generatorId).TierNameKey(), LanguageConstants::SHEET_PRODUCTS);
    }

    std::string GetGeneratorLevelDesc(const std::string& generatorId) const override {
        return Localization::Get(Generator(generatorId).TierDescriptionKey(), LanguageConstants::SHEET_PRODUCTS);
    }

    Stats GetStats(const std::string& generatorId) const override;
    Stats GetStats(const Ref<GeneratorControllerBase>& controller) const override;
    Upgrades GetUpgrades(const std::string& generatorId) const override;
    List<Ref<IEntryHireSlotUIModel>> GetEntryUpgrades() const override;
    int GetAssignableLegendaryRidesAmount() const override;

private:
    // The id must belong to a building that has a model, because the result is dereferenced at
    // once. The five getters above rest on this.
    const GeneratorModelBase& Generator(const std::string& id) const { return *_marketSystem->GetGeneratorModel(id); }

    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<CheckoutSystem> _checkoutSystem;
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<ITokenGeneratorSlotSystem> _slotsSystem;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
};

DESCRIBE(GeneratorsUIService) {
    INJECT(_diContainer, _marketSystem, _checkoutSystem, _assetProvider, _gameStaticModel, _slotsSystem,
           _tokenEntitySystem);
}

BIND_UI_SERVICE(IGeneratorsUIService, GeneratorsUIService);

IGeneratorsUIService::Stats GeneratorsUIService::GetStats(const std::string& generatorId) const {
    // The market is asked first. An id without a controller there is tried as a token ride in the
    // slot system, and if that finds none either, the other overload turns the null into an empty
    // list.
    if (const Ref<GeneratorControllerBase> controller = _marketSystem->FindController(generatorId)) {
        return GetStats(controller);
    }
    return GetStats(_slotsSystem->FindGeneratorControllerToken(generatorId));
}

IGeneratorsUIService::Stats GeneratorsUIService::GetStats(const Ref<GeneratorControllerBase>& controller) const {
    return controller ? CreateGeneratorStats(*_diContainer, controller) : Stats();
}

IGeneratorsUIService::Upgrades GeneratorsUIService::GetUpgrades(const std::string& generatorId) const {
    // The slot system is not asked here, so a ride that has its controller only there gets stats
    // but no upgrades.
    const Ref<GeneratorControllerBase> controller = _marketSystem->FindController(generatorId);
    return controller ? CreateGeneratorUpgrades(*_diContainer, controller) : Upgrades();
}

List<Ref<IEntryHireSlotUIModel>> GeneratorsUIService::GetEntryUpgrades() const {
    // The order of this list is the order of the result: non-premium lanes, then premium ones,
    // then the lane to build next.
    List<Ref<GeneratorModelCommon>> lanes = _checkoutSystem->GetCurrentNonPremiumBuiltCashiers();
    lanes.AddRange(_checkoutSystem->GetCurrentPremiumCashiers());
    // At most one lane is offered for building, and none is added when there is no next checkout.
    if (const Ref<CheckoutController> next = _checkoutSystem->GetNonPremiuNextCheckoutToBuild()) {
        lanes.Add(next->Model());
    }
    // The return type is spelled out so that the list holds references to the interface, as the
    // method's own return type needs.
    return lanes.Select([&](const Ref<GeneratorModelCommon>& lane) -> Ref<IEntryHireSlotUIModel> {
        return _diContainer->Create<EntryHireSlotUIModel>(lane);
    });
}

int GeneratorsUIService::GetAssignableLegendaryRidesAmount() const {
    return _gameStaticModel->generatorStaticModelsToken.Values().CountIf(
        [&](const Ref<GeneratorStaticModelToken>& ride) {
            const Ref<ITokenEntityController> entity = _tokenEntitySystem->Get(ride->tokenId);
            // A ride counts if its entity exists, has a level above 0 and is not active in a slot.
            // Of five rides, with one lacking an entity, one at level 0 and one in a slot, the
            // result is 2.
            return entity && entity->Model()->Level() > 0 &&
                   !_slotsSystem->IsGeneratorActive(entity->Model()->StaticModel()->Id());
        });
}

} // namespace game
