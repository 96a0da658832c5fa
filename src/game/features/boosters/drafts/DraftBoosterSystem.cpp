/*
 * Keeps one timer for each pair of park and multiplier, and derives from them the income
 * multiplier and the times the player is shown. ConsumeBoosterItem has the inventory use an item,
 * and on success the booster's controller calls Lengthen, which extends the timer and notes its
 * new end in the group's times. Tick and SimulateOffline count the same timers down, so the latter
 * must follow the loading that fills them.
 */
#include "game/features/boosters/drafts/DraftBoosterSystem.h"

#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/FirstUse.h"
#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/InventoryService.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(DraftBoosterSystem) {
    INJECT(_container, _modelFactory, _staticModelProvider, _staticModel, _inventoryService, _vipCampaignService,
           _marketSystem, _premiumResearchSystem, _rotatingEventsService, _saveSystem, _serverTime);
}

void DraftBoosterSystem::Initialize() {
    if (const auto seal = _staticModel->premiumResearches.GetOr("QUALITY_SEAL")) {
        // Without this row the factor keeps the value it had, at first 1, which leaves the income
        // unchanged.
        GOLDEN_GATES_MULTIPLIER = seal->bonus_per_level;
    }
    for (const Ref<DraftBoosterStaticModel>& booster : _staticModelProvider->GetDraftBoostersTemplateModels()) {
        // A later load finds the controllers already made and keeps them, along with their
        // recently acquired flags.
        if (!_controllers.Contains(booster->id)) {
            const DraftBoosterModel model = _modelFactory->Create(booster->id);
            _controllers.Add(booster->id, _container->Create<DraftBoosterController>(model));
        }
    }
}

void DraftBoosterSystem::SimulateOffline() {
    const int seconds = _saveSystem->SecondsSinceLoadedSave();
    const int savedAt = _serverTime->GetServerTimestamp() - seconds;
    for (const Ref<DraftBoosterGroupModel>& group : _groups) {
        if (group->IsActive()) { // Earlier saves have only the time left.
            // At server time 1000 after 300 seconds away, savedAt is 700, and a timer with 120
            // seconds left is given the end 820. This must precede CountDown, which would take
            // those 120 seconds to 0 and lose the end.
            group->times.RunUntil(savedAt + CeilToInt(group->remainingTime), savedAt);
        }
    }
    CountDown(seconds);
}

void DraftBoosterSystem::CountDown(double seconds) {
    for (const Ref<DraftBoosterGroupModel>& group : _groups) {
        group->CountDown(seconds);
    }
}

void DraftBoosterSystem::Dispose() {
    _controllers.Clear();
    _groups.Clear();
}

std::string DraftBoosterSystem::GetCurrentPark() const {
    // Both must hold: while an event runs, a player on another island still uses the default
    // park's timers.
    const bool isAtEvent = _rotatingEventsService->isEventActive() && _marketSystem->IsCurrentIslandEventIsland();
    return isAtEvent ? DraftBoosterGroupModel::EventPark : DraftBoosterGroupModel::DefaultPark;
}

/// Every fare asks for this, so the park is only looked up when a timer runs.
template <class Condition>
float DraftBoosterSystem::SumMultipliers(Condition runs) const {
    float total = 0;
    for (const Ref<DraftBoosterGroupModel>& group : _groups) {
        total += runs(*group) && group->park == GetCurrentPark() ? group->multiplier : 0;
    }
    // Timers of 2 and 3 add up to 5, not 6. With none running the result is 1, so that callers can
    // multiply by it.
    return total == 0 ? 1 : total;
}

float DraftBoosterSystem::GetTotalBoosterMultiplier() const {
    return SumMultipliers([](const DraftBoosterGroupModel& group) { return group.IsActive(); });
}

float DraftBoosterSystem::GetBoosterMultiplierAt(int time) const {
    return SumMultipliers([&](const DraftBoosterGroupModel& group) { return group.times.IsRunningAt(time); });
}

List<Ref<DraftBoosterGroupModel>> DraftBoosterSystem::GetActiveBoosterGroupModels() const {
    auto active =
        _groups.Where([this](const auto& group) { return group->IsActive() && group->park == GetCurrentPark(); });
    // Equal times are ordered by the smaller multiplier. GetMinimalBoosterRemainingTime relies on
    // the first being the one that ends soonest.
    active.SortBy([](const auto& group) { return std::pair(group->remainingTime, group->multiplier); });
    return active;
}

double DraftBoosterSystem::SecondsLeftOf(const DraftBoosterGroupModel& group) const {
    const bool endsWithEvent = group.park == DraftBoosterGroupModel::EventPark && _rotatingEventsService->hasEvent();
    const double limit = endsWithEvent ? _rotatingEventsService->eventController()->timeToFinish() : INFINITY;
    // With 600 seconds on the timer and 200 left of the event, the result is 200. An event already
    // past its end gives 0, and the infinite limit leaves the timer's own time.
    return std::clamp(limit, 0.0, group.remainingTime);
}

double DraftBoosterSystem::SecondsOf(const GalvoraItemStaticModel& item) const {
    // A temporary group that never joins the timers, made so that SecondsLeftOf applies the
    // event's limit to the item's time.
    DraftBoosterGroupModel booster;
    booster.park = GetCurrentPark();
    booster.remainingTime = item.timeAmount;
    return SecondsLeftOf(booster);
}

