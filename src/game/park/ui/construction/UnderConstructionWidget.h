/*
 * Shows a ride's running construction through a widget and the models that feed it. The widget is
 * typed on the model's interface alone, so another implementation can stand behind it without a
 * change here. The countdown bar has a model of its own, which knows its ride by id, while the
 * main model holds the generator itself.
 */
#pragma once

#include "game/park/ui/construction/UnderConstructionListeners.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

// Forward declarations are enough, because this header names these types just as arguments of Ref
// and Inject or behind a reference. A source that calls into them needs their full headers.
class BuyButtonBasic;
class GalvoraUISystem;
class GeneratorModelBase;
class IResourcesUIService;
class IResourceUIModel;
class MarketSystem;
class ParallaxEffect;
class ProgressBarLabelWidget;

/// A ride's running construction.
class IUnderConstructionWidgetUIModel : public virtual Object {
public:
    virtual std::string RideId() const = 0;
    virtual bool IsConstructionInProgress() const = 0;
    virtual bool CanCompleteRideEvolution() const = 0;
    virtual Ref<IResourceUIModel> CompleteRideEvolutionCost() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
};

class UnderConstructionWidgetUIModel : public IUnderConstructionWidgetUIModel {
public:
    static void Describe(Type<UnderConstructionWidgetUIModel>& type);

    explicit UnderConstructionWidgetUIModel(const Ref<GeneratorModelBase>& generatorModel);

    std::string RideId() const override;
    bool IsConstructionInProgress() const override;
    // Finishing is on offer exactly while the construction runs, so a change to
    // IsConstructionInProgress also changes when the ride can be finished.
    bool CanCompleteRideEvolution() const override { return IsConstructionInProgress(); }
    Ref<IResourceUIModel> CompleteRideEvolutionCost() const override;
    Ref<IProgressBarLabelModel> ProgressBarModel() const override;

private:
    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<IResourcesUIService> _resourcesUIService;
    Ref<GeneratorModelBase> _generatorModel;
};

/// The seconds that a construction has left, of all that it takes. Before it starts, that is all of them.
class RideEvolutionBuildProgressBarUIModel : public IProgressBarLabelModel {
public:
    static void Describe(Type<RideEvolutionBuildProgressBarUIModel>& type);

    // Takes the id by value and moves it into place, so a temporary string costs no copy.
    explicit RideEvolutionBuildProgressBarUIModel(std::string rideId) : _rideId(std::move(rideId)) {}

    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override;

private:
    // Takes the ride by reference, so the caller must have found it already; there is no null case
    // here.
    int GetDuration(const GeneratorModelBase& ride) const;

    Inject<MarketSystem> _marketSystem;
    std::string _rideId;
};

/// The countdown of a construction, and the button that finishes it for gems.
class UnderConstructionWidget
    : public BaseWidgetOf<IUnderConstructionWidgetUIModel, IUnderConstructionWidgetEventsListener> {
public:
    static void Describe(Type<UnderConstructionWidget>& type);

    // The reference points at the widget's own member and is valid no longer than the widget.
    const Ref<BuyButtonBasic>& CompleteButton() const { return _completeButton; }

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void OnCompleteClicked();

    Inject<GalvoraUISystem> _uiSystem;
    Ref<BuyButtonBasic> _completeButton;
    Ref<ProgressBarLabelWidget> _progressBarWidget;
    Ref<ParallaxEffect> _parallaxEffect;
};

} // namespace game
