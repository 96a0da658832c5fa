#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

/// A page of the hub. It makes an entrance of its own the first time that it is shown.
template <class T>
class EventHubSubmenu : public SubMenuView<T> {
public:
    static void Describe(Type<EventHubSubmenu>& type) { FIELDS(_firstTimeAnimation); }

protected:
    virtual Sequence ShowFirstTime() = 0;

    Sequence PlayFirstTimeAnimation(float delay) {
        _firstTimeAnimation->HideInstantly();
        return this->_sequence = NewSequence().AppendInterval(delay).Append(_firstTimeAnimation->Show());
    }

    void InitializeInternal() override {
        SubMenuView<T>::InitializeInternal();
        _firstTimeAnimation->Initialize();
    }

    Sequence ShowInternal() final { return _menuShownInThisSession ? SubMenuView<T>::ShowInternal() : ShowFirstTime(); }
    void PreHide() override { _menuShownInThisSession = true; }

    bool _menuShownInThisSession = false;

private:
    Ref<UIVisibilityAnimationBase> _firstTimeAnimation;
    RegisteredTemplate<EventHubSubmenu> _registered;
};

} // namespace game
