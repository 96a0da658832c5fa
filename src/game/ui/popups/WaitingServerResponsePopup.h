#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class CanvasGroup;
}

namespace game {

/// Keeps the player's hands off while the server is asked. Most answers come before there is anything to see or hear of
/// it. Only the `WaitingService` takes it away.
class WaitingServerResponsePopup : public PopupMenu {
public:
    static void Describe(Type<WaitingServerResponsePopup>& type);

    bool CanClose() const override { return false; }

protected:
    void PreShow() override;
    void PreHide() override;
    void TickInternal(float deltaTime) override;

private:
    Ref<CanvasGroup> _picture;
};

} // namespace game
