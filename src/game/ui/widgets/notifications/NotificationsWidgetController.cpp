/*
 * Plays notifications through a single banner, one run at a time. A run fades the background in,
 * shows the banner, waits, hides it and then takes the oldest waiting model. Whether the banner is
 * free is read from its node's active flag, which its show sets and the end of its hide clears, so
 * that flag decides between showing a model and queueing it. Closing empties the queue and cuts
 * the current run short.
 */
#include "game/ui/widgets/notifications/NotificationsWidgetController.h"

#include "engine/animation/Animator.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

namespace {

constexpr float BackgroundFadeSeconds = 0.15f;

} // namespace

DESCRIBE(NotificationWidget) {
    FIELDS(_icon, _title, _description, _animation, _animator);
}

void NotificationWidget::InitializeInternal() {
    // The active flag is what `IsPlaying` reads. Left active, the banner would count as busy and
    // the first notification would be queued, with no run to take it out again.
    GetNode().SetActive(false);
    _animation->Initialize();
}

void NotificationWidget::DisposeInternal() {
    _animation->Dispose();
}

void NotificationWidget::RefreshInternal() {
    _icon->SetSprite(_model->Icon());
    _title->SetText(_model->Title());
    _description->SetText(_model->Description());
}

Sequence NotificationWidget::Show() {
    GetNode().SetActive(true);
    return _animation->Show().OnComplete({this, [this] { _animator->SetTrigger("show"); }});
}

Sequence NotificationWidget::Hide() {
    // `ShowNext` needs the node to be inactive by the time it runs, or `ShowNotification` would
    // put the model back into the queue.
    return _animation->Hide().OnComplete({this, [this] { GetNode().SetActive(false); }});
}

DESCRIBE(NotificationsWidgetController) {
    FIELDS(_closeButton, _background);
    PARTS(_notificationWidget);
}

void NotificationsWidgetController::InitializeInternal() {
    RemoveBackground();
    SubscribeToEvents();
}

void NotificationsWidgetController::DisposeInternal() {
    _queue.Clear();
    _sequence.Kill();
}

void NotificationsWidgetController::SubscribeToEventsInternal() {
    Listen(_closeButton->onClick, {this, &NotificationsWidgetController::OnCloseButtonClicked});
}

void NotificationsWidgetController::ShowNotification(const Ref<INotificationWidgetModel>& model) {
    if (_notificationWidget->IsPlaying()) {
        _queue.Add(model);
    } else {
        ShowNotificationNow(model);
    }
}

void NotificationsWidgetController::ShowNotificationNow(const Ref<INotificationWidgetModel>& model) {
    _notificationWidget->SetData(model);
    _notificationWidget->Refresh();

    // A fade-out left from the previous hide would work against this fade-in, and its completion
    // would deactivate the background under the new banner.
    Tweens::Kill(*_background);
    Tweens::Fade(*_background, 1, BackgroundFadeSeconds);
    _background->GetNode().SetActive(true);

    _sequence = NewSequence()
                    .SetLink(*this)
                    .Append(_notificationWidget->Show())
                    .AppendInterval(static_cast<float>(model->ShowDuration()))
                    .OnComplete({this, &NotificationsWidgetController::StartHiding});
}

// The hide is built only now, because building it stops the animation's show.
void NotificationsWidgetController::StartHiding() {
    // With more models waiting, the background stays up between two banners instead of fading out
    // and in again.
    if (_queue.IsEmpty()) {
        Tweens::Fade(*_background, 0, BackgroundFadeSeconds)
            .OnComplete({this, &NotificationsWidgetController::RemoveBackground});
    }
    _sequence = NewSequence()
                    .SetLink(*this)
                    .Append(_notificationWidget->Hide())
                    .OnComplete({this, &NotificationsWidgetController::ShowNext});
}

void NotificationsWidgetController::ShowNext() {
    if (!_queue.IsEmpty()) {
        ShowNotification(_queue.TakeAt(0));
    }
}

void NotificationsWidgetController::RemoveBackground() {
    Tweens::Kill(*_background);
    _background->SetAlpha(0);
    _background->GetNode().SetActive(false);
}

void NotificationsWidgetController::OnCloseButtonClicked() {
    // The queue and the sequence go first, so that neither the pending hide nor the next model can
    // start from the run being cut.
    _queue.Clear();
    _sequence.Kill();
    if (_notificationWidget->IsPlaying()) {
        // Completing the hide with its callbacks is what deactivates the node. Without them the
        // banner would go on counting as busy.
        _notificationWidget->Hide().Complete(Callbacks::Run);
    }
    RemoveBackground();
}

} // namespace game
