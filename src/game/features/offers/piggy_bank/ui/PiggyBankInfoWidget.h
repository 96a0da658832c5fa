/*
 * Declares an info panel that knows its surroundings through two interfaces only: a model that
 * supplies the text, and a listener that hears of the closing.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class UIVisibilityAnimationBase;

class IPiggyBankInfoModel : public virtual Object {
public:
    virtual std::string Info() const = 0;
};

class IPiggyBankInfoListener : public virtual Object {
public:
    // Called right after the hide animation was asked for, so the panel may still be visible at
    // this point.
    virtual void OnInfoWidgetHide() = 0;
};

/// The panel that explains the piggy bank.
class PiggyBankInfoWidget : public BaseWidgetOf<IPiggyBankInfoModel, IPiggyBankInfoListener> {
public:
    using IModel = IPiggyBankInfoModel;
    using IListener = IPiggyBankInfoListener;

    static void Describe(Type<PiggyBankInfoWidget>& type);

    Sequence Show();
    Sequence Hide();
    // Skips the animation and does not call the listener, so the caller has to restore whatever
    // OnInfoWidgetHide would.
    void HideInstantly();

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    void OnCloseButtonClicked();

    Ref<UIVisibilityAnimationBase> _animation;
    Ref<Label> _infoLabel;
    Ref<GalvoraButton> _closeButton;
};

} // namespace game
