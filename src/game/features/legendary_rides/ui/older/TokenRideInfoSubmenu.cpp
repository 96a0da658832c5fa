/*
 * Splits the submenu's model between its two widgets, the ride's figures and its level pages, and
 * passes refreshes on to both.
 */
#include "game/features/legendary_rides/ui/older/TokenRideInfoSubmenu.h"

#include "game/features/legendary_rides/ui/older/TokenRideBonusesInfoWidget.h"

namespace game {

DESCRIBE(TokenRideInfoSubmenu) {
    PARTS(_infoWidget, _bonusesInfoWidget);
}

void TokenRideInfoSubmenu::SetDataInternal(const Ref<ITokenRideInfoSubmenuUIModel>& model) {
    // Clicks on the remove button reach this submenu only through this listener.
    _infoWidget->SetListener(this);
    _infoWidget->SetData(model->TokenRideInfo());
    _bonusesInfoWidget->SetData(model->TokenRideBonusesInfo());
}

void TokenRideInfoSubmenu::RefreshInternal() {
    _infoWidget->Refresh();
    _bonusesInfoWidget->Refresh();
}

} // namespace game
