#pragma once

#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidget.h"
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Animator;
class Label;
class Slider;
} // namespace engine

namespace game {

class GalvoraUISystem;
class MarketButton;

/// The card while the event runs. A tap opens the event's menu.
class WeekdayEventMainMenuActiveState
    : public StateFor<StateWidget<IWeekdayEventMainMenuWidgetUIModel>, WeekdayEventMainMenuWidget::eState::ACTIVE> {
public:
    static void Describe(Type<WeekdayEventMainMenuActiveState>& type);

    void Refresh() override;
    void OnStateEnter() override { _hasRefreshed = false; }

protected:
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void CheckNewMilestone();
    void RefreshTimeToEnd();
    void RefreshAlert();

    Inject<GalvoraUISystem> _uiSystem;
    Ref<MarketButton> _button;
    Ref<Label> _timeToEndLabel;
    Ref<Node> _alert;
    Ref<Label> _alertLabel;
    Ref<Slider> _progressSlider;
    Ref<Animator> _animator;

    int _lastMilestone = 1; ///< The first reward takes no points, and is not celebrated.
    bool _hasRefreshed = false;
};

/// The card while the event counts down to its start.
class WeekdayEventMainMenuInactiveState
    : public StateFor<StateWidget<IWeekdayEventMainMenuWidgetUIModel>, WeekdayEventMainMenuWidget::eState::INACTIVE> {
public:
    static void Describe(Type<WeekdayEventMainMenuInactiveState>& type);

    void Refresh() override;
    void OnStateExit() override;

protected:
    void TickInternal(float deltaTime) override { Refresh(); }

private:
    Ref<Label> _timeToStartLabel;
    Ref<Animator> _animator;
};

} // namespace game
