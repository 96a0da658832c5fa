/*
 * Supplies the upper block of a ride's sheet with its contents, in a form that depends on the kind
 * of ride. CreateRideLevelInfo looks at the type of the controller and creates the model for a
 * token, a premium or a standard ride, and that model's State then selects the widget's layout. A
 * shared base answers from the generator's model and the generators UI service, and each kind
 * overrides what differs for it. Nothing is cached here: values are read and submodels are
 * requested from the container at every call, so a caller that needs one submodel twice should
 * keep it.
 */
#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/LegendaryRideProgressBarWidget.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/generators/bonuses/IGeneratorBonusesService.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/ride/IRideLevelInfoWidgetUIModel.h"
#include "game/park/ui/ride/PremiumRideBonusWidget.h"
#include "game/park/ui/ride/RideEvolutionBuildWidget.h"
#include "game/park/ui/ride/RidePremiumLevelUpWidget.h"
#include "game/park/ui/ride/RideProgressBarWidget.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

/// What all kinds of ride share.
class RideLevelInfoWidgetUIModel : public IRideLevelInfoWidgetUIModel {
public:
    static void Describe(Type<RideLevelInfoWidgetUIModel>& type) { INJECT(_diContainer, _generatorsUIService); }

    explicit RideLevelInfoWidgetUIModel(const Ref<GeneratorModelBase>& ride) : _generatorModel(ride) {}

    std::string RideId() const override { return _generatorModel->id; }
    int Level() const override { return _generatorModel->Level(); }
    // Looked up by the ride's id. The premium and legendary kinds override this, as their icons
    // come from other sources.
    Ref<Sprite> LevelIcon() const override { return _generatorsUIService->GetGeneratorLevelIcon(RideId()); }
    std::string LevelName() const override { return _generatorsUIService->GetGeneratorLevelName(RideId()); }
    std::string LevelDesc() const override { return _generatorsUIService->GetGeneratorLevelDesc(RideId()); }
    // The limit is the generator's own answer to whether it can level up, and no level numbers are
    // compared here.
    bool IsMaxLevelReached() const override { return !_generatorModel->CanLevelUp(); }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override {
        return _diContainer->Create<RideProgressBarUIModel>(_generatorModel);
    }
    IGeneratorsUIService::Stats StatsModels() const override { return _generatorsUIService->GetStats(RideId()); }
    Ref<IRidePremiumLevelUpWidgetUIModel> PremiumLevelUpModel() const override {
        return _diContainer->Create<RidePremiumLevelUpWidgetUIModel>(_generatorModel);
    }
    std::string GeneratorManagerId() const override { return _generatorModel->manager; }

protected:
    Inject<Container> _diContainer;
    // Shared with the rest of the game and not a snapshot, so the level read here follows each
    // upgrade.
    Ref<GeneratorModelBase> _generatorModel;

private:
    Inject<IGeneratorsUIService> _generatorsUIService;
};

/// A ride that is levelled with money.
class StandardRideLevelInfoWidgetUIModel : public RideLevelInfoWidgetUIModel,
                                           public IStandardRideLevelInfoWidgetUIModel {
public:
    using RideLevelInfoWidgetUIModel::RideLevelInfoWidgetUIModel;

    eState State() const override { return eState::STANDARD_RIDE; }

    // The first match wins. Construction under way hides everything else, then comes a ride that
    // can evolve, then one that can gain a tier. A ride that could both evolve and gain a tier
    // therefore gets CONSTRUCTION_LOCKED, and DEFAULT is left for a ride with none of the three.
    eStandardRideLayoutState LayoutState() const override {
        // Kept in a local because both checks need it and EvolutionBuildModel goes to the
        // container at each call.
        const Ref<IRideEvolutionBuildWidgetUIModel> evolution = EvolutionBuildModel();
        if (evolution->State() == IRideEvolutionBuildWidgetUIModel::eState::CONSTRUCTION_IN_PROGRESS) {
            return eStandardRideLayoutState::CONSTRUCTION_IN_PROGRESS;
        }
        if (evolution->CanEvolve()) {
            return eStandardRideLayoutState::CONSTRUCTION_LOCKED;
        }
        return PremiumLevelUpModel()->CanLevelUpTier() ? eStandardRideLayoutState::LEVEL_TIER
                                                       : eStandardRideLayoutState::DEFAULT;
    }

    Ref<IRideEvolutionBuildWidgetUIModel> EvolutionBuildModel() const override {
        return _diContainer->Create<RideEvolutionBuildWidgetUIModel>(_generatorModel);
    }
};

/// The ride from the store pack, which has bonuses in place of upgrades.
class PremiumRideLevelInfoWidgetUIModel : public RideLevelInfoWidgetUIModel, public IPremiumRideLevelInfoWidgetUIModel {
public:
    // One fixed icon, whatever the level of the ride.
    static constexpr const char* ICON_NAME = "icon_viking_boat";

