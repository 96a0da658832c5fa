#pragma once

#include "game/features/boosters/BoosterStaticModel.h"
#include "game/ui/animations/SlidingPanel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class CanvasGroup;
class Label;
}

namespace game {

class BoostersSystem;
class BoosterWidget;
class IMessageBus;
struct BoosterDismissedEvent;
struct BoosterFinishedEvent;
struct BoosterStartedEvent;

/// Offers one booster at a time on the HUD, and shows the timers of those that run.
class BoostersControllerWidget : public BaseWidget {
public:
    static void Describe(Type<BoostersControllerWidget>& type);

    void Refresh();
    bool AnyBoosterButtonShowing() const;
    void Hide(BoosterType boosterType);

    void ShowShopsBoosterTimer();
    void HideShopsBoosterTimer();
    void ShowCheckoutsBoosterTimer();
    void HideCheckoutsBoosterTimer();

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    struct TimerPanel {
        SlidingPanel slider;
        bool isVisible = false;
    };

    /// The HUD hears no events while a menu is over it, so an offer may have ended unnoticed.
    void CatchUp();
    void TryShowBoosterButtons();
    void RefreshBoostersTimers();
    void RefreshTimer(BoosterType type, Label& label);
    void SetTimerVisible(BoosterType type, bool isVisible);
    void OnBoosterStarted(const BoosterStartedEvent& event);
    void OnBoosterDismissed(const BoosterDismissedEvent& event);
    void OnBoosterFinished(const BoosterFinishedEvent& event);

    Inject<BoostersSystem> _boostersSystem;
    Inject<IMessageBus> _messageBus;
    List<Ref<BoosterWidget>> _boosterWidgets; ///< By priority.
    Ref<CanvasGroup> _shopsTimer;
    Ref<CanvasGroup> _checkoutsTimer;
    Ref<Label> _shopsTimerLabel;
    Ref<Label> _checkoutsTimerLabel;
    TimerPanel _shopsTimerPanel;
    TimerPanel _checkoutsTimerPanel;
};

} // namespace game
