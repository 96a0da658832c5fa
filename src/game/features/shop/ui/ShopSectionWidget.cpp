/*
 * Gives shop sections their common refresh: ask the service for availability, show or hide the
 * node, and call the subclass hook just for a section that shows.
 */
#include "game/features/shop/ui/ShopSectionWidget.h"

#include "engine/ui/RectTransform.h"
#include "game/features/shop/IShopUIService.h"

namespace game {

DESCRIBE(ShopSectionWidget) {
    INJECT(_uiService);
}

RectTransform& ShopSectionWidget::Rect() const {
    return *GetComponent<RectTransform>();
}

void ShopSectionWidget::Refresh() {
    // Until the service is ready, visibility and content stay as they are.
    if (!_uiService->CanRefresh()) {
        return;
    }
    const bool isAvailable = _uiService->IsSectionAvailable(ShopSection());
    GetNode().SetActive(isAvailable);
    if (isAvailable) {
        RefreshInternal();
    }
}

void ShopSectionWidget::OnSecondElapsed() {
    if (GetNode().IsActiveSelf()) {
        OnSecondElapsedInternal();
    }
}

DESCRIBE(SimpleShopSection) {
    FIELDS(_shopSection);
}

} // namespace game
