/*
 * Takes one event quest through its states: waiting, active, and then claimed or back to waiting.
 * Progress is the goal statistic less a starting value fixed on activation. All state lives in the
 * shared model, which can be written to a record and restored from it. The methods that change
 * state do not check whether the change is allowed, so callers ask CanBeActivated or CanBeClaimed
 * first.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestController.h"

#include "game/base/kernel/time/ITimeProvider.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsGoalChecker.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsPremiumPassService.h"

namespace game {

DESCRIBE(RotatingEventQuestController) {
    INJECT(_timeProvider, _statisticsSystem, _premiumPassService);
}

bool RotatingEventQuestController::IsUnlocked() const {
    // The pass is asked for at each call and not stored, so a premium quest that is already active
    // unlocks as soon as the player has the pass.
    return _model->isActive && (!_model->isPremium || _premiumPassService->HasPremiumPass());
}

bool RotatingEventQuestController::CanBeActivated() const {
    // startDay is compared directly with the provider's time, so it must be a moment on that same
    // clock.
    return IsWaiting() && _timeProvider->Time() >= _model->startDay;
}

void RotatingEventQuestController::Activate() {
    const RotatingEventQuestData& quest = _model->questData;
    // A local quest counts only what happens from now on: activated at 40, it shows 15 when the
    // statistic reaches 55. With any other context the start is 0, and the same quest shows 55.
    _model->startGoalValue =
        quest.goalContext == LOCAL_CONTEXT ? _statisticsSystem->GetActualValue(quest.goalParameter) : 0;
    _model->isActive = true;
}

void RotatingEventQuestController::Deactivate() {
    // Clearing the claim as well makes the quest wait again, so it can be activated another time.
    // Claim, by contrast, leaves it out of the waiting ones.
    _model->isClaimed = false;
    _model->isActive = false;
}

void RotatingEventQuestController::RefreshProgress() {
    // An inactive quest keeps its last value, so a claimed one does not go on counting.
    if (_model->isActive) {
        _model->currentGoalValue =
            _statisticsSystem->GetActualValue(_model->questData.goalParameter) - _model->startGoalValue;
    }
}

int RotatingEventQuestController::Claim() {
    // Both flags change before the claim statistic rises, so a quest whose own goal is that
    // statistic is no longer refreshed by its own claim. A second call would count again and
    // answer the points again.
    _model->isClaimed = true;
    _model->isActive = false;
    _statisticsSystem->IncreaseValue(QuestConstants::QUEST_CLAIMED, 1);
    return _model->questData.pointsReward;
}

Ref<RotatingEventQuestPersistentModel> RotatingEventQuestController::GeneratePersistentData() const {
    const Ref<RotatingEventQuestPersistentModel> record = New<RotatingEventQuestPersistentModel>();
    record->id = _model->id;
    record->startGoalValue = _model->startGoalValue;
    record->currentGoalValue = _model->currentGoalValue;
    record->isClaimed = _model->isClaimed;
    record->isActive = _model->isActive;
    record->isPremium = _model->isPremium;
    record->isDaily = _model->isDaily;
    record->startDay = _model->startDay;
    record->endDay = _model->endDay;

    const RotatingEventQuestData& quest = _model->questData;
    // The record holds two ids: id is this quest's own, templateId that of its quest data. The
    // data is copied in full, so loading needs no lookup by template.
    record->templateId = quest.id;
    record->goalContext = quest.goalContext;
    record->goalParameter = quest.goalParameter;
    record->goalValue = quest.goalValue;
    record->pointsReward = quest.pointsReward;
    record->navigationType = quest.navigationType;
    record->navigationId = quest.navigationId;
    record->icon = quest.icon;
    return record;
}

// Mirrors GeneratePersistentData field by field. A field added to only one of the two is lost over
// a save and load.
void RotatingEventQuestController::LoadPersistentData(const RotatingEventQuestPersistentModel& record) {
    _model->id = record.id;
    _model->startGoalValue = record.startGoalValue;
    _model->currentGoalValue = record.currentGoalValue;
    _model->isClaimed = record.isClaimed;
    _model->isActive = record.isActive;
    _model->isPremium = record.isPremium;
    _model->isDaily = record.isDaily;
    _model->startDay = record.startDay;
    _model->endDay = record.endDay;
    // Replaces the quest data as a whole, so members not named here fall back to their defaults.
    // The names must stay in the order in which the struct declares them.
    _model->questData = {.id = record.templateId,
                         .goalContext = record.goalContext,
                         .goalParameter = record.goalParameter,
                         .goalValue = record.goalValue,
                         .navigationType = record.navigationType,
                         .navigationId = record.navigationId,
                         .pointsReward = record.pointsReward,
                         .icon = record.icon};
}

std::string RotatingEventQuestController::ToString() const {
    return fmt::format("Quest {0} - Goal {1} target {2} - Premium {3} - IsActive {4} - IsClaimed {5} - IsCompleted {6}",
                       _model->id, _model->questData.goalParameter, _model->questData.goalValue, _model->isPremium,
                       _model->isActive, _model->isClaimed, _model->IsCompleted());
}

} // namespace game
