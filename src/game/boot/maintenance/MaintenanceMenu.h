#pragma once

#include "game/boot/splash/BootScreen.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class IMaintenanceMenuUIService : public virtual Object {
public:
    /// Restarts the game.
    virtual void OnAcceptButtonClicked() = 0;
};

/// Tells a player who is in the park that the server is under maintenance.
class MaintenanceMenu : public MarketMenu {
public:
    static void Describe(Type<MaintenanceMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    /// Only the restart takes it away: there is no server to play on.
    bool CanClose() const override { return false; }

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void OnAcceptButtonClicked();

    Inject<IMaintenanceMenuUIService> _uiService;
    Ref<GalvoraButton> _acceptButton;
};

/// Tells the same to a player who is logging in.
class MaintenanceSplashMenu : public BootScreen {};

} // namespace game
