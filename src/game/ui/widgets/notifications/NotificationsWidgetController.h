#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Animator;
class CanvasGroup;
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class GalvoraButton;
class UIVisibilityAnimationBase;

/// Something that has just happened, such as the use of a booster.
class INotificationWidgetModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Title() const = 0;
    virtual std::string Description() const = 0;

    /// The seconds for which it stays fully shown.
    virtual int ShowDuration() const = 0;
};

/// The banner that drops in over the HUD.
class NotificationWidget : public BaseWidgetOf<INotificationWidgetModel> {
public:
    static void Describe(Type<NotificationWidget>& type);

    Sequence Show();
    Sequence Hide();

    /// From its show until its hide has ended.
    bool IsPlaying() const { return GetNode().IsActiveSelf(); }

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void RefreshInternal() override;

private:
    Ref<Image> _icon;
    Ref<Label> _title;
    Ref<Label> _description;
    Ref<UIVisibilityAnimationBase> _animation;
    Ref<Animator> _animator;
};

/// Shows notifications one after another in its one banner, until the player closes them all.
class NotificationsWidgetController : public BaseWidget {
public:
    static void Describe(Type<NotificationsWidgetController>& type);

    void ShowNotification(const Ref<INotificationWidgetModel>& model);

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void ShowNotificationNow(const Ref<INotificationWidgetModel>& model);
    void StartHiding();
    void ShowNext();
    void RemoveBackground();
    void OnCloseButtonClicked();

    Ref<GalvoraButton> _closeButton;
    Ref<CanvasGroup> _background;
    Ref<NotificationWidget> _notificationWidget;
    List<Ref<INotificationWidgetModel>> _queue;
    Sequence _sequence;
};

} // namespace game
