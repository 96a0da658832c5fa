#pragma once

#include "game/park/ui/statistics/RideStatsWidget.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class ParallaxEffect;
class ProgressBarLabelWidget;

/// How a standard card moves into each of its states.
class StandardRideStatsStateAnimationData : public StateAnimationData<IStandardRideStatsWidgetUIModel::eState> {};

/// Switches a standard card between its figures and the ride's construction.
class StandardRideStatsStatesWidget
    : public WidgetWithStates<IStandardRideStatsWidgetUIModel, IRideStatsWidgetEventsListener> {
public:
    static void Describe(Type<StandardRideStatsStatesWidget>& type);

protected:
    void SetListenerInternal(const Ref<IRideStatsWidgetEventsListener>& listener) override;
    void RefreshInternal() override;
    void OnStateChanged() override;

private:
    Ref<StandardRideStatsStateAnimationData> _stateAnimationData;
};

/// What a standard card shows in both states: the ride, its income and its tags.
class StandardRideStatsBaseState : public StateWidget<IStandardRideStatsWidgetUIModel>, public RideStatsHeading {
public:
    static void Describe(Type<StandardRideStatsBaseState>& type);

    void SetListener(const Ref<IRideStatsWidgetEventsListener>& listener) { _listener = listener; }
    void Refresh() override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void OnSearchButtonClicked() { RequestSearch(*_model, _listener); }

    Ref<Label> _incomeBonifiedLabel;
    Ref<Label> _incomeNotBonifiedLabel;
    Ref<Label> _ticketsLabel;
    Ref<Node> _bestTag;
    Ref<Node> _lessTag;
    Ref<Node> _incomeValueBonified;
    Ref<Node> _incomeValueNotBonified;
    Weak<IRideStatsWidgetEventsListener> _listener;
};

/// The ride runs.
class StandardRideStatsDefaultState
    : public StateFor<StandardRideStatsBaseState, IStandardRideStatsWidgetUIModel::eState::DEFAULT> {};

/// The ride is being built, and a bar follows that on every frame.
class StandardRideStatsConstructionInProgressState
    : public StateFor<StandardRideStatsBaseState, IStandardRideStatsWidgetUIModel::eState::CONSTRUCTION_IN_PROGRESS> {
public:
    static void Describe(Type<StandardRideStatsConstructionInProgressState>& type);

    void Refresh() override;

protected:
    void TickInternal(float deltaTime) override;

private:
    void RefreshProgressBar();

    Ref<ProgressBarLabelWidget> _progressBarWidget;
    Ref<ParallaxEffect> _barPattern;
};

} // namespace game
