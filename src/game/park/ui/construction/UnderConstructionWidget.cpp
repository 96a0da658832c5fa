/*
 * Shows the time left of one construction and the gems that would finish it; a click is reported
 * to the listener, which decides what follows. While visible, the widget refreshes on every tick
 * and pulls cost and progress from its model, which reads them from the market each time. The
 * bar's model sets the remaining seconds against the full duration, which depends on whether the
 * first build or a later milestone is running.
 */
#include "game/park/ui/construction/UnderConstructionWidget.h"

#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GemOffer.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

DESCRIBE(UnderConstructionWidgetUIModel) {
    INJECT(_diContainer, _marketSystem, _resourcesUIService);
}

UnderConstructionWidgetUIModel::UnderConstructionWidgetUIModel(const Ref<GeneratorModelBase>& generatorModel)
    : _generatorModel(generatorModel) {}

std::string UnderConstructionWidgetUIModel::RideId() const {
    return _generatorModel->id;
}

bool UnderConstructionWidgetUIModel::IsConstructionInProgress() const {
    return _marketSystem->IsAnyConstructionInProgress(RideId());
}

Ref<IResourceUIModel> UnderConstructionWidgetUIModel::CompleteRideEvolutionCost() const {
    return _resourcesUIService->GetResourceUIModel(eResource::GEMS, _marketSystem->GetConstructionGemsCost(RideId()));
}

Ref<IProgressBarLabelModel> UnderConstructionWidgetUIModel::ProgressBarModel() const {
    // The bar's model is new on each call and knows the ride only by its id.
    return _diContainer->Create<RideEvolutionBuildProgressBarUIModel>(RideId());
}

DESCRIBE(RideEvolutionBuildProgressBarUIModel) {
    INJECT(_marketSystem);
}

double RideEvolutionBuildProgressBarUIModel::CurrentAmount() const {
    // The amount is the time left, not the time passed, so it falls towards zero. With 150 of 600
    // seconds left, the bar gets 150 of 600, a quarter. Without a construction it equals the
    // maximum.
    return _marketSystem->IsAnyConstructionInProgress(_rideId) ? _marketSystem->GetConstructionRemainingTime(_rideId)
                                                               : MaxAmount();
}

double RideEvolutionBuildProgressBarUIModel::MaxAmount() const {
    const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(_rideId);
    // At least 1, also for an unknown ride or a duration of zero, so that a share of it never
    // divides by zero.
    return ride ? std::max(GetDuration(*ride), 1) : 1;
}

int RideEvolutionBuildProgressBarUIModel::GetDuration(const GeneratorModelBase& ride) const {
    if (ride.IsFirstBuildConstructionInProgress()) {
        return ride.StaticModel()->first_build_construction_duration_seconds;
    }
    int milestone = ride.constructionMilestoneInProgressLevel;
    // A negative level means that no milestone is marked as in progress. The one that blocks the
    // next level is used instead: for a ride at level 24, the step from 24 to 25 is asked about.
    if (milestone < 0) {
        milestone = ride.GetBlockingConstructionMilestoneLevel(ride.Level(), ride.Level() + 1);
    }
    int points = 0;
    int seconds = 0;
    // Without data for the milestone, the remaining time serves as the whole duration. With 90
    // seconds left the bar gets 90 of 90 and stays full while its text counts down.
    return ride.TryGetConstructionMilestoneData(milestone, points, seconds)
               ? seconds
               : _marketSystem->GetConstructionRemainingTime(_rideId);
}

NumberToText RideEvolutionBuildProgressBarUIModel::NumberToTextMethod() const {
    return [](double seconds) { return ToCountdown(seconds); };
}

DESCRIBE(UnderConstructionWidget) {
    INJECT(_uiSystem);
    PARTS(_completeButton, _progressBarWidget);
    OPTIONAL_PARTS(_parallaxEffect);
}

void UnderConstructionWidget::InitializeInternal() {
    OfferGemsWhenShort(*_completeButton, *_uiSystem);
}

void UnderConstructionWidget::SubscribeToEventsInternal() {
    Listen(_completeButton->onClick, {this, &UnderConstructionWidget::OnCompleteClicked});
}

void UnderConstructionWidget::RefreshInternal() {
    // Puts the ride's id into the node's name, as in CompleteFERRIS_WHEELButton, so that the
    // buttons of different rides can be told apart.
    _completeButton->GetNode().SetName("Complete" + _model->RideId() + "Button");
    _completeButton->SetCost(_model->CompleteRideEvolutionCost());
    _completeButton->SetInteractable(_model->CanCompleteRideEvolution());
    // The data is replaced before the refresh, so that the bar draws from the new model.
    _progressBarWidget->SetData(_model->ProgressBarModel());
    _progressBarWidget->Refresh();
}

void UnderConstructionWidget::TickInternal(float deltaTime) {
    // A refresh creates new models each time, so a widget that is hidden, such as one in a popup
    // state not shown, skips it.
    if (!GetNode().IsActiveInHierarchy()) {
        return;
    }
    Refresh();
}

void UnderConstructionWidget::OnCompleteClicked() {
    _listener->OnCompleteRideEvolutionButtonClicked(_model->RideId());
}

} // namespace game
