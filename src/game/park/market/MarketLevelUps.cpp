// Building generators and buying their levels.

#include "game/base/frameworks/achievements/IAchievementSystem.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/offers/review/IReviewSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/IPremiumCurrencyController.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/BuildAnimationController.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/generators/views/GeneratorVisualModel.h"
#include "game/park/market/MarketMilestones.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/GemSpendingService.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

/// Followed by a zone: the flag that the analytics set when it is first built.
constexpr const char* WasBuiltFlagPrefix = "ANALYTICS/SHOPS/IS_BUILT/";
// The ride whose build cost CanBuildBakery compares with the money, despite that method's name.
constexpr const char* SecondRideZone = "FERRIS_WHEEL";

} // namespace

bool MarketSystem::TryToLevelUpGenerator(const std::string& zone, bool shouldUpdateVisuals, bool setPrice,
                                         double priceToSet, int levelsAmount, bool refreshPathfinding) {
    const Ref<GeneratorModelBase> generator = FindModel(zone);
    const Ref<GeneratorControllerBase> controller = FindController(zone);
    // CanPerformLevelUp also rejects a missing generator, so this test has to pass before the
    // generator is dereferenced below. An amount under 1 is refused here because the level limits
    // alone would let it through.
    if (!controller || levelsAmount < 1 || !CanPerformLevelUp(generator, levelsAmount, zone)) {
        return false;
    }
    const double price = GetPriceToLevelUpGenerator(setPrice, priceToSet, generator, generator->Level());
    if (generator->IsLockedByEvolution() || price > GetCurrentMoneyToCheck(generator)) {
        return false;
    }

    // A snapshot taken before anything changes. The steps after the purchase need the old level to
    // notice a new product, and need to know whether the ride had been built before, while the
    // generator itself already holds the new level.
    const LevelUp purchase{
        .zone = zone,
        .generator = generator,
        .controller = controller,
        .previousLevel = generator->Level(),
        .levelsAmount = levelsAmount,
        .price = price,
        .wasBuiltBefore = platform::Preferences::GetBool(WasBuiltFlagPrefix + zone),
        .shouldUpdateVisuals = shouldUpdateVisuals,
        .refreshPathfinding = refreshPathfinding,
    };
    // The level and the payment come first, since the statistics, visuals and messages in the next
    // call describe the finished purchase.
    PurchaseLevelUpGenerator(purchase);
    OnPurchaseLevelUpGenerator(purchase);
    return true;
}

bool MarketSystem::CanPerformLevelUp(const Ref<GeneratorModelBase>& generatorModel, int levelsAmount,
                                     const std::string& zone) const {
    // The level limits come first, and they reject a null generator, which the lines below would
    // dereference.
    if (!CanPerformLevelUpWithoutConstructionCheck(generatorModel, levelsAmount)) {
        return false;
    }
    // An empty zone falls back to the generator's own id. If that is empty too, the construction
    // checks are skipped, as they have nothing to look up.
    const std::string& id = zone.empty() ? generatorModel->id : zone;
    return id.empty() ||
           (_constructionTimeSystem->IsFirstBuildConstructionResearched(id) &&
            _constructionTimeSystem->IsConstructionMilestoneLevelUpUnlocked(id, generatorModel->Level(), levelsAmount));
}

bool MarketSystem::CanPerformLevelUpWithoutConstructionCheck(const Ref<GeneratorModelBase>& generatorModel,
                                                             int levelsAmount) const {
    if (!generatorModel) {
        return false;
    }
    // The lower of the two caps counts. With a maximum of 100, a manager cap of 50 and the level
    // at 48, two more levels pass and three do not.
    return levelsAmount <=
           std::min(generatorModel->MaxLevel(), generatorModel->LevelLockedByManager()) - generatorModel->Level();
}

double MarketSystem::GetPriceToLevelUpGenerator(bool setPrice, double priceToSet,
                                                const Ref<GeneratorModelBase>& generatorModel, int currentLevel) const {
    // A set price wins even when it is 0, which is how levels already paid for in gems cost no
    // money.
    if (setPrice) {
        return priceToSet;
    }
    // A parking is priced by its next employee, because PurchaseLevelUpGenerator adds one along
    // with the level.
    return generatorModel->IsParking() ? generatorModel->GetCostNextEmployee()
                                       : generatorModel->GetLevelUpPriceForLevel(currentLevel);
}

