/*
 * Chooses which booster button the HUD shows and keeps the two booster timers in step with
 * BoostersSystem. Refresh does the polling: it hides buttons whose offer has ended, tries to show
 * one if none is up, then updates the timers. Bus events cover the changes in between, when a
 * booster starts, is dismissed or finishes. Both routes change timer panels through
 * SetTimerVisible, which animates only on a real change.
 */
#include "game/features/boosters/ui/BoostersControllerWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/boosters/BoosterEvents.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/boosters/ui/BoosterWidget.h"

namespace game {

namespace {

constexpr float TimerSlideDistance = 200;

} // namespace

DESCRIBE(BoostersControllerWidget) {
    INJECT(_boostersSystem, _messageBus);
    FIELDS(_shopsTimer, _checkoutsTimer, _shopsTimerLabel, _checkoutsTimerLabel);
    PARTS(_boosterWidgets);
}

void BoostersControllerWidget::Refresh() {
    // Must come first: a stale button still counts as showing and would keep TryShowBoosterButtons
    // from offering another.
    CatchUp();
    TryShowBoosterButtons();
    RefreshBoostersTimers();
}

bool BoostersControllerWidget::AnyBoosterButtonShowing() const {
    return _boosterWidgets.Any([](const Ref<BoosterWidget>& widget) { return widget->IsVisible(); });
}

void BoostersControllerWidget::Hide(BoosterType boosterType) {
    // A type without a widget in the list is ignored.
    if (const auto button = _boosterWidgets.FindOrDefault(
            [&](const Ref<BoosterWidget>& widget) { return widget->GetBoosterType() == boosterType; })) {
        button->Hide();
    }
}

void BoostersControllerWidget::ShowShopsBoosterTimer() {
    SetTimerVisible(BoosterType::Attractions, true);
}

void BoostersControllerWidget::HideShopsBoosterTimer() {
    SetTimerVisible(BoosterType::Attractions, false);
}

void BoostersControllerWidget::ShowCheckoutsBoosterTimer() {
    SetTimerVisible(BoosterType::Entrances, true);
}

void BoostersControllerWidget::HideCheckoutsBoosterTimer() {
    SetTimerVisible(BoosterType::Entrances, false);
}

void BoostersControllerWidget::InitializeInternal() {
    // The flags start out true so that the two hides below count as changes. With false,
    // SetTimerVisible would return early and the panels would stay where the layout put them.
    _shopsTimerPanel.isVisible = true;
    _checkoutsTimerPanel.isVisible = true;
    HideShopsBoosterTimer();
    HideCheckoutsBoosterTimer();
}

void BoostersControllerWidget::SubscribeToEventsInternal() {
    Listen(*_messageBus, &BoostersControllerWidget::OnBoosterStarted, &BoostersControllerWidget::OnBoosterDismissed,
           &BoostersControllerWidget::OnBoosterFinished);
}

void BoostersControllerWidget::CatchUp() {
    for (const Ref<BoosterWidget>& widget : _boosterWidgets) {
        if (widget->IsVisible() && !widget->IsAvailable()) {
            widget->Hide();
        }
    }
}

void BoostersControllerWidget::TryShowBoosterButtons() {
    // What a video has hidden comes back before anything new is offered.
    const List<Ref<BoosterWidget>> onOffer =
        _boosterWidgets.Where([](const Ref<BoosterWidget>& widget) { return widget->IsAvailable(); });
    // The check is repeated for each widget because Show may decline. If the first cannot be
    // offered, the second gets its turn; once one shows, the rest are passed over.
    for (const Ref<BoosterWidget>& widget : onOffer.IsEmpty() ? _boosterWidgets : onOffer) {
        if (!AnyBoosterButtonShowing()) {
            widget->Show();
        }
    }
}

void BoostersControllerWidget::RefreshBoostersTimers() {
    RefreshTimer(BoosterType::Attractions, *_shopsTimerLabel);
    RefreshTimer(BoosterType::Entrances, *_checkoutsTimerLabel);
}

void BoostersControllerWidget::RefreshTimer(BoosterType type, Label& label) {
    const float secondsLeft = _boostersSystem->GetRemainingTime(type);
    // Clamped so that a time just past the end, such as -0.5, reads as zero; the next line then
    // hides the panel.
    label.SetText(ToCronometer(std::max(secondsLeft, 0.0f)));
    SetTimerVisible(type, secondsLeft > 0);
}

void BoostersControllerWidget::SetTimerVisible(BoosterType type, bool isVisible) {
    // Only these two types have a timer panel. Without this check another type would fall through
    // to the checkouts panel.
    if (type != BoosterType::Attractions && type != BoosterType::Entrances) {
        return;
    }
    const bool isShops = type == BoosterType::Attractions;
    TimerPanel& panel = isShops ? _shopsTimerPanel : _checkoutsTimerPanel;
    CanvasGroup& group = isShops ? *_shopsTimer : *_checkoutsTimer;
    // Stores the new state and compares it with the old one. Refresh calls this repeatedly, and
    // without the early return the slide would start again each time.
    if (std::exchange(panel.isVisible, isVisible) == isVisible) {
        return;
    }
    if (isVisible) {
        panel.slider.SlideIn(group, TimerSlideDistance);
    } else {
        // The negative sign reverses the direction of the slide-in's distance.
        panel.slider.SlideOut(group, -TimerSlideDistance);
    }
}

void BoostersControllerWidget::OnBoosterStarted(const BoosterStartedEvent& event) {
    // Brings up the timer straight away instead of waiting for the next Refresh.
    RefreshBoostersTimers();
    Hide(event.BoosterType);
}

void BoostersControllerWidget::OnBoosterDismissed(const BoosterDismissedEvent& event) {
    Hide(event.BoosterType);
}

void BoostersControllerWidget::OnBoosterFinished(const BoosterFinishedEvent& event) {
    // Hides the panel without asking for the remaining time.
    SetTimerVisible(event.BoosterType, false);
}

} // namespace game