bool DraftBoosterSystem::IsRunningUntilEventEnds(const DraftBoosterController& booster) const {
    const Ref<DraftBoosterGroupModel> group = booster.GroupModel();
    return group && SecondsLeftOf(*group) < group->remainingTime;
}

float DraftBoosterSystem::GetTotalIncomeMultiplier() const {
    // Boosters add up among themselves, but everything below multiplies: timers of 2 and 3 with a
    // gates factor of 1.5 give 7.5.
    float total = GetTotalBoosterMultiplier();
    if (_marketSystem->HasCurrentIslandGates()) {
        total *= GOLDEN_GATES_MULTIPLIER;
    }
    if (_vipCampaignService->IsVipCampaignActive()) {
        total *= _vipCampaignService->GetVideoPowerUpMultiplier();
    }
    for (const eResearchType season : {eResearchType::BLACK_FRIDAY, eResearchType::SAINT_VALENTINE}) {
        if (_premiumResearchSystem->GetResearchActiveState(season)) {
            total *= static_cast<float>(_premiumResearchSystem->GetCurrentLevelResearchMultiplier(season));
        }
    }
    return total;
}

int DraftBoosterSystem::GetMinimalBoosterRemainingTime() const {
    const int powerUp = std::max(_vipCampaignService->GetVideoPowerUpTimeLeft(), 0);
    const List<Ref<DraftBoosterGroupModel>> active = GetActiveBoosterGroupModels();
    if (active.IsEmpty()) {
        return powerUp;
    }
    // All timers in this list share one park and so one event limit, which cannot change which of
    // them ends first. Rounding up shows 1 rather than 0 during the last part of a second.
    const int booster = CeilToInt(SecondsLeftOf(*active.First()));
    // A power-up of 0 is not running and must not win the minimum: 90 and 40 give 40, but 90 and 0
    // give 90.
    return powerUp > 0 ? std::min(booster, powerUp) : booster;
}

std::string DraftBoosterSystem::GetMinimalBoosterRemainingTimeFormatted() const {
    return ToCountdown(GetMinimalBoosterRemainingTime());
}

void DraftBoosterSystem::ConsumeBoosterItem(const std::string& boosterId, const Action<>& onConsumeSuccess) {
    const Ref<DraftBoosterController> booster = GetBoosterControllerById(boosterId);
    if (!booster || !booster->IsBoosterAvailable()) {
        return;
    }
    // Runs only once the item has been used up, so a failed use adds no time. The callback carries
    // the controller itself and need not look the id up again.
    const auto use = [booster, onConsumeSuccess] {
        booster->UseBooster();
        ReportFirstUse("USED_BOOSTERS_1");
        onConsumeSuccess();
    };
    _inventoryService->UseItem(boosterId, 1, {this, use});
}

void DraftBoosterSystem::ResetEventGroupModels() {
    // The groups go with their times, so GetBoosterMultiplierAt no longer counts the event's past
    // boosters either.
    _groups.RemoveAll([](const auto& group) { return group->park == DraftBoosterGroupModel::EventPark; });
}

void DraftBoosterSystem::ResetRecentlyAdquiredState() {
    for (const auto& [id, booster] : _controllers) {
        booster->SetBoosterRecentlyAdquired(false);
    }
}

Ref<DraftBoosterGroupModel> DraftBoosterSystem::FindGroup(const std::string& park, float multiplier) const {
    // Multipliers are compared exactly. If a booster's table value changes from 2 to 2.5, a saved
    // timer of 2 runs on by itself and new uses start another.
    return _groups.FindOrDefault(
        [&](const auto& group) { return group->park == park && group->multiplier == multiplier; });
}

void DraftBoosterSystem::Lengthen(float multiplier, int seconds) {
    DraftBoosterGroupModel& group = GroupOf(GetCurrentPark(), multiplier);
    group.remainingTime += seconds;
    const int now = _serverTime->GetServerTimestamp();
    // The end is worked out from the whole time left: at 1000, with 50 seconds remaining and 100
    // added, it becomes 1150.
    group.times.RunUntil(now + CeilToInt(group.remainingTime), now);
}

DraftBoosterGroupModel& DraftBoosterSystem::GroupOf(const std::string& park, float multiplier) {
    const Ref<DraftBoosterGroupModel> fresh = New<DraftBoosterGroupModel>();
    fresh->park = park;
    fresh->multiplier = multiplier;
    AddBoosterGroupModel(fresh);
    // The fresh group is dropped when the pair already exists, so the stored one is looked up
    // again. After the add there is always one to find.
    return *FindGroup(park, multiplier);
}

void DraftBoosterSystem::AddBoosterGroupModel(const Ref<DraftBoosterGroupModel>& group) {
    if (!FindGroup(group->park, group->multiplier)) {
        _groups.Add(group);
    }
}

void DraftBoosterSystem::DeserializeGroupModel(const DraftBoosterGroupModel& group) {
    DraftBoosterGroupModel& own = GroupOf(group.park, group.multiplier);
    // Overwrites rather than adds, so loading the same save twice does not double the time.
    own.remainingTime = group.remainingTime;
    own.times = group.times;
}

} // namespace game