    static void Describe(Type<PremiumRideLevelInfoWidgetUIModel>& type) { INJECT(_assetProvider, _marketSystem); }

    using RideLevelInfoWidgetUIModel::RideLevelInfoWidgetUIModel;

    eState State() const override { return eState::PREMIUM_RIDE; }
    Ref<Sprite> LevelIcon() const override { return _assetProvider->ProvideResourceByName(ICON_NAME); }

    List<Ref<IPremiumRideBonusWidgetUIModel>> BonusModels() const override {
        // The bonuses belong to the premium controller's own model, while _generatorModel is held
        // as the base type, so the controller is looked up by its fixed id.
        const auto ride =
            _marketSystem->FindController(GlobalConstants::GENERATOR_PREMIUM_ID).As<GeneratorControllerPremium>();
        // Without a premium controller under that id there are no bonuses to list, and the caller
        // gets an empty list.
        if (!ride) {
            return {};
        }
        return ride->Model()->BonusesService()->Bonuses().Select(
            [&](const auto& bonus) -> Ref<IPremiumRideBonusWidgetUIModel> {
                return _diContainer->Create<PremiumRideBonusWidgetUIModel>(bonus);
            });
    }

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketSystem> _marketSystem;
};

/// A ride in a slot, which is levelled with its tokens.
class LegendaryRideLevelInfoWidgetUIModel : public RideLevelInfoWidgetUIModel,
                                            public ILegendaryRideLevelInfoWidgetUIModel {
public:
    static void Describe(Type<LegendaryRideLevelInfoWidgetUIModel>& type) {
        INJECT(_questRotatingEventUIService, _tokenEntitySystem);
    }

    using RideLevelInfoWidgetUIModel::RideLevelInfoWidgetUIModel;

    eState State() const override { return eState::LEGENDARY_RIDE; }
    Ref<Sprite> LevelIcon() const override { return _questRotatingEventUIService->GetEventRideSmallSprite(RideId()); }
    std::string LevelName() const override { return NumberUtils::ToReadableLevel(Level()); }
    std::string LevelDesc() const override { return _questRotatingEventUIService->GetRideDesc(RideId()); }
    // Progress is counted in tokens here, so the bar is built from the token's controller and not
    // from the generator's model.
    Ref<IProgressBarLabelModel> ProgressBarModel() const override {
        return _diContainer->Create<LegendaryRideProgressBarWidgetModel>(TokenEntity());
    }

    // Takes the index from LevelIndex, which counts from zero, and not the level that LevelName
    // shows.
    List<Ref<ISpecialRideBonusUIModel>> LegendaryBonusModels() const override {
        return _questRotatingEventUIService->GetSpecialRideBonusUIModels(RideId(), LevelIndex());
    }

    List<Ref<ISpecialRideSkinUIModel>> LegendarySkinModels() const override {
        return _questRotatingEventUIService->GetSpecialRideSkinUIModels(RideId(), LevelIndex(),
                                                                        /*includeAll=*/true);
    }

private:
    // The result of the cast is used at once, so the static model must be that of a token ride.
    // CreateRideLevelInfo keeps to this by choosing this class for token controllers alone.
    Ref<ITokenEntityController> TokenEntity() const {
        return _tokenEntitySystem->Get(_generatorModel->StaticModel().Cast<GeneratorStaticModelToken>()->tokenId);
    }

    // Turns the token's level, which counts from one, into an index that stays in range. With a
    // maximum of 5, level 1 gives 0 and level 5 gives 4, while level 0 is raised to 0 instead of
    // giving -1.
    int LevelIndex() const {
        const Ref<ITokenEntityModel> entity = TokenEntity()->Model();
        return Clamp(entity->Level() - 1, 0, entity->StaticModel()->MaxLevel() - 1);
    }

    Inject<IQuestRelatedRotatingEventUIService> _questRotatingEventUIService;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
};

// The three classes with a Describe of their own are registered. The standard kind injects nothing
// beyond what its base does.
REGISTER(RideLevelInfoWidgetUIModel);
REGISTER(PremiumRideLevelInfoWidgetUIModel);
REGISTER(LegendaryRideLevelInfoWidgetUIModel);

// The single place that decides a ride's kind. It tests the controller's type and not its id, and
// the ride must not be null, since its model is read in every branch.
Ref<IRideLevelInfoWidgetUIModel> CreateRideLevelInfo(Container& container, const Ref<GeneratorControllerBase>& ride) {
    if (ride.As<GeneratorControllerToken>()) {
        return container.Create<LegendaryRideLevelInfoWidgetUIModel>(ride->Model());
    }
    if (ride.As<GeneratorControllerPremium>()) {
        return container.Create<PremiumRideLevelInfoWidgetUIModel>(ride->Model());
    }
    // Any controller that is neither a token nor a premium one counts as standard, so a new kind
    // needs its own test above this line.
    return container.Create<StandardRideLevelInfoWidgetUIModel>(ride->Model());
}

} // namespace game
