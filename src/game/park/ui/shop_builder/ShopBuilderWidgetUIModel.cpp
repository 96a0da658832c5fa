/*
 * Works out what a ride's card shows from the market and the ride's model. Each getter looks the
 * ride up again and caches nothing, so the answers follow the market without any update call.
 * State() is the centre: the description, the price button and the interactivity are derived from
 * it. The construction getters choose between the first build and the milestone before the next
 * level.
 */
#include "game/park/ui/shop_builder/ShopBuilderWidgetUIModel.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/construction/UnderConstructionWidget.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {
namespace {

constexpr const char* HiddenTitleKey = "UNKNOWN_RIDE";
constexpr const char* HiddenIcon = "icon_locked_park";
constexpr int DurationUnits = 2;

struct Milestone {
    int researchCost = 0;
    int durationSeconds = 0;
};

bool AwaitsFirstBuild(const GeneratorModelBase& ride) {
    return !ride.IsBuilt() && ride.RequiresFirstBuildConstruction();
}

/// The construction that stands between a ride and its next level.
std::optional<Milestone> FindBlockingMilestone(const GeneratorModelBase& ride) {
    // The search covers one step only: a ride at level 5 asks about the way from 5 to 6.
    const int level = ride.GetBlockingConstructionMilestoneLevel(ride.Level(), ride.Level() + 1);
    Milestone milestone;
    // NoLevel is tested first, so it is never used to look up data. The lookup fills both fields
    // by reference, and when it fails they are discarded with the milestone.
    if (level == GeneratorModelBase::NoLevel ||
        !ride.TryGetConstructionMilestoneData(level, milestone.researchCost, milestone.durationSeconds)) {
        return std::nullopt;
    }
    return milestone;
}

} // namespace

DESCRIBE(ShopBuilderWidgetUIModel) {
    INJECT(_marketSystem, _assetProvider, _resourcesUIService, _container);
}

// The result can be null, so the getters that dereference it check it first.
Ref<GeneratorModelBase> ShopBuilderWidgetUIModel::Generator() const {
    return _marketSystem->GetGeneratorModel(_shopId);
}

IShopBuilderWidgetUIModel::eState ShopBuilderWidgetUIModel::State() const {
    const Ref<GeneratorModelBase> ride = Generator();
    // The order of the checks decides the state. A built ride stays BUILT even while a later
    // construction runs, and a missing ride counts as BLOCKED.
    if (ride && ride->IsBuilt()) {
        return eState::BUILT;
    }
    if (!ride || !_marketSystem->IsGeneratorUnlocked(_shopId)) {
        return eState::BLOCKED;
    }
    if (ride->IsConstructionInProgress()) {
        return eState::UNDERCONSTRUCTION;
    }
    // With the test off, an unlocked ride goes straight to TOPURCHASE, even if its model asks for
    // a first construction.
    if (!TestABUtils::ConstructionTime()) {
        return eState::TOPURCHASE;
    }
    return ride->RequiresFirstBuildConstruction() ? eState::NEEDCONSTRUCTION : eState::RESEARCHEDTOPURCHASE;
}

bool ShopBuilderWidgetUIModel::Hidden() const {
    const Ref<GeneratorModelBase> ride = Generator();
    // Unlocking ends the hiding, whatever ShouldBeHidden() says. A missing ride is not hidden,
    // which is why TitleKey() tests for it separately.
    return ride && ride->ShouldBeHidden() && !_marketSystem->IsGeneratorUnlocked(_shopId);
}

std::string ShopBuilderWidgetUIModel::MoneyType() const {
    const Ref<GeneratorModelBase> ride = Generator();
    return ride ? ride->BuildCostType() : "";
}

std::string ShopBuilderWidgetUIModel::TitleKey() const {
    const Ref<GeneratorModelBase> ride = Generator();
    return !ride || Hidden() ? HiddenTitleKey : ride->NameKey();
}

