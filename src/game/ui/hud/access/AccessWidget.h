#pragma once

#include "game/ui/core/buttons/GalvoraButton.h"

namespace game::ui {

/// What the HUD's access widgets share: a button that lives as long as they do.
template <class Base>
class AccessWidget : public Base {
protected:
    virtual GalvoraButton& AccessButton() const = 0;
    virtual void OnAccessButtonClicked() = 0;

    void InitializeInternal() override {
        Base::InitializeInternal();
        AccessButton().Initialize();
    }
    void DisposeInternal() override {
        Base::DisposeInternal();
        AccessButton().Dispose();
    }
    void SubscribeToEventsInternal() override {
        Base::SubscribeToEventsInternal();
        AccessButton().onClick.Add({this, [this] { OnAccessButtonClicked(); }});
    }
    void UnSubscribeToEventsInternal() override {
        Base::UnSubscribeToEventsInternal();
        AccessButton().onClick.Clear();
    }
};

} // namespace game::ui
