/*
 * Owns the controller of the current event and a list of ended events whose end is still to be
 * shown, and moves an event from the one to the other. Initialize builds the controller from the
 * server's record; Load must follow it, as it compares that event with the save and then restores
 * or retires. Tick notices the start and the finish, using flags kept on the controller. Finish
 * passes the ended event to the list by way of the save model, and OnUnclaimedEventDataProcessed
 * takes it out again together with its ranking.
 */
#include "game/features/rotating_events/RotatingEventsService.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/time/ITimeProvider.h"
#include "game/features/rotating_events/IRotatingEventsEventListener.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/features/rotating_events/RotatingEventsControllerFactory.h"
#include "game/features/rotating_events/RotatingEventsDynamicModelService.h"
#include "game/features/rotating_events/RotatingEventsEnableService.h"
#include "game/features/rotating_events/RotatingEventsStaticModelService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {
namespace {

constexpr const char* BundleOffer = "gal_vora_bundle_event";
constexpr const char* SingleOffers[] = {"gal_vora_slot_event", "gal_vora_quality_seal_event",
                                        "gal_vora_general_manager_event"};

} // namespace

DESCRIBE(RotatingEventsService) {
    INJECT(_staticModelService, _dynamicModelService, _enableService, _listener, _controllerFactory, _messageBus,
           _timeProvider, _fakeRankingSystem, _quests);
}

void RotatingEventsService::Initialize() {
    // Purchases belong to one event. They come back through Restore, and only if the save is of
    // the same event.
    _inAppsPurchased.Clear();
    if (const Ref<RotatingEventDynamicModel> record = _dynamicModelService->Find()) {
        CreateEvent(record);
    }
}

void RotatingEventsService::CreateEvent(const Ref<RotatingEventDynamicModel>& record) {
    _eventController = _controllerFactory->Create(record->templateID, record);
    // An event that is already over gets no new ranking.
    if (TestABUtils::CarnivalRevamp() && record->finishTimestamp > _timeProvider->Time()) {
        _fakeRankingSystem->CreateRankingController(record->id, static_cast<int>(record->finishTimestamp));
    }
}

void RotatingEventsService::Load(const Ref<RotatingEventSaveModel>& savedModel) {
    _enableService->Initialize();
    // A fresh model stands in for a missing save, so the steps below need no null checks.
    const Ref<RotatingEventSaveModel> saved = savedModel ? savedModel : New<RotatingEventSaveModel>();
    _unclaimedEvents.Clear();
    // Each entry is added through KeepUnclaimed, so the rules for duplicates and missing templates
    // hold for loaded data too.
    for (const Ref<RotatingEventsUnclaimedEventData>& ended : saved->unclaimedEvents) {
        KeepUnclaimed(ended);
    }

    // Compares the run, not the template: the same template named again under a new id is a new
    // event.
    const bool isSameEvent = hasEvent() && _eventController->model->data->id == saved->currentEventID;
    _newEventAnalyticReady = !isSameEvent && hasEvent() && _eventController->shouldShowCountdown();
    // Retire also gets the case where the ids match but the time has run out.
    if (isSameEvent && _eventController->timeToFinish() > 0) {
        Restore(*saved);
    } else {
        Retire(*saved);
    }

    // An event that has ended in the middle of a journey finishes in the next frame, like any other.
    if (std::exchange(_hasLoaded, true) && isSameEvent && saved->wasActive) {
        // The exchange returns the earlier value, so the first Load never gets here. On a later
        // one Tick finds the flag down and calls Finish if the time is up. KeepUnclaimed ignores
        // an EventID it already has, so Retire and Finish may both offer the event.
        _eventController->HasTriggeredEndEvent = false;
    }
    // Must come after the list has been rebuilt, because the rankings of the events in it are
    // spared.
    DeleteOldRankings();
}

void RotatingEventsService::Restore(const RotatingEventSaveModel& saved) {
    _shouldLoadEventIsland = true;
    _inAppsPurchased = saved.inAppsPurchased;
    // Sets the total and does not add to it, so loading again does not double the points.
    _eventController->Progress->SetProgress(saved.currentEventProgress);
}

void RotatingEventsService::Retire(const RotatingEventSaveModel& saved) {
    _shouldLoadEventIsland = false;
    // It is false when the event had not begun or its finish was already handled, and then the
    // listener is not told again.
    if (saved.wasActive) {
        _listener->OnRotatingEventLoadAsFinished();
        KeepUnclaimed(saved);
    }
}

void RotatingEventsService::KeepUnclaimed(const RotatingEventSaveModel& ended) {
    if (ended.hasTakenPart) {
        KeepUnclaimed(ended.ToUnclaimedEventData());
    }
}