double MarketSystem::GetCurrentMoneyToCheck(const Ref<GeneratorModelBase>& generatorModel) const {
    return GetMoney(GetPayingIslandId(*generatorModel));
}

std::string MarketSystem::GetPayingIslandId(const GeneratorModelBase& generator) const {
    // The build cost type serves as the id of the island whose money pays for a first build. Once
    // the generator is built, or when no type is given, the current island pays.
    return generator.IsBuilt() || generator.BuildCostType().empty() ? _model->currentIslandId
                                                                    : generator.BuildCostType();
}

// The purchase, and all that it sets off.

void MarketSystem::PurchaseLevelUpGenerator(const LevelUp& purchase) {
    GeneratorModelBase& generator = *purchase.generator;
    IslandModel& island = *CurrentIslandModel();
    // Worked out before the level changes, because the answer depends on IsBuilt(). Taken later, a
    // first build could be charged to the current island instead of the one whose money was
    // checked.
    const std::string payingIslandId = GetPayingIslandId(generator);

    generator.SetLevel(purchase.NewLevel());
    if (generator.IsParking()) {
        // For a parking the queue level moves together with the level, and each purchase also
        // brings an employee.
        generator.queueLevel = purchase.NewLevel();
        BuyEmployeeToGenerator(purchase.zone);
    }
    // The arena only rises here. HasShopBeenBuilded compares against it, so a cheaper ride bought
    // later cannot undo its answer.
    island.currentArena = std::max(island.currentArena, generator.Arena());
    // The result needs no test, as TryToLevelUpGenerator has already compared this price with the
    // money of the same island.
    _currenciesSystem->Subtract(CurrencyIds::Money, purchase.price,
                                {generator.id, purchase.IsBuild() ? "BUILD" : "LEVEL"}, payingIslandId);
}

void MarketSystem::OnPurchaseLevelUpGenerator(const LevelUp& purchase) {
    SendLevelUpGeneratorStatistics(purchase);
    if (purchase.IsBuild() && purchase.generator->IsAttractionRide()) {
        // Not before the statistics: the save must have the ride among those that visitors go on.
        _saveSystem->Save(false);
    }
    // Called on every level bought, but the helper unlocks an achievement only once, so in effect
    // the first purchase in a zone counts.
    SendAchievementIfNotUnlocked(purchase.zone);
    ShowLevelUp(purchase);
    SendMessageBusEventsOnLevelUpGenerator(purchase);
    SendLevelUpMilestones(purchase);
}

void MarketSystem::SendLevelUpGeneratorStatistics(const LevelUp& purchase) {
    const GeneratorModelBase& generator = *purchase.generator;
    // Counted for every kind of generator; the return below limits the rest to attraction rides.
    _progressGoalsExtraData->AddEventGeneratorLevel(generator.id, purchase.levelsAmount);
    if (!generator.IsAttractionRide()) {
        return;
    }

    const std::string& zone = purchase.zone;
    // Reach-level statistics are set to the level, while the other two add the amount bought.
    // Going from 5 to 8 stores 8 in the first pair and adds 3 to each of the latter.
    SetStatistic(QuestConstants::GetReachLevelStatistic(zone), purchase.NewLevel());
    SetStatistic(QuestConstants::GetReachLevelInParkStatistic(zone, CurrentEvolutionModel()->id), purchase.NewLevel());
    AddToStatistic(QuestConstants::LEVEL_UP_ANY_SHOP, purchase.levelsAmount);
    AddToStatistic(QuestConstants::GetAccumulatedLevelStatistic(zone), purchase.levelsAmount);
    CountCabins(*purchase.controller);

    // The previous level has to come from the purchase, since the generator already stands at the
    // new one.
    if (generator.HasChangedProduct(purchase.previousLevel, purchase.NewLevel())) {
        const double product = generator.FindIndexForLevel(purchase.NewLevel());
        _biGameEvents->EnqueueUniqueObjectiveEvent("generator_new_product", {product}, {generator.TemplateId()});
    }
    if (purchase.IsBuild()) {
        SendRideBuiltStatistics(purchase);
    }
}

