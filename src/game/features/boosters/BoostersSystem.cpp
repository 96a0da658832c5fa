/*
 * Puts four booster systems behind one class keyed by booster type, and ties their offers to
 * videos, free uses, the inventory and analytics. An offer taken by video or by free use goes
 * through `ClaimBoosterReward`, which starts the boost and counts it; that count in turn decides
 * how many free uses remain. Boosters from the inventory take another path and leave the count
 * alone. `Find` leads from a type to its system, and the `Rewards` table from a type to the way
 * it's counted.
 */
#include "game/features/boosters/BoostersSystem.h"

#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/BusBoosterSystem.h"
#include "game/features/boosters/GeneratorBoosterBaseSystem.h"
#include "game/features/boosters/X2BoosterSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/InventoryService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

/// How a booster that has been taken is counted.
struct Reward {
    BoosterType type;
    // Its value is also the number of uses so far, so it decides when the free ones run out.
    const char* statistic;
    const char* analyticsContext;
    eVideoType videoType;
};

/// In the order in which the boosters start and tick.
constexpr Reward Rewards[] = {
    {BoosterType::Visitors, QuestConstants::FERRY_VIDEOS_WATCHED, "EXTRA_CUSTOMERS", eVideoType::VISITORS},
    {BoosterType::Attractions, QuestConstants::EXPRESS_RIDE_VIDEOS_WATCHED, "FAST_RIDES", eVideoType::RIDE_SPEED},
    {BoosterType::Entrances, QuestConstants::INSTANT_ENTRANCE_VIDEOS_WATCHED, "FAST_ENTRANCES", eVideoType::ENTRANCE},
    {BoosterType::X2, QuestConstants::X2_BOOSTER_VIDEOS_WATCHED, "X2_BOOSTER", eVideoType::MONEY_X2},
};

// Searches the table by its `type` member. `None` has no row and gives null.
const Reward* FindReward(BoosterType type) {
    const Reward* reward = std::ranges::find(Rewards, type, &Reward::type);
    return reward == std::end(Rewards) ? nullptr : reward;
}

} // namespace

DESCRIBE(BoostersSystem) {
    INJECT(_busBoosterSystem, _shopsBoosterSystem, _checkoutsBoosterSystem, _x2BoosterSystem, _marketSystem,
           _gameStaticModel, _staticModelProvider, _tutorialSystem, _videoService, _noAdsSaleController,
           _inventoryService, _saveSystem, _marketAnalytics, _analyticsProvider, _progressGoalsExtraData);
}

void BoostersSystem::Init() {
    for (const Reward& reward : Rewards) {
        // Needs no null check, since each type in the table has a case in `Find`.
        Find(reward.type)->Initialize();
    }
}

void BoostersSystem::Tick(float deltaTime) {
    for (const Reward& reward : Rewards) {
        Find(reward.type)->Tick(deltaTime);
    }
}

void BoostersSystem::Dispose() {
    _busBoosterSystem->Dispose();
}

bool BoostersSystem::CanMakeBoosterAvailable(BoosterType type) const {
    const Ref<IBooster> booster = Find(type);
    return booster && _tutorialSystem->IsCompleted(ETutorial::FinishBasic) && _videoService->IsVideoAvailable() &&
           booster->CanBecomeAvailable();
}

// Doesn't check the conditions itself; a caller that wants them kept asks
// `CanMakeBoosterAvailable` first.
void BoostersSystem::MakeBoosterAvailable(BoosterType type) {
    if (const Ref<IBooster> booster = Find(type)) {
        booster->MakeAvailable();
    }
}

void BoostersSystem::HoldBooster(BoosterType type) {
    // False for an unknown type as well, so the lookup below can't give null.
    if (IsBoosterAvailable(type)) {
        Find(type)->AwaitAnswer();
    }
}

bool BoostersSystem::IsBoosterAvailable(BoosterType type) const {
    const Ref<IBooster> booster = Find(type);
    // An offer already made holds without a video if ads are skipped, whereas
    // `CanMakeBoosterAvailable` asks for a video in either case.
    return booster && booster->IsBoosterAvailable() &&
           (_videoService->IsVideoAvailable() || _noAdsSaleController->SkipAds());
}

void BoostersSystem::WatchVideoForBooster(BoosterType type) {
    if (!Find(type)) {
        return;
    }
    // Comes before the video takes over, so that a game which ends during it can go back to this
    // point.
    _saveSystem->LocalSave();
    if (HasFreeBooster(type)) {
        ClaimBoosterReward(type);
        return;
    }
    // The outcome of the video decides: a rewarded view claims the booster, and any other
    // dismisses the offer.
    const auto onVideoShown = [this, type](bool isRewarded) {
        if (isRewarded) {
            ClaimBoosterReward(type);
        } else {
            DismissBooster(type);
        }
    };
    _videoService->ShowVideo(EnumName(type), {this, onVideoShown});
}

