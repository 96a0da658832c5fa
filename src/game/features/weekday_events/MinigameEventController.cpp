/*
 * Ties a minigame to the run of a weekday event. The base controller decides when the run starts,
 * finishes, saves and loads, and calls the internal hooks here, which create the minigame, put its
 * state into the record and end it. Points earned in the minigame stay in play until the finish,
 * when they join the event's progress.
 */
#include "game/features/weekday_events/MinigameEventController.h"

#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/park/currencies/ICurrenciesSystem.h"

namespace game {

DESCRIBE(MinigameEventPersistentModel) {
    OPTIONAL_FIELDS(minigame);
}

DESCRIBE(MinigameEventController) {
    INJECT(_minigamesSystem, _currenciesSystem, _ticketsService);
}

bool MinigameEventController::HasPointsX2() const {
    return HasPurchasedPremium(POINTS_X2_PREMIUM);
}

Ref<IMinigameController> MinigameEventController::MinigameController() const {
    return _minigameController;
}

// With the premium bought, 10 points become 20 before the base adds and announces them, so callers
// pass the plain amount.
void MinigameEventController::AddProgress(double points, const std::optional<ManagerEventPointsData>& details) {
    WeekdayEventController::AddProgress(Multiplied(points), details);
}

// Already doubled where the premium applies. It is 0 without a minigame or without data for it.
double MinigameEventController::PointsInPlay() const {
    const Ref<MinigamePersistentData> level =
        _minigameController ? _minigamesSystem->GetPersistentDataForMinigame(_minigameController->Id()) : nullptr;
    return level ? Multiplied(level->PointsInPlay()) : 0;
}

// Fills in the minigame alone; the base writes the id, times, flags and progress into the same
// record afterwards.
Ref<WeekdayEventPersistentModel> MinigameEventController::GeneratePersistentDataInternal() const {
    const auto record = New<MinigameEventPersistentModel>();
    if (_minigameController) {
        record->minigame = _minigamesSystem->GetPersistentDataForMinigame(_minigameController->Id());
    }
    return record;
}

void MinigameEventController::LoadPersistentDataInternal(const Ref<WeekdayEventPersistentModel>& record,
                                                         bool isSameEvent) {
    // The base has restored the flags of the same run by now, so a run saved as finished gets no
    // minigame again.
    if (IsActive()) {
        const auto own = record.As<MinigameEventPersistentModel>();
        // A record of another run, or of another type, leads to a fresh minigame.
        CreateMinigame(isSameEvent && own ? own->minigame : nullptr);
    }
}

void MinigameEventController::StartEventInternal() {
    // Keeps a minigame that loading has already made for a run not yet started.
    CreateMinigame(nullptr);
    if (!_minigameController) {
        return;
    }
    // Tops up and never takes away: with 5 initial tickets, 3 become 5 and 8 stay 8.
    if (_ticketsService->GeneralTicketsAmount() < _ticketsService->InitialGeneralTickets()) {
        _currenciesSystem->SetAmount(MinigamesConstants::GeneralTickets, _ticketsService->InitialGeneralTickets());
    }
    _currenciesSystem->SetAmount(_minigameController->Model()->StaticModel()->ResourceCostType(), 0);
}

void MinigameEventController::FinishEventInternal() {
    if (_minigameController) {
        // Must come before the minigame is finished, as the points are read from its data. It sets
        // the progress directly because AddProgress would double them a second time.
        Model()->SetProgress(Model()->Progress() + PointsInPlay());
        _minigamesSystem->FinishMinigame(_minigameController->Id());
    }
}

void MinigameEventController::CreateMinigame(const Ref<MinigamePersistentData>& record) {
    if (_minigameController) {
        return;
    }
    const std::string templateId = Model()->StaticModel()->Minigame();
    _minigameController = record ? _minigamesSystem->CreateMinigameWithPersistentData(templateId, Model()->Id(), record)
                                 : _minigamesSystem->CreateMinigame(templateId, Model()->Id());
}

} // namespace game
