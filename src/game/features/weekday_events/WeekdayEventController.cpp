/*
 * Carries one run of a weekday event from start to finish and answers what the player may see and
 * claim. Tick compares the server's clock with the run's timestamps, sets the flags on the model,
 * calls the hook of the subclass and then tells the emitter. Static data gives the rewards and
 * their goals, dynamic data the times, purchases and claims, and the model holds the progress and
 * flags that are saved.
 */
#include "game/features/weekday_events/WeekdayEventController.h"

#include "game/base/server/CallBase.h"
#include "game/base/server/CallFactory.h"
#include "game/features/weekday_events/WeekdayEventCalls.h"
#include "game/features/weekday_events/WeekdayEventDynamicModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsEmitter.h"
#include "game/features/weekday_events/WeekdayEventsTimeProvider.h"

namespace game {

DESCRIBE(WeekdayEventPersistentModel) {
    FIELDS(id, startTime, hasStarted, hasFinished, progress);
}

DESCRIBE(WeekdayEventController) {
    INJECT(_timeProvider, _emitter, _callFactory);
}

WeekdayEventController::WeekdayEventController(Ref<IWeekdayEventModel> model) : _model(std::move(model)) {}

Ref<IWeekdayEventModel> WeekdayEventController::Model() const {
    return _model;
}

bool WeekdayEventController::HasPremiumPass() const {
    return HasPurchasedPremium(PremiumPassId);
}

bool WeekdayEventController::HasPurchasedPremium(const std::string& premiumId) const {
    return Run().InAppsPurchased().Contains(premiumId);
}

int WeekdayEventController::TimeLeft() const {
    // An end at 2000 seen at 2100 gives -100, which becomes 0.
    return std::max(Run().EndTimeStamp() - Now(), 0);
}

int WeekdayEventController::TimeToStart() const {
    return std::max(Run().StartTimeStamp() - Now(), 0);
}

// Both ends count: the run shows from its creation, ahead of its start, up to and including its
// last second.
bool WeekdayEventController::ShouldEventBeVisible() const {
    return Run().CreationTimeStamp() <= Now() && Now() <= Run().EndTimeStamp();
}

bool WeekdayEventController::IsActive() const {
    // The dynamic data can close a run before its end time, and the finished flag ends it on this
    // side.
    return !Run().Closed() && !_model->HasFinished();
}

// The progress is raised before the emitter speaks, so listeners read the new total.
void WeekdayEventController::AddProgress(double points, const std::optional<ManagerEventPointsData>& details) {
    _model->SetProgress(_model->Progress() + points);
    _emitter->OnProgressAdded(*this, points, details);
}

bool WeekdayEventController::HasClaimedAllRewards() const {
    // Compares counts and not ids. Every reward in the static list counts, premium ones too, and
    // an event without rewards counts as fully claimed.
    return Run().RewardsClaimed().Count() >= _model->StaticModel()->Rewards().Count();
}

bool WeekdayEventController::HasAnyRewardClaimed() const {
    return !Run().RewardsClaimed().IsEmpty();
}

bool WeekdayEventController::IsRewardClaimed(const std::string& rewardId) const {
    return _model->IsRewardClaimed(rewardId);
}

bool WeekdayEventController::CanClaimReward(const std::string& rewardId, double progressOffset) const {
    const Ref<IWeekdayEventRewardStaticModel> reward = FindReward(rewardId);
    if (!reward || IsRewardClaimed(rewardId) || (reward->IsPremium() && !HasPremiumPass())) {
        return false;
    }
    // With a progress of 50 and an offset of 10, a goal of 40 is reached and one of 45 is not.
    return _model->Progress() - progressOffset >= reward->Goal();
}

void WeekdayEventController::ClaimRewards(const List<std::string>& rewardIds, const WeekdayClaimAction& onAnswer) {
    // All or nothing: one reward that is unknown, claimed, locked or out of reach stops the whole
    // claim. It also ensures that the lookups below find every reward.
    if (!rewardIds.All([this](const std::string& id) { return CanClaimReward(id); })) {
        return;
    }
    const auto rewards = rewardIds.Select([this](const std::string& id) { return FindReward(id); });
    const auto onClaimed = [this, rewards, onAnswer](CallBase& reply) {
        // The caller hears the prizes before the emitter announces the claim; a refusal keeps the
        // same order.
        onAnswer(reply.As<CallClaimWeekdayEventReward>().prizes);
        _emitter->OnRewardsClaimedSuccess(*this, rewards);
    };
    const auto onRefused = [this, rewards, onAnswer] {
        onAnswer(std::nullopt);
        _emitter->OnRewardsClaimedError(*this, rewards);
    };
    const auto call = _callFactory->Create<CallClaimWeekdayEventReward>();
    call->SetRewards(Run().ScheduleId(), rewardIds);
    call->Call({this, onClaimed}, {this, onRefused});
}

void WeekdayEventController::ClaimReward(const std::string& rewardId, const WeekdayClaimAction& onAnswer) {
    ClaimRewards({rewardId}, onAnswer);
}

// Makes at most one step per call. A run first seen after its end still starts on one tick and
// finishes on the next, so both hooks and both events happen in order.
void WeekdayEventController::Tick() {
    if (!_model->HasStarted()) {
        if (Now() >= Run().StartTimeStamp()) {
            _model->SetHasStarted(true);
            StartEventInternal();
            // Comes after the hook, so listeners find what the subclass has set up, such as a
            // minigame.
            _emitter->OnWeekdayEventStarted(*this);
        }
    } else if (!_model->HasFinished() && Run().EndTimeStamp() < Now()) {
        // Set before the hook, so IsActive is already false while the subclass finishes.
        _model->SetHasFinished(true);
        FinishEventInternal();
        _emitter->OnWeekdayEventFinished(*this);
    }
}

Ref<WeekdayEventPersistentModel> WeekdayEventController::GeneratePersistentData() const {
    // The subclass chooses the type of the record, and the common fields are then written into it.
    const Ref<WeekdayEventPersistentModel> record = GeneratePersistentDataInternal();
    record->id = _model->Id();
    record->startTime = Run().CreationTimeStamp();
    record->hasStarted = _model->HasStarted();
    record->hasFinished = _model->HasFinished();
    record->progress = _model->Progress();
    return record;
}

void WeekdayEventController::LoadPersistentData(const Ref<WeekdayEventPersistentModel>& record) {
    // The creation time tells runs of the same event apart: a record from 1000 does not fit a run
    // created at 2000, which keeps its own flags and progress.
    const bool isSameEvent = record->startTime == Run().CreationTimeStamp();
    if (isSameEvent) {
        _model->SetHasStarted(record->hasStarted);
        _model->SetHasFinished(record->hasFinished);
        _model->SetProgress(record->progress);
    }
    // Called for a foreign record too, so that a subclass can still set up its part. It must
    // follow the restoring above, since the subclass may ask whether the run is active.
    LoadPersistentDataInternal(record, isSameEvent);
}

Ref<WeekdayEventPersistentModel> WeekdayEventController::GeneratePersistentDataInternal() const {
    return New<WeekdayEventPersistentModel>();
}

// Fetched from the model at each use and not kept, so the answers follow the model's current
// dynamic data. The model must have some, as the result is dereferenced unchecked.
IWeekdayEventDynamicModel& WeekdayEventController::Run() const {
    return *_model->DynamicModel();
}

int WeekdayEventController::Now() const {
    return _timeProvider->CurrentTime();
}

Ref<IWeekdayEventRewardStaticModel> WeekdayEventController::FindReward(const std::string& rewardId) const {
    return _model->StaticModel()->FindReward(rewardId);
}

} // namespace game