void MarketSystem::SendRideBuiltStatistics(const LevelUp& purchase) {
    ++CurrentIslandModel()->shopsBuilded;
    _messageBus->Notify(ShopBuildEvent{purchase.controller});
    AddToStatistic(QuestConstants::GetBuildStatistic(purchase.zone), 1);
    AddToStatistic(QuestConstants::GetBuildInParkStatistic(purchase.zone, CurrentEvolutionModel()->id), 1);
    // Follows the build statistics, because islands open on conditions stated as statistics, and
    // this build may be the one that meets them.
    HandleEventsForIslandCreation();
    _biGameEvents->EnqueueGoalDurationEvent();
    // Only event islands announce the ride as reached; the rest of the bookkeeping is the same
    // everywhere.
    if (IsCurrentIslandEventIsland()) {
        _messageBus->Notify(RotatingEventAttractionReachedEvent{purchase.zone});
    }
    _biGameEvents->EnqueueGoalEvent();
}

void MarketSystem::SendAchievementIfNotUnlocked(const std::string& id) {
    // The check keeps repeated calls from unlocking again, so callers can pass the same id on
    // every purchase or evolution.
    if (!_achievementSystem->IsUnlocked(id)) {
        _achievementSystem->Unlock(id);
    }
}

void MarketSystem::ShowLevelUp(const LevelUp& purchase) {
    // Called even when the visuals are not to be updated: the flag is passed on, and only the
    // steps below are skipped.
    const bool haveLooksChanged = purchase.controller->BuildOrLevelUp(purchase.shouldUpdateVisuals);
    if (!haveLooksChanged || !purchase.shouldUpdateVisuals) {
        return;
    }
    const Ref<GeneratorVisualModel> looks = purchase.controller->View()->VisualModel();
    // Paths are refreshed by default. Only a visual model that exists and has the setting off
    // prevents it.
    if (!looks || looks->updatePathfindingOnLevelUp) {
        RequestPathfinding(purchase.refreshPathfinding);
    }
    // The animation is for a ride's first build ever. One built again after an evolution has its
    // flag from before and is shown without it.
    if (purchase.IsBuild() && purchase.generator->IsAttractionRide() && !purchase.wasBuiltBefore) {
        _buildAnimationController->Play(purchase.zone, purchase.generator->NameKey(),
                                        {this, &MarketSystem::OnBuildAnimationFinished});
    }
}

void MarketSystem::OnBuildAnimationFinished() {
    // The review request is dropped, not postponed, if a tutorial, menu or popup is up when the
    // animation ends.
    if (!_tutorialSystem->IsAnyTutorialRunning() && !_uiSystem->HasMenuVisible() && !_uiSystem->HasPopupVisible()) {
        _reviewSystem->RequestReview();
    }
}

void MarketSystem::SendMessageBusEventsOnLevelUpGenerator(const LevelUp& purchase) {
    const Ref<GeneratorModelBase>& generator = purchase.generator;
    // Levels of the entrance stand for hired staff, so they are announced as hiring and not as a
    // product upgrade.
    if (generator->IsEntrance()) {
        _messageBus->Notify(HireEmployeeEvent{purchase.controller});
        _messageBus->Notify(CheckoutSecurityHiredEvent{generator});
    } else {
        _messageBus->Notify(ProductUpgradedEvent{purchase.controller, purchase.NewLevel()});
    }
    // The last possible level is announced too, even if the product stays the same, so that
    // listeners learn that no further level can be bought.
    if (generator->HasChangedProduct(purchase.previousLevel, purchase.NewLevel()) || !generator->CanLevelUp()) {
        _messageBus->Notify(ShopProductChangedEvent{generator, generator->FindIndexForLevel(purchase.NewLevel())});
    }
}

void MarketSystem::SendLevelUpMilestones(const LevelUp& purchase) {
    MarketMilestones::OnGeneratorLevelReached(purchase.zone, purchase.NewLevel());

    // The very first stage is never bought, so its roller coaster is what marks it as achieved.
    const IslandModel& island = *CurrentIslandModel();
    if (purchase.zone == MarketMilestones::RollerCoasterZone && CurrentParkIndex() == 0 &&
        island.evolution == island.staticModel->evolution_start_index) {
        // Index 0 is the first park of the chain. Later stages are reported by OnEvolutionBought
        // when they are purchased.
        MarketMilestones::SendLevelAchieved(0, island.evolution);
    }
}

// Levels for gems.

