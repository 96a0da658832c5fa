#include "game/park/analytics/MarketAnalytics.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

bool IsSet(const std::string& flag) {
    return Preferences::GetInt(flag) == 1;
}

/// Whether a flag is about a step in a rotating event. In those of the park's progress, only an event has a hyphen.
bool IsOfRotatingEvent(const std::string& flag) {
    using Self = MarketAnalytics;
    const List<std::string> progress{Self::PROGRESS_START_INDEX, Self::PROGRESS_REACH_INDEX,
                                     Self::PROGRESS_COMPLETE_INDEX};
    const auto startsFlag = [&](const std::string& start) { return flag.starts_with(start); };
    return flag.starts_with("ANALYTICS/PLAYER_") || (flag.find('-') != std::string::npos && progress.Any(startsFlag));
}

/// Sets a flag, and answers whether it was clear.
bool Raise(const std::string& flag) {
    if (IsSet(flag)) {
        return false;
    }
    Preferences::SetInt(flag, 1);
    return true;
}

} // namespace

DESCRIBE(MarketAnalytics) {
    INJECT(_messageBus, _analyticsProvider, _marketSystem, _serverTime, _rotatingEvents, _noAdsSale, _noAdsItems);
}

void MarketAnalytics::SubscribeToEvents() {
    using Self = MarketAnalytics;
    UnSubscribeToEvents();
    _messageBus->SubscribeAll(this, &Self::OnShopBuild, &Self::OnShopProductChanged, &Self::OnProductUpgraded,
                              &Self::OnHireEmployee, &Self::OnQueueExpanded, &Self::OnParkingMarketingUpgraded,
                              &Self::OnParkingSecurityBought, &Self::OnParkingCamerasBought,
                              &Self::OnCheckoutSecurityHired, &Self::OnChangeIsland, &Self::OnVideoPlaybackStarted,
                              &Self::OnRotatingEventShown, &Self::OnRotatingEventEntered,
                              &Self::OnRotatingEventRewardClaimed);
    _messageBus->Subscribe<SaveModelLoadEvent>({this, &Self::OnSaveModelLoaded});
    _isSubscribedToEvents = true;
}

void MarketAnalytics::UnSubscribeToEvents() {
    _messageBus->UnSubscribeAll(this);
    _isSubscribedToEvents = false;
}

std::string MarketAnalytics::GetIslandContext() const {
    const bool isInEvent =
        _rotatingEvents->hasEvent() &&
        _rotatingEvents->eventController()->model->staticModel->islandID == _marketSystem->Model()->currentIslandId;
    return isInEvent ? GetEventIdForAnalytics() : _marketSystem->CurrentEvolutionModel()->id;
}

bool MarketAnalytics::GetAdsContext() const {
    return _noAdsSale->SkipAds() || _noAdsItems->IsAnyNoAdsItemActive();
}

int MarketAnalytics::Evolution() const {
    return _marketSystem->CurrentIslandModel()->evolution;
}

void MarketAnalytics::OnShopBuild(const ShopBuildEvent& event) {
    const std::string& id = event.Generator->Model()->TemplateId();
    const std::string context = GetIslandContext();
    if (!IsSet(PROGRESS_START_INDEX + context + id)) {
        Send(id, {"Progress", "Start", context});
    }
    RecordShopBuilt(id);
    RecordShopBuilt(fmt::format("MARKET_{}/{}", Evolution(), id));
}

void MarketAnalytics::OnShopProductChanged(const ShopProductChangedEvent& event) {
    SendLevelProgress(*event.generator);
}

void MarketAnalytics::OnProductUpgraded(const ProductUpgradedEvent& event) {
    SendLevelProgress(*event.Generator->Model());
}

void MarketAnalytics::OnHireEmployee(const HireEmployeeEvent& event) {
    if (!event.Generator) {
        return;
    }
    const GeneratorModelBase& generator = *event.Generator->Model();
    if (generator.TotalEmployees() == generator.MaxEmployees()) {
        SendGeneratorCompleted(generator, "CAPACITY", "CABIN");
    }
}

void MarketAnalytics::OnQueueExpanded(const QueueExpandedEvent& event) {
    const GeneratorModelBase& generator = *event.Generator->Model();
    if (generator.queueLevel == generator.MaxQueueLevel()) {
        SendGeneratorCompleted(generator, "QUEUE", "QUEUE");
    }
}

void MarketAnalytics::OnParkingMarketingUpgraded(const ParkingMarketingUpgradedEvent& event) {
    const auto parking = event.Generator.As<GeneratorModelCommon>();
    if (parking && parking->Level() == parking->ParkingMaxLevel()) {
        SendParkingCompleted(parking->TemplateId());
    }
}

void MarketAnalytics::OnParkingSecurityBought(const ParkingSecurityBought& event) {
    SendParkingCompleted("Security");
}

void MarketAnalytics::OnParkingCamerasBought(const ParkingCamerasBought& event) {
    SendParkingCompleted("Cameras");
}

void MarketAnalytics::OnCheckoutSecurityHired(const CheckoutSecurityHiredEvent& event) {
    const std::string& id = event.Generator->TemplateId();
    const std::string context = GetIslandContext();
    SendOnce(PROGRESS_START_INDEX + context + id, id, {"Progress", "Start", context});
}

