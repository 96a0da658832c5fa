#pragma once

#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

/// What the HUD's access widgets share: a button that leads somewhere, which each names among its `PARTS`.
template <class Base>
class AccessWidget : public Base {
protected:
    virtual GalvoraButton& AccessButton() const = 0;
    virtual void OnAccessButtonClicked() = 0;

    void SubscribeToEventsInternal() override {
        Base::SubscribeToEventsInternal();
        this->Listen(AccessButton().onClick, {this, [this] { OnAccessButtonClicked(); }});
    }
};

/// An access widget that comes and goes by an animation. One that is visible stays so when it is enabled again.
template <class Base>
class AnimatedAccessWidget : public AccessWidget<Base> {
public:
    bool IsVisible() const { return _isVisible; }
    void ShowInstantly() {
        _animation->ShowInstantly();
        _isVisible = true;
    }

protected:
    void OnEnable() override {
        if (_isVisible) {
            ShowInstantly();
        }
    }
    void InitializeInternal() override {
        AccessWidget<Base>::InitializeInternal();
        _animation->Initialize();
        _isVisible = false;
    }
    void DisposeInternal() override {
        AccessWidget<Base>::DisposeInternal();
        _animation->Dispose();
    }

    Ref<UIVisibilityAnimationBase> _animation;
    bool _isVisible = false;
};

} // namespace game