void MarketSystem::TryToLevelUpGeneratorWithGemsToNextTier(const std::string& zone, bool shouldUpdateVisuals,
                                                           bool refreshPathfinding, const Action<>& onSuccess,
                                                           const Action<>& onFail) {
    const Ref<GeneratorModelBase> generator = FindModel(zone);
    // Each refusal ahead of the spending ends in onFail, so no gems are asked for when the levels
    // cannot be bought.
    if (!generator || !FindController(zone) || generator->IsLockedByEvolution()) {
        onFail();
        return;
    }
    const int level = generator->Level();
    const int milestone = generator->GetBlockingConstructionMilestoneLevel(level, generator->LevelForNextTier());
    // Stops one level short of a milestone that blocks the way. At level 20 with the next tier at
    // 30 and a milestone at 25, the target is 24, so four levels are bought. A negative milestone
    // means none, and the tier alone decides.
    const int target =
        std::min(generator->LevelForNextTier(), milestone >= 0 ? milestone - 1 : std::numeric_limits<int>::max());
    const int levelsAmount = target - level;
    // Standing right below a milestone leaves nothing to buy: at 24 with the milestone at 25 the
    // amount is 0 and the call fails.
    if (levelsAmount <= 0 || !CanPerformLevelUp(generator, levelsAmount, zone)) {
        onFail();
        return;
    }

    // Captures by value, because it is run by the gem spending as a callback and must not rely on
    // this method's locals. The set price of 0 keeps money out of it, as the gems are the payment.
    const auto buy = [=, this] {
        const bool isBought =
            TryToLevelUpGenerator(zone, shouldUpdateVisuals, /*setPrice=*/true, 0, levelsAmount, refreshPathfinding);
        (isBought ? onSuccess : onFail)();
    };
    const Action<> buyLevels{this, buy};
    // The gem price covers the whole stretch from the present level to the target, matching the
    // amount that the callback buys.
    _gemSpending->Spend(_conversorsService->GetGemsToLevelUpGenerator(zone, level, target), {zone}, buyLevels, onFail);
}

// What is built, and what can be.

bool MarketSystem::CanBuildNewCommonGenerator() const {
    return CurrentIslandModel()->shops.Any([this](const Ref<GeneratorModelBase>& shop) {
        // One shop that passes all the tests is enough. Those under construction are left out,
        // since they are not built yet but have already been started.
        return !shop->IsBuilt() && !shop->IsConstructionInProgress() && !shop->IsGeneratorPremium() &&
               IsGeneratorUnlocked(shop->id) && shop->BuildCost() <= GetMoney();
    });
}

bool MarketSystem::CanBuildBakery() const {
    const Ref<GeneratorModelBase> ride = FindModel(SecondRideZone);
    return ride && GetMoney() >= ride->BuildCost();
}

bool MarketSystem::IsGeneratorUnlocked(const std::string& shopId) const {
    const Ref<GeneratorModelBase> shop = FindModel(shopId);
    return shop && !shop->IsLockedByEvolution();
}

bool MarketSystem::IsShopBuilt(const std::string& shopId) const {
    const Ref<GeneratorModelBase> shop = FindModel(shopId);
    return shop && shop->IsBuilt();
}

bool MarketSystem::HasShopBeenBuilded(const std::string& shopId) const {
    const Ref<GeneratorModelBase> shop = FindModel(shopId);
    // Judged by the arena and not by the ride itself: a ride counts if its arena is no higher than
    // the highest one reached. CreateNewIsland carries that arena over, so it can hold for a ride
    // unbuilt on this island.
    return shop && shop->Arena() <= CurrentIslandModel()->currentArena;
}

bool MarketSystem::HasGeneratorEverBeenBuilt(const Ref<GeneratorModelBase>& generatorModel) const {
    // The statistic is raised at each ride built and does not depend on the present level, so it
    // still answers for a ride that is not built now.
    return generatorModel->IsBuilt() || GetStatistic(QuestConstants::GetBuildStatistic(generatorModel->id)) > 0;
}

List<Ref<GeneratorModelBase>> MarketSystem::GetShopsBuilt() const {
    return CurrentIslandModel()->shops.Where([](const auto& shop) { return shop->IsBuilt(); });
}

int MarketSystem::MaxShops() const {
    // The number depends on the current evolution, so it should be asked for again after the
    // island evolves.
    return _staticModelProvider->GetMaxAttractionRidesCount(CurrentIslandModel()->evolution);
}

} // namespace game
