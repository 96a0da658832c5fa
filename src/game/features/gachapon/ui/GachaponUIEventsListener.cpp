/*
 * Carries spin results and newly generated tickets to the gachapon's menu. Each handler first
 * looks for a visible menu and does nothing without one.
 */
#include "game/features/gachapon/ui/GachaponUIEventsListener.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/gachapon/ui/GachaponMenu.h"
#include "game/features/gachapon/ui/GachaponMenuService.h"
#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(GachaponUIEventsListener) {
    INJECT(_uiSystem, _menuService);
}

void GachaponUIEventsListener::OnSpinSucceed(const List<Ref<GachaPrizesModel>>& prizes) {
    const Ref<GachaponMenu> menu = _uiSystem->FindVisibleMenu<GachaponMenu>();
    if (!menu) {
        return;
    }
    if (prizes.IsEmpty()) {
        // With no prize there is no show to end the spin, so the reset is what unlocks the launch
        // button.
        menu->ResetMachine();
        Debug::LogError("#GACHAPON# Spin succeed but no prizes returned. CHECK CATEGORIES and GACHA");
        return;
    }
    // Of three prizes, the first alone is animated.
    menu->PlayMachineAnimation(_menuService->GetGachaponRewardModel(prizes.First()));
    // Refresh is used and not SetData, which would reset the machine and stop the show just
    // started.
    menu->Refresh();
}

void GachaponUIEventsListener::OnSpinFailed() {
    if (const Ref<GachaponMenu> menu = _uiSystem->FindVisibleMenu<GachaponMenu>()) {
        menu->ResetMachine();
        menu->Refresh();
        // Sits inside the check, so a player who has left the menu sees no error.
        _uiSystem->Popups->ShowErrorPopup();
    }
}

void GachaponUIEventsListener::OnTicketsGenerated(int ticketsGenerated) {
    if (const Ref<GachaponMenu> menu = _uiSystem->FindVisibleMenu<GachaponMenu>()) {
        menu->Refresh();
    }
}

BIND_UI_SERVICE(IGachaponUIEventsListener, GachaponUIEventsListener);

} // namespace game