void MarketAnalytics::OnSaveModelLoaded() {
    const std::string context = GetIslandContext();
    SendOnce(PROGRESS_START_INDEX + context + "PARK", "park", {"Progress", "Start", context});
}

void MarketAnalytics::OnChangeIsland(const ChangeIslandEvent& event) {
    // The only island whose first visit is reported on its own.
    if (event.id == GlobalConstants::ISLAND_WATER) {
        SendOnce(PROGRESS_START_INDEX + event.id + "PARK", "park", {"Progress", "Start", event.id + "_0"});
    }
}

void MarketAnalytics::OnVideoPlaybackStarted(const VideoPlaybackStartedEvent& event) {
    for (const int videos : {WATCHED_VIDEOS_MILESTONE_1, WATCHED_VIDEOS_MILESTONE_2, WATCHED_VIDEOS_MILESTONE_3}) {
        if (videos > event.videoCountTotal) {
            return;
        }
        const MilestoneEvent milestone("VIDEO", {"Videos", "Watched", "Milestones"}, static_cast<float>(videos));
        if (Raise("ONE_TIME_ANALYTICS/MILESTONES/" + milestone.name)) {
            _analyticsProvider->SendEvent(milestone);
        }
    }
}

void MarketAnalytics::OnRotatingEventShown(const RotatingEventShown& event) {
    if (IsFirstTimeInEvent(EVENT_SHOW)) {
        ForgetPastEvents();
        Send(_marketSystem->CurrentEvolutionModel()->id, {"Event", "See", GetEventIdForAnalytics()});
    }
}

void MarketAnalytics::OnRotatingEventEntered(const RotatingEventFirstTimeEnterEvent& event) {
    const char* step = IsFirstTimeInEvent(EVENT_ENTER) ? "FirstEnter" : "Enter";
    Send(_marketSystem->CurrentEvolutionModel()->id, {"Event", step, GetEventIdForAnalytics()});
}

void MarketAnalytics::OnRotatingEventRewardClaimed(const RotatingEventRewardClaimedEvent& event) {
    if (IsFirstTimeInEvent(REACH_PRIZE_SUFFIX + event.RewardID)) {
        Send(event.RewardID, {"Event", "Prize", GetEventIdForAnalytics()});
    }
}

void MarketAnalytics::RecordShopBuilt(const std::string& shopKey) const {
    Raise("ANALYTICS/SHOPS/IS_BUILT/" + shopKey);
    Preferences::SetInt("ANALYTICS/SHOPS/TIME_BUILT/" + shopKey, _serverTime->GetServerTimestamp());
}

void MarketAnalytics::SendLevelProgress(const GeneratorModelBase& generator) {
    if (generator.StaticModel()->bonus_at_level.Contains(generator.Level())) {
        const std::string& id = generator.TemplateId();
        const std::string context = GetIslandContext();
        const std::string level = std::to_string(generator.Level());
        SendOnce(PROGRESS_REACH_INDEX + context + id + level, level, {"Progress", "Reach", context, id});
    }
    if (generator.Level() == generator.MaxLevel()) {
        SendGeneratorCompleted(generator, "LEVEL", "");
    }
}

void MarketAnalytics::SendGeneratorCompleted(const GeneratorModelBase& generator, const char* name,
                                             const char* flagEnding) {
    const std::string& id = generator.TemplateId();
    const std::string context = GetIslandContext();
    SendOnce(PROGRESS_COMPLETE_INDEX + context + id + flagEnding, name, {"Progress", "Complete", context, id});
}

void MarketAnalytics::SendParkingCompleted(const std::string& name) {
    const std::string context = GetIslandContext();
    SendOnce(PROGRESS_COMPLETE_INDEX + context + name, name, {"Progress", "Complete", context});
}

void MarketAnalytics::Send(const std::string& name, const Categories& categories) {
    _analyticsProvider->SendEvent(DesignEvent(name, {}, categories));
}

void MarketAnalytics::SendOnce(const std::string& flag, const std::string& name, const Categories& categories) {
    if (Raise(flag)) {
        Send(name, categories);
    }
}

void MarketAnalytics::ForgetPastEvents() const {
    if (_rotatingEvents->hasEvent()) {
        const std::string& running = _rotatingEvents->eventController()->model->data->id;
        Preferences::DeleteKeys([&](const std::string& flag) {
            return IsOfRotatingEvent(flag) && flag.find(running) == std::string::npos;
        });
    }
}

std::string MarketAnalytics::GetEventIdForAnalytics() const {
    if (!_rotatingEvents->hasEvent()) {
        return {};
    }
    const RotatingEventDynamicModel& event = *_rotatingEvents->eventController()->model->data;
    return event.templateID + "-" + event.id;
}

bool MarketAnalytics::IsFirstTimeInEvent(const std::string& step) const {
    const std::string flag = ANALYTICS_PREFS + step;
    return Raise(_rotatingEvents->hasEvent() ? flag + "/" + _rotatingEvents->eventController()->model->data->id : flag);
}

} // namespace game