void RotatingEventsService::KeepUnclaimed(const Ref<RotatingEventsUnclaimedEventData>& ended) {
    // Keeps each EventID unique in the list, which AddPaidProgress relies on when it updates the
    // first match.
    const bool isKept = _unclaimedEvents.Any([&](const auto& kept) { return kept->EventID == ended->EventID; });
    if (!isKept && !ended->EventStaticID.empty() && _staticModelService->Find(ended->EventStaticID)) {
        _unclaimedEvents.Add(ended);
    }
}

/// The events that the player has let pass would otherwise fill the save with their rivals.
void RotatingEventsService::DeleteOldRankings() {
    // A ranking outlives its event for as long as the event waits in the list, since
    // rankingController still serves it.
    const auto isOld = [this](IFakeRankingController& ranking) {
        const IFakeRankingModel& model = *ranking.Model();
        return model.FinishTimestamp() <= _timeProvider->Time() &&
               !_unclaimedEvents.Any([&](const auto& ended) { return ended->EventID == model.Id(); });
    };
    for (const Ref<IFakeRankingController>& ranking : _fakeRankingSystem->Find({this, isOld})) {
        _fakeRankingSystem->DeleteRanking(ranking->Model()->Id());
    }
}

Ref<RotatingEventSaveModel> RotatingEventsService::GetSaveModel() const {
    const Ref<RotatingEventSaveModel> save = New<RotatingEventSaveModel>();
    // Filled in before the early return, so events whose end is owed are saved even when there is
    // no current one.
    save->unclaimedEvents = _unclaimedEvents;
    if (!hasEvent() || !meetRequirements()) {
        return save;
    }

    const RotatingEventModel& event = *_eventController->model;
    save->currentEventID = event.data->id;
    save->currentEventStaticID = event.data->templateID;
    save->currentEventIslandID = event.staticModel->islandID;
    save->currentEventProgress = _eventController->Progress->RealCurrentProgress();
    save->currentEventUnclaimedPoints = _quests->UnclaimedPoints();
    // Quest points still to be collected count as reached: 80 points of progress and 30
    // uncollected ones list the rewards for goals up to 110.
    save->currentEventUnclaimedRewards =
        _eventController->Rewards->GetUnclaimedRewardIds(save->currentEventUnclaimedPoints);
    // When Finish calls this, Tick has already raised HasTriggeredEndEvent, so this is false
    // there. KeepUnclaimed goes by hasTakenPart instead.
    save->wasActive = _eventController->timeToStart() <= 0 && !_eventController->HasTriggeredEndEvent;
    save->hasTakenPart = HasTakenPart();
    save->inAppsPurchased = _inAppsPurchased;
    return save;
}

void RotatingEventsService::Tick(float deltaTime) {
    if (!hasEvent()) {
        return;
    }
    RotatingEventBaseController& event = *_eventController;
    // The order of the tests matters: with the exchange first, the flag would go up before the
    // event is active and the start would be lost. Once the start has been told, control falls
    // through to the test for the finish.
    if (event.isActive() && !std::exchange(event.HasTriggeredStartEvent, true)) {
        _listener->OnRotatingEventStarted(event);
    } else if (event.timeToFinish() <= 0 && !std::exchange(event.HasTriggeredEndEvent, true)) {
        Finish();
    }
}

bool RotatingEventsService::IsOver() const {
    return _eventController && _eventController->timeToFinish() <= 0;
}

bool RotatingEventsService::HasNextEvent() const {
    const Ref<RotatingEventDynamicModel> named = _dynamicModelService->Find();
    // The ids must differ, or the record of the event that has just ended would be taken up again.
    return named && IsOver() && named->id != _eventController->model->data->id;
}

void RotatingEventsService::TakeUpNextEvent() {
    Initialize();
    DeleteOldRankings();
    if (_eventController) {
        _eventController->HasTriggeredStartEvent = false; // It may have begun while the other's end was on view.
    }
}

void RotatingEventsService::Finish() {
    // Kept before the listener is told, so that it already finds the unclaimed event in place.
    KeepUnclaimed(*GetSaveModel());
    _listener->OnRotatingEventFinished(*_eventController);
}

bool RotatingEventsService::hasEvent() const {
    return _eventController && _enableService->IsEnabled();
}

bool RotatingEventsService::meetRequirements() const {
    return _eventController && _enableService->CheckRotationEventRequirements(_eventController);
}

bool RotatingEventsService::HasTakenPart() const {
    return hasEvent() && _enableService->HasTakenPart(*_eventController);
}

