#include "game/features/shop/ui/InGameShopSection.h"

#include "game/ui/UIComponent.h"

namespace game {

DESCRIBE(InGameShopSection) {
    PARTS(_widgetsPool);
}

void InGameShopSection::RefreshInternal() {
    _widgetsPool->ShowWidgets(_uiService->GetInGameUIModels(EnumName(ShopSection())));
}

} // namespace game