std::string ShopBuilderWidgetUIModel::DescriptionKey() const {
    const Ref<GeneratorModelBase> ride = Generator();
    if (!ride) {
        return {};
    }
    if (State() != eState::BLOCKED) {
        return ride->DescriptionKey();
    }
    // The ride exists and is BLOCKED here, so it is surely locked, and ShouldBeHidden() alone
    // gives the same answer as Hidden(). A name key "X" leads to "X_UNKNOWN_DESCRIPTION".
    if (ride->ShouldBeHidden()) {
        return ride->NameKey() + "_UNKNOWN_DESCRIPTION";
    }
    return ride->IsLockedByEvolution() ? ride->MissingPreviousEvolutionKey() : ride->MissingPreviousAttractionKey();
}

Ref<Sprite> ShopBuilderWidgetUIModel::Icon() const {
    const Ref<GeneratorModelBase> ride = Generator();
    if (!ride) {
        return nullptr;
    }
    // Only a hidden ride gets the placeholder picture. A missing one has already returned null,
    // although its title does fall back to the placeholder.
    return _assetProvider->ProvideResourceByName(Hidden() ? HiddenIcon : ride->IconName());
}

double ShopBuilderWidgetUIModel::BuildCost() const {
    const Ref<GeneratorModelBase> ride = Generator();
    return ride ? ride->BuildCost() : 0;
}

bool ShopBuilderWidgetUIModel::ShowPriceButton() const {
    const eState state = State();
    return state != eState::NEEDCONSTRUCTION && state != eState::UNDERCONSTRUCTION;
}

bool ShopBuilderWidgetUIModel::IsCanvasInteractable() const {
    const eState state = State();
    // BLOCKED is left out, yet its layout still takes clicks, because ShopBuilderBlockedState
    // overrides this answer with true.
    return state == eState::TOPURCHASE || state == eState::RESEARCHEDTOPURCHASE || state == eState::BUILT;
}

List<Ref<IResourceUIModel>> ShopBuilderWidgetUIModel::ConstructionStartCosts() const {
    List<Ref<IResourceUIModel>> costs;
    const Ref<GeneratorModelBase> ride = Generator();
    if (!ride) {
        return costs;
    }

    const auto add = [&](eResource resource, double amount) {
        costs.Add(_resourcesUIService->GetResourceUIModel(resource, amount));
    };
    // A first build can cost both money and discovery points, in that order, and a cost of zero
    // gets no entry: 500 money and 0 points give a list of one.
    if (AwaitsFirstBuild(*ride)) {
        if (const double price = ride->BuildCost(); price > 0) {
            add(eResource::MONEY, price);
        }
        if (const int researchCost = ride->staticModel->first_build_research_token_cost; researchCost > 0) {
            add(eResource::DISCOVERY_POINTS, researchCost);
        }
    } else if (const std::optional<Milestone> milestone = FindBlockingMilestone(*ride)) {
        // Unlike above, a milestone's cost is listed even at zero, and a negative one is raised to
        // zero. With no milestone in the way the list stays empty.
        add(eResource::DISCOVERY_POINTS, std::max(milestone->researchCost, 0));
    }
    return costs;
}

std::string ShopBuilderWidgetUIModel::ConstructionStartDurationText() const {
    const Ref<GeneratorModelBase> ride = Generator();
    if (!ride) {
        return {};
    }
    // The branch must match the one in ConstructionStartCosts(), so that price and duration
    // describe the same construction. With no milestone the default one supplies 0 seconds.
    const int seconds = AwaitsFirstBuild(*ride) ? ride->staticModel->first_build_construction_duration_seconds
                                                : FindBlockingMilestone(*ride).value_or(Milestone()).durationSeconds;
    return ToShortReadableTime(seconds, DurationUnits);
}

Ref<IUnderConstructionWidgetUIModel> ShopBuilderWidgetUIModel::UnderConstructionModel() const {
    return _container->Create<UnderConstructionWidgetUIModel>(Generator());
}

} // namespace game
