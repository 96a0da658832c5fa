/*
 * Supplies the popup's data in two variants. One reads the current event and works out its state
 * anew on each call, while the other holds a ride id given at construction and reports its event
 * as concluded whatever the current one is doing.
 */
#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampPopupModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/prizes/ui/IPrizeUIModel.h"
#include "game/features/prizes/ui/IPrizeUIService.h"

namespace game {

DESCRIBE(QuestRotatingEventRevampPopupModel) {
    INJECT(_prizeUIService);
}

std::string QuestRotatingEventRevampPopupModel::RideName() const {
    return _uiService->GetRideName(RideId());
}

QuestRotatingEventRevampPopupModel::eQuestRotatingEventState QuestRotatingEventRevampPopupModel::State() const {
    if (CurrentEvent().isActive()) {
        return eQuestRotatingEventState::IN_PROGRESS;
    }
    // An event that is not active is either over or yet to come, and whether it has started tells
    // the two apart.
    return CurrentEvent().hasStarted() ? eQuestRotatingEventState::CONCLUDED : eQuestRotatingEventState::ABOUT_TO_START;
}

Ref<Sprite> QuestRotatingEventRevampPopupModel::RideIcon() const {
    return _uiService->GetEventRideSprite(RideId());
}

// Called from OnInject, because it needs _prizeUIService. The list is kept, so later calls to
// PremiumPassPrizes do not build the models again.
void QuestRotatingEventRevampPopupModel::CreatePrizes() {
    _prizes = CurrentEvent().model->rewardsPremium.Select(
        [this](const auto& reward) { return _prizeUIService->GetPrizeUIModel(*reward, "FFFFFF"); });
}

REGISTER(FinishedQuestRotatingEventRevampPopupModel);

std::string FinishedQuestRotatingEventRevampPopupModel::RideName() const {
    return _uiService->GetRideName(_rideId);
}

FinishedQuestRotatingEventRevampPopupModel::eQuestRotatingEventState
FinishedQuestRotatingEventRevampPopupModel::State() const {
    return eQuestRotatingEventState::CONCLUDED;
}

Ref<Sprite> FinishedQuestRotatingEventRevampPopupModel::RideIcon() const {
    return _uiService->GetEventRideSprite(_rideId);
}

} // namespace game