// Needs a current controller. If the event has ended and been kept meanwhile, its entry gets the
// same amount.
void RotatingEventsService::AddPaidProgress(double amount) {
    const RotatingEventBaseController& event = *_eventController;
    event.Progress->AddProgress(amount);
    const auto isOfEvent = [&](const auto& ended) { return ended->EventID == event.model->data->id; };
    if (const Ref<RotatingEventsUnclaimedEventData> ended = _unclaimedEvents.FindOrDefault(isOfEvent)) {
        ended->ProgressAchieved += amount;
        // GetUnclaimedRewardIds adds its argument to the current progress, so only the difference
        // is passed. With 150 achieved in the entry and 120 in the controller, that is 30.
        ended->UnclaimedRewards =
            event.Rewards->GetUnclaimedRewardIds(ended->ProgressAchieved - event.Progress->RealCurrentProgress());
    }
}

Ref<IFakeRankingController> RotatingEventsService::rankingController() const {
    return _fakeRankingSystem->FindRanking(RankedEventId());
}

std::string RotatingEventsService::RankedEventId() const {
    // An owed end goes before the current event. RankedEventStaticId keeps the same order, so both
    // speak of one event.
    if (HasAnyUnclaimedEvent()) {
        return UnclaimedEventData()->EventID;
    }
    return hasEvent() ? _eventController->model->data->id : "";
}

std::string RotatingEventsService::RankedEventStaticId() const {
    if (HasAnyUnclaimedEvent()) {
        return UnclaimedEventData()->EventStaticID;
    }
    return hasEvent() ? _eventController->model->staticModel->id : "";
}

Ref<RotatingEventsUnclaimedEventData> RotatingEventsService::UnclaimedEventData() const {
    return HasAnyUnclaimedEvent() ? _unclaimedEvents.First() : nullptr;
}

void RotatingEventsService::OnUnclaimedEventDataProcessed() {
    if (HasAnyUnclaimedEvent()) {
        // Takes the entry that UnclaimedEventData returns, so call it once, after that one has
        // been dealt with.
        _fakeRankingSystem->DeleteRanking(_unclaimedEvents.TakeAt(0)->EventID);
    }
}

bool RotatingEventsService::hasBoughAllInApps() const {
    // The bundle alone is enough. Without it every single offer is needed, so two of the three
    // give false.
    return IsInAppPurchased(BundleOffer) ||
           std::ranges::all_of(SingleOffers, [this](const char* offer) { return IsInAppPurchased(offer); });
}

void RotatingEventsService::CheckAnalytics() {
    // Lowers the flag as it reads it, so a second call sends nothing.
    if (std::exchange(_newEventAnalyticReady, false)) {
        _messageBus->Notify(NewRotatingEventAvailableEvent{});
    }
}

void RotatingEventsService::ReplaceRotatingEvent(const std::string& eventID, int eventDuration,
                                                 MarketGameDynamicModel& dynamicModel) {
    constexpr int SecondsToShow = 2;
    constexpr int SecondsToStart = 5;
    if (!_staticModelService->Find(eventID)) {
        return;
    }

    const int64_t now = _timeProvider->Time();
    const Ref<RotatingEventDynamicModel> record = New<RotatingEventDynamicModel>();
    // The time serves as the id, so a later replacement counts as a new event. At time 1000 with a
    // duration of 60, the event shows at 1002, starts at 1005 and finishes at 1060.
    record->id = std::to_string(now);
    record->templateID = eventID;
    record->showTimestamp = now + SecondsToShow;
    record->startTimestamp = now + SecondsToStart;
    record->finishTimestamp = now + eventDuration;
    dynamicModel.fakeRotatingEvent = record;
    CreateEvent(record);
}

void RotatingEventsService::HackDynamicModel(Ref<RotatingEventDynamicModel>& record) const {
    constexpr int SecondsSinceShown = 30;
    constexpr int SecondsSinceStarted = 20;
    constexpr int SecondsToFinish = 99'999'999;
    // The record is passed by reference, so a new one reaches the caller; an existing one is
    // overwritten in place.
    if (!record) {
        record = New<RotatingEventDynamicModel>();
    }

    const int64_t now = _timeProvider->Time();
    record->id = "EVENT_HACKEDDDDDD";
    record->templateID = "EVENT_1";
    record->showTimestamp = now - SecondsSinceShown;
    record->startTimestamp = now - SecondsSinceStarted;
    record->finishTimestamp = now + SecondsToFinish;
}

void RotatingEventsService::HackStaticModel(Ref<RotatingEventStaticModel>& record) const {
    if (!record) {
        record = New<RotatingEventStaticModel>();
        record->id = "EVENT_0";
    }
    // An existing record keeps its id and everything else but the island.
    record->islandID = "event";
}

} // namespace game
