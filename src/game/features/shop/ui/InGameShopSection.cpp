#include "game/features/shop/ui/InGameShopSection.h"

#include "game/ui/UIComponent.h"

namespace game {

DESCRIBE(InGameShopSection) {
    PARTS(_widgetsPool);
}

void InGameShopSection::RefreshInternal() {
    _widgetsPool->ShowWidgets(_uiService->GetInGameUIModels(EnumName(ShopSection())));
}

void InGameShopSection::OnSecondElapsedInternal() {
    // What a time warp brings changes when a booster is used or ends.
    if (_uiService->CanRefresh()) {
        _widgetsPool->RefreshWidgets();
    }
}

} // namespace game