// Starts the boost first and then reports it. It checks neither that the offer is still open nor
// that a video or free use stands behind the claim, so that is up to the caller.
void BoostersSystem::ClaimBoosterReward(BoosterType type) {
    const Reward* reward = FindReward(type);
    if (!reward) {
        return;
    }
    Find(type)->Boost();

    const eAdType adType = _marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD;
    // `BoostersWatched` reads this count, and free uses raise it too. With 3 free uses the count
    // goes from 0 to 3 without a video, and the fourth use asks for one.
    _marketSystem->AddToStatistic(reward->statistic, 1, /*ignoreEvent=*/true);
    _analyticsProvider->SendEvent(ShowAdEvent(reward->analyticsContext, adType));
    _progressGoalsExtraData->AddVideoRewardId(reward->videoType, 1);
}

void BoostersSystem::DismissBooster(BoosterType type) {
    if (const Ref<IBooster> booster = Find(type)) {
        booster->Dismiss();
    }
}

Ref<BoosterStaticModel> BoostersSystem::GetBoosterStaticModel(BoosterType type) const {
    const Ref<IBooster> booster = Find(type);
    return booster ? booster->BoosterStaticModel() : nullptr;
}

int BoostersSystem::GetBoosterPremiumPrice(BoosterType type) const {
    return type == BoosterType::Visitors ? _busBoosterSystem->NextBusPremiumPrice() : 0;
}

int BoostersSystem::CalculateRandomRewardAmount(BoosterType type) const {
    return type == BoosterType::Visitors ? _busBoosterSystem->NextBusOccupation() : 0;
}

// Visitors and X2 give 0 here, so `IsBoosterActive` is false for them whatever their systems are
// doing.
float BoostersSystem::GetRemainingTime(BoosterType type) const {
    if (type == BoosterType::Attractions) {
        return _shopsBoosterSystem->BoosterRemainingTime();
    }
    return type == BoosterType::Entrances ? _checkoutsBoosterSystem->BoosterRemainingTime() : 0;
}

// Stays the same as uses go by; `FreeBoostersLeft` subtracts them and can fall below zero. With 2
// free and 5 used it gives -3, which `HasFreeBooster` takes as none.
int BoostersSystem::FreeBoosterTotal(BoosterType type) const {
    const Ref<BoosterStaticModel> record = GetBoosterStaticModel(type);
    return record ? record->initial_free_amount : 0;
}

int BoostersSystem::BoostersWatched(BoosterType type) const {
    const Reward* reward = FindReward(type);
    return reward ? ToInt(_marketSystem->GetStatistic(reward->statistic)) : 0;
}

int BoostersSystem::GetConsumableBoosterAmount(const std::string& boosterId) const {
    return _inventoryService->GetItemsAmountById(boosterId);
}

// An id that isn't a known item ends the call without a use and without `onSuccess`.
void BoostersSystem::ConsumeBooster(const std::string& boosterId, const Action<>& onSuccess) {
    if (!_gameStaticModel->GetItem(boosterId)) {
        return;
    }
    // Runs once the inventory reports the use, and applies the effect before telling the caller,
    // who can then rely on it.
    const auto onUsed = [this, boosterId, onSuccess] {
        ApplyBooster(boosterId);
        onSuccess();
    };
    _inventoryService->UseItem(boosterId, 1, {this, onUsed});
}

// Goes round `ClaimBoosterReward`, so a booster from the inventory neither uses up a free one nor
// counts as a watched video.
void BoostersSystem::ConsumeOfferedBooster(BoosterType type) {
    if (const Ref<BoosterStaticModel> record = GetBoosterStaticModel(type)) {
        // The record came from the same system that `Find` returns here, so the callback needs no
        // null check.
        _inventoryService->UseItem(record->id, 1, {this, [this, type] { Find(type)->Boost(); }});
    }
}

// A new type needs a case here and a row in `Rewards`: without the row `Init` and `Tick` pass it
// over, and with a row but no case they would call through null.
Ref<IBooster> BoostersSystem::Find(BoosterType type) const {
    switch (type) {
    case BoosterType::Visitors:
        return _busBoosterSystem;
    case BoosterType::Attractions:
        return _shopsBoosterSystem;
    case BoosterType::Entrances:
        return _checkoutsBoosterSystem;
    case BoosterType::X2:
        return _x2BoosterSystem;
    default:
        return nullptr;
    }
}

// Inventory items go by id, so the type comes from the static tables. A visitors booster sends its
// bus directly, without going through an offer.
void BoostersSystem::ApplyBooster(const std::string& boosterId) {
    const Ref<BoosterStaticModel> record = _staticModelProvider->GetBooster(boosterId);
    if (record && record->type == BoosterType::Visitors) {
        _busBoosterSystem->ForceBus(boosterId);
    }
}

REGISTER(BoostersInstaller);

// The bus and X2 systems, which are injected by interface, come with installers of their own; the
// other two are bound here as concrete classes.
void BoostersInstaller::InstallBindings(Container& container) {
    container.Bind<BoostersSystem>();
    container.Bind<CheckoutsBoosterSystem>();
    container.Bind<ShopsBoosterSystem>();
    container.Install<BusBoosterInstaller>();
    container.Install<X2BoosterInstaller>();
}

} // namespace game
