/*
 * Shows the construction that a ride needs before its next level, and asks for it to be started.
 * The model works out the milestone, the cost and the state from the ride and the market. The
 * widget switches between the evolve button and the construction controls by that state. It starts
 * nothing itself: a press goes to the listener with the ride's id, either directly or after the
 * missing points have been bought.
 */
#include "game/park/ui/ride/RideEvolutionBuildWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(RideEvolutionBuildWidgetUIModel) {
    INJECT(_diContainer, _marketSystem, _resourcesUIService);
}

RideEvolutionBuildWidgetUIModel::RideEvolutionBuildWidgetUIModel(const Ref<GeneratorModelBase>& generatorModel)
    : _generatorModel(generatorModel) {}

std::string RideEvolutionBuildWidgetUIModel::RideId() const {
    return _generatorModel->id;
}

float RideEvolutionBuildWidgetUIModel::MultiplierValue() const {
    // Looks one tier ahead: a ride at tier index 2 shows the multiplier of index 3.
    return _generatorModel->GetMultiplierForTier(_generatorModel->TierIndex() + 1);
}

// A ride that is not under construction counts as locked, even when no milestone lies ahead.
// Whoever shows the widget therefore has to decide first whether the ride is at a milestone.
IRideEvolutionBuildWidgetUIModel::eState RideEvolutionBuildWidgetUIModel::State() const {
    return _marketSystem->IsAnyConstructionInProgress(RideId()) ? eState::CONSTRUCTION_IN_PROGRESS
                                                                : eState::CONSTRUCTION_LOCKED;
}

// Two things must hold: the market would allow the level-up if construction were left out of
// account, and a milestone does block the next level.
bool RideEvolutionBuildWidgetUIModel::CanEvolve() const {
    return _marketSystem->CanPerformLevelUpWithoutConstructionCheck(_generatorModel) && NextMilestone() >= 0;
}

// When the ride cannot evolve, the points stay 0 and the button still gets a cost to show. The
// milestone data also gives a duration, which is not used here.
Ref<IResourceUIModel> RideEvolutionBuildWidgetUIModel::EvolveCost() const {
    int points = 0;
    int seconds = 0;
    if (CanEvolve()) {
        _generatorModel->TryGetConstructionMilestoneData(NextMilestone(), points, seconds);
    }
    return _resourcesUIService->GetResourceUIModel(eResource::DISCOVERY_POINTS, points);
}

Ref<IUnderConstructionWidgetUIModel> RideEvolutionBuildWidgetUIModel::UnderConstructionModel() const {
    return _diContainer->Create<UnderConstructionWidgetUIModel>(_generatorModel);
}

// Looks just one level ahead: at level 24 it asks for a milestone that blocks the step from 24 to
// 25. A negative result means that there is none.
int RideEvolutionBuildWidgetUIModel::NextMilestone() const {
    const int level = _generatorModel->Level();
    return _generatorModel->GetBlockingConstructionMilestoneLevel(level, level + 1);
}

DESCRIBE(RideEvolutionBuildWidget) {
    INJECT(_uiSystem, _resourcesUIService);
    FIELDS(_incomeLabel);
    PARTS(_evolveButton, _underConstructionWidget);
}

// The construction widget is private to this one, so its listener has to be passed through here.
void RideEvolutionBuildWidget::SetUnderConstructionListener(
    const Ref<IUnderConstructionWidgetEventsListener>& listener) {
    _underConstructionWidget->SetListener(listener);
}

void RideEvolutionBuildWidget::SubscribeToEventsInternal() {
    Listen(_evolveButton->onClick, {this, &RideEvolutionBuildWidget::OnEvolveClicked});
    _evolveButton->SetNoResourcesAction({this, &RideEvolutionBuildWidget::OfferMissingPoints});
}

void RideEvolutionBuildWidget::SetDataInternal(const Ref<IRideEvolutionBuildWidgetUIModel>& model) {
    _underConstructionWidget->SetData(model->UnderConstructionModel());
}

void RideEvolutionBuildWidget::RefreshInternal() {
    const std::string multiplier = NumberUtils::ToReadableValue(_model->MultiplierValue());
    _incomeLabel->SetText(Localization::GetFormatted(LanguageConstants::KEY_EVOLVE_INCOME_FORMAT, multiplier));

    // One state drives both buttons, so the evolve button and the complete button are never active
    // together.
    const bool isBuilding = _model->State() == IRideEvolutionBuildWidgetUIModel::eState::CONSTRUCTION_IN_PROGRESS;
    _evolveButton->GetNode().SetActive(!isBuilding);
    _evolveButton->SetCost(_model->EvolveCost());
    _evolveButton->SetInteractable(_model->CanEvolve());
    _underConstructionWidget->CompleteButton()->GetNode().SetActive(isBuilding);
    _underConstructionWidget->Refresh();
}

// Serves both as the click handler and as the callback of the purchase menu, so both ways end in
// the same request.
void RideEvolutionBuildWidget::OnEvolveClicked() {
    _listener->OnEvolveRideButtonClicked(_model->RideId());
}

/// Buying them starts the evolution without a second press.
void RideEvolutionBuildWidget::OfferMissingPoints() {
    const Ref<IResourceUIModel> cost = _model->EvolveCost();
    // Worked out at the moment of the press: with a cost of 50 and 30 points held, 20 are offered.
    // If nothing is missing by then, no menu opens.
    const double missing = cost->Amount() - _resourcesUIService->GetResourceAmount(cost->Resource());
    if (missing > 0) {
        _uiSystem->ShowPurchasesResourcesMenu({}, {{cost->Resource(), missing}}, /*showParticlesOnPurchase=*/false,
                                              {this, &RideEvolutionBuildWidget::OnEvolveClicked});
    }
}

} // namespace game
