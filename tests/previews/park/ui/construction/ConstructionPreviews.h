/*
 * Supplies the under-construction popup and the widget nested in it with fixed values. A caller
 * fills the public fields of the widget model, assigns it to the popup model, and the getters pass
 * both back without computing anything.
 */
#pragma once

#include "game/park/ui/construction/UnderConstructionPopupWidget.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

class TestUnderConstructionWidgetUIModel : public IUnderConstructionWidgetUIModel {
public:
    std::string RideId() const override { return rideId; }
    bool IsConstructionInProgress() const override { return isConstructionInProgress; }
    bool CanCompleteRideEvolution() const override { return canCompleteRideEvolution; }
    Ref<IResourceUIModel> CompleteRideEvolutionCost() const override { return completeRideEvolutionCost; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }

    std::string rideId;
    // No field follows from another: setting this to true does not create a progress bar, so
    // progressBarModel has to be assigned as well.
    bool isConstructionInProgress = false;
    bool canCompleteRideEvolution = false;
    Ref<IResourceUIModel> completeRideEvolutionCost;
    Ref<IProgressBarLabelModel> progressBarModel;
};

class TestUnderConstructionPopupWidgetUIModel : public IUnderConstructionPopupWidgetUIModel {
public:
    eState State() const override { return state; }
    Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const override { return underConstructionModel; }

    // The braces start the enum at its zero value instead of leaving it indeterminate.
    eState state{};
    Ref<IUnderConstructionWidgetUIModel> underConstructionModel;
};

} // namespace game
