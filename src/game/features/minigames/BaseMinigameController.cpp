/*
 * Gives the minigame controllers their shared behaviour: ids read from the model, a difficulty
 * counter, a refusal of power-ups and the stamping of save records. The counter exists only once
 * Initialize has run, so whatever reads the difficulty, such as Stamped or the ticket analytics,
 * has to come after it.
 */
#include "game/features/minigames/BaseMinigameController.h"

#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/minigames/GenericDifficultySubController.h"
#include "game/features/minigames/MinigameModel.h"
#include "game/features/minigames/MinigamesConstants.h"

namespace game {

DESCRIBE(BaseMinigameController) {
    INJECT(_gameEvents);
}

BaseMinigameController::BaseMinigameController(Ref<IMinigameModel> model) : _model(std::move(model)) {}

Ref<IMinigameModel> BaseMinigameController::Model() const {
    return _model;
}

std::string BaseMinigameController::Id() const {
    return _model->Id();
}

std::string BaseMinigameController::TemplateId() const {
    return _model->StaticModel()->Id();
}

IMinigameDifficultySubController& BaseMinigameController::DifficultySubController() const {
    return *_difficultySubController;
}

void BaseMinigameController::Initialize() {
    _difficultySubController = New<GenericDifficultySubController>();
}

// Fails at once and never calls onSuccess. GetPowerupCost goes with this: its price is the highest
// int.
void BaseMinigameController::TryActivatePowerup(const Action<>& onSuccess, const Action<>& onFail) {
    onFail();
}

int BaseMinigameController::GetPowerupCost() const {
    return MinigamesConstants::NoPowerupCost;
}

void BaseMinigameController::SendTicketUsedAnalytics(float pointsGenerated) {
    // Sends the template's id, not Id(), so minigames of one kind report alike whichever event
    // they belong to.
    _gameEvents->EnqueueUniqueObjectiveEvent(MinigamesConstants::MINIGAME_TICKET_SPENT_KEY, {pointsGenerated},
                                             {TemplateId(), std::to_string(DifficultyIndex())});
}

int BaseMinigameController::DifficultyIndex() const {
    return _difficultySubController->DifficultyIndex();
}

// Overwrites the three shared fields in the record it is given and returns that same record, so
// what a subclass has filled in stays.
Ref<MinigamePersistentData> BaseMinigameController::Stamped(Ref<MinigamePersistentData> record) const {
    record->id = Id();
    record->staticId = TemplateId();
    record->difficultyIndex = DifficultyIndex();
    return record;
}

} // namespace game
