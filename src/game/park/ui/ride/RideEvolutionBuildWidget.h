/*
 * Declares the widget for a ride's next construction, its model and the listener that hears its
 * button. The model only answers questions about the ride; starting the evolution is left to the
 * listener. The construction's own controls live in a nested widget with a separate listener.
 */
#pragma once

#include "game/park/ui/construction/UnderConstructionWidget.h"

namespace engine {
class Label;
}

namespace game {

/// A ride's next evolution: a construction milestone, which is paid with discovery points and takes time.
class IRideEvolutionBuildWidgetUIModel : public virtual Object {
public:
    enum class eState { CONSTRUCTION_LOCKED, CONSTRUCTION_IN_PROGRESS };

    virtual std::string RideId() const = 0;
    /// Of the next tier.
    virtual float MultiplierValue() const = 0;
    // Has no value for a ride without a milestone; such a ride reads as CONSTRUCTION_LOCKED.
    virtual eState State() const = 0;
    /// Nothing but the milestone keeps the ride from its next level.
    virtual bool CanEvolve() const = 0;
    // In discovery points. The amount is 0 while CanEvolve is false.
    virtual Ref<IResourceUIModel> EvolveCost() const = 0;
    virtual Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const = 0;
};

class IRideEvolutionBuildWidgetEventsListener : public virtual Object {
public:
    // Called on a press of the button, and also once missing points have been bought through the
    // purchase menu.
    virtual void OnEvolveRideButtonClicked(const std::string& rideId) = 0;
};

class RideEvolutionBuildWidgetUIModel : public IRideEvolutionBuildWidgetUIModel {
public:
    static void Describe(Type<RideEvolutionBuildWidgetUIModel>& type);

    explicit RideEvolutionBuildWidgetUIModel(const Ref<GeneratorModelBase>& generatorModel);

    std::string RideId() const override;
    float MultiplierValue() const override;
    eState State() const override;
    bool CanEvolve() const override;
    Ref<IResourceUIModel> EvolveCost() const override;
    Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const override;

private:
    // The level of the milestone that blocks the very next level, or a negative number if there is
    // none.
    int NextMilestone() const;

    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<IResourcesUIService> _resourcesUIService;
    // The ride's model is shared and read on each call, so a refresh shows the present level
    // without a new UI model.
    Ref<GeneratorModelBase> _generatorModel;
};

/// The button that starts an evolution, and afterwards its countdown.
class RideEvolutionBuildWidget
    : public BaseWidgetOf<IRideEvolutionBuildWidgetUIModel, IRideEvolutionBuildWidgetEventsListener> {
public:
    static void Describe(Type<RideEvolutionBuildWidget>& type);

    // Separate from this widget's own listener: that one hears of the start, this one of the
    // events of the construction under way.
    void SetUnderConstructionListener(const Ref<IUnderConstructionWidgetEventsListener>& listener);

protected:
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IRideEvolutionBuildWidgetUIModel>& model) override;
    void RefreshInternal() override;

private:
    void OnEvolveClicked();
    void OfferMissingPoints();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IResourcesUIService> _resourcesUIService;
    Ref<Label> _incomeLabel;
    Ref<BuyButtonBasic> _evolveButton;
    Ref<UnderConstructionWidget> _underConstructionWidget;
};

} // namespace game
