#pragma once

#include "game/park/ui/ride/IRideLevelInfoWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class IRideEvolutionBuildWidgetEventsListener;
class IRidePremiumLevelUpWidgetEventsListener;
class IUnderConstructionWidgetEventsListener;
class RideLevelInfoStandardRideState;

class IRideLevelInfoWidgetEventsListener : public virtual Object {
public:
    virtual void OnInfoButtonClicked() = 0;
    virtual void OnLegendaryRideRemoveButtonClicked() = 0;
};

/// The upper block of a ride's sheet, with a layout for each kind of ride.
class RideLevelInfoWidget : public WidgetWithStates<IRideLevelInfoWidgetUIModel> {
public:
    /// Call it after initialising.
    void SetListeners(const Ref<IRideLevelInfoWidgetEventsListener>& listener,
                      const Ref<IRidePremiumLevelUpWidgetEventsListener>& premiumLevelUpListener,
                      const Ref<IRideEvolutionBuildWidgetEventsListener>& evolutionBuildListener,
                      const Ref<IUnderConstructionWidgetEventsListener>& underConstructionListener);

    /// The tier's bar is left out of `Refresh`, since only a level-up animates it.
    void RefreshProgressBar(bool instantly);
    void PlayGeneratorManagerUpgradeAnimation();
    /// Celebrates a new tier.
    void OnVisualChanged();
    /// Forgets which ride it has shown.
    void OnRootMenuPostHide();

protected:
    void RefreshInternal() override { SetState(_model->State()); }

private:
    RideLevelInfoStandardRideState& StandardState() const;
};

} // namespace game
