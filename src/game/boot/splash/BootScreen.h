#pragma once

#include "game/ui/menus/Menu.h"

namespace game {

class RestartManager;

/// A window over the splash screen that says why the game cannot start. It is on no stack, and stays up until the
/// player tries again.
class BootScreen : public Menu {
public:
    static void Describe(Type<BootScreen>& type);

protected:
    /// That of the splash screen.
    std::string UILayer() const override { return "Overlay"; }
    Sequence ShowInternal() override;
    Sequence HideInternal() override;
    void InitializeInternal() override {}
    void DisposeInternal() override {}
    void SubscribeToEventsInternal() override {}
    void UnSubscribeToEventsInternal() override {}
    void ShowInstantlyInternal() override {}
    void HideInstantlyInternal() override {}

private:
    void OnTryAgainClicked();

    Inject<RestartManager> _restartManager;
    Ref<CanvasGroup> _background;
    Ref<CanvasGroup> _content;
};

} // namespace game
