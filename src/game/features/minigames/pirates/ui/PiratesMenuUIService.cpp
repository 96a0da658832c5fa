/*
 * Gives the pirates' popups their models and passes their buttons on to the running game. A model
 * copies the run's points when it is created, so one already handed out does not follow later
 * changes; the withdraw model also holds the event and reads its progress on each call. Commands
 * look up the minigame being played each time and do nothing if it is not the pirates.
 */
#include "game/features/minigames/pirates/ui/PiratesMenuUIService.h"

#include "engine/core/locale/Format.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/pirates/PiratesGameController.h"
#include "game/features/minigames/pirates/PiratesMinigameController.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

PiratesGoalCheckPopupUIModel::PiratesGoalCheckPopupUIModel(int points) : _points(points) {}

std::string PiratesGoalCheckPopupUIModel::CurrentPointsFormatted() const {
    return NumberUtils::ToReadableValue(_points);
}

PiratesWinPopupUIModel::PiratesWinPopupUIModel(int points) : _points(points) {}

std::string PiratesWinPopupUIModel::CurrentPointsFormatted() const {
    return NumberUtils::ToReadableValue(_points);
}

DESCRIBE(PiratesWithdrawPopupUIModel) {
    INJECT(_container);
}

PiratesWithdrawPopupUIModel::PiratesWithdrawPopupUIModel(Ref<MinigameEventController> event, int points)
    : _event(std::move(event)), _points(points) {}

// The rewards are made here and not in the constructor, because the container is injected only
// once the object exists.
void PiratesWithdrawPopupUIModel::OnInject() {
    if (_event) {
        _rewards = _container->Create<MinigameRewardsUIModel>(_event);
    }
}

// With an event progress of 30 and 12 points in the run this gives "42"; without an event it gives
// the run's points alone.
std::string PiratesWithdrawPopupUIModel::ResultPointsFormatted() const {
    return Format("{0}", (_event ? _event->Model()->Progress() : 0) + _points);
}

// The slash belongs to the text, so a goal of 50 gives "/50", and no event gives "/0".
std::string PiratesWithdrawPopupUIModel::TotalPointsFormatted() const {
    return Format("/{0}", _event ? _event->Model()->GetNextGoal(0) : 0);
}

std::string PiratesWithdrawPopupUIModel::CurrentPointsFormatted() const {
    return Format("{0}", _points);
}

Ref<IMinigameRewardsUIModel> PiratesWithdrawPopupUIModel::Rewards() const {
    return _rewards;
}

DESCRIBE(PiratesMenuUIService) {
    INJECT(_container, _minigamesSystem, _eventUseCases);
}

Ref<IPiratesWithdrawPopupUIModel> PiratesMenuUIService::GetWithdrawPopupUIModel() const {
    return Pirates() ? _container->Create<PiratesWithdrawPopupUIModel>(
                           _eventUseCases->GetWeekdayEventControllerForMinigame(Pirates()), CurrentPoints())
                     : nullptr;
}

// Unlike the withdraw model this one is never null: without the pirates it shows zero points.
Ref<IPiratesWinPopupUIModel> PiratesMenuUIService::GetWinPopupUIModel() const {
    return New<PiratesWinPopupUIModel>(CurrentPoints());
}

Ref<IPiratesGoalCheckPopupUIModel> PiratesMenuUIService::GetGoalCheckPopupUIModel() const {
    return New<PiratesGoalCheckPopupUIModel>(CurrentPoints());
}

void PiratesMenuUIService::AcceptSafePoints() {
    if (Pirates()) {
        Pirates()->PiratesGame()->AcceptSafePoints();
    }
}

void PiratesMenuUIService::Withdraw() {
    if (Pirates()) {
        Pirates()->PiratesGame()->Withdraw();
    }
}

void PiratesMenuUIService::ExitGame() {
    if (Pirates()) {
        Pirates()->PiratesGame()->ResetPoints();
    }
}

void PiratesMenuUIService::PlayAgain() {
    if (Pirates()) {
        // The reset comes first, so whatever the completed animation sets off meets a run whose
        // points have already been reset.
        Pirates()->PiratesGame()->ResetPoints();
        Pirates()->CompleteFinishAnimation(true);
    }
}

void PiratesMenuUIService::ClaimFinishRewards() {
    if (Pirates()) {
        Pirates()->ClaimWinFinishRewards();
    }
}

// Gives null when the minigame being played is of another kind, which is why callers test the
// result before using it.
Ref<PiratesMinigameController> PiratesMenuUIService::Pirates() const {
    return _minigamesSystem->PlayingMinigame().As<PiratesMinigameController>();
}

int PiratesMenuUIService::CurrentPoints() const {
    return Pirates() ? Pirates()->PiratesGame()->Model().Points() : 0;
}

BIND_UI_SERVICE(IPiratesMenuUIService, PiratesMenuUIService);

} // namespace game
