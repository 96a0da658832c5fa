/*
 * Fills a resource's amount and icons from its model, and adds colour and fallback icons when the
 * resource is a cost. RefreshInternal calls three virtual steps, and the cost widget extends each
 * by running the base step first and then its own.
 */
#include "game/ui/widgets/resources/ResourceWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(ResourceWidget) {
    FIELDS(_amountLabel);
    OPTIONAL_FIELDS(_icon, _bigIcon);
}

void ResourceWidget::RefreshInternal() {
    RefreshAmount();
    RefreshIcon();
    RefreshBigIcon();
}

void ResourceWidget::RefreshAmount() {
    _amountLabel->SetText(NumberUtils::ToReadableValue(_model->Amount()));
}

void ResourceWidget::RefreshIcon() {
    if (_icon) {
        _icon->SetSprite(_model->Icon());
    }
}

void ResourceWidget::RefreshBigIcon() {
    // A layout may leave out either icon, so both are tested before use.
    if (_bigIcon) {
        _bigIcon->SetSprite(_model->BigIcon());
    }
}

DESCRIBE(ResourceCostWidget) {
    INJECT(_resourcesUIService);
    FIELDS(_enoughResourcesColor, _notEnoughResourcesColor);
}

void ResourceCostWidget::SetAffordability(bool hasEnough) {
    // The flag is kept so that a later RefreshAmount can apply the same colour again.
    _hasEnough = hasEnough;
    ApplyAmountColor();
}

void ResourceCostWidget::RefreshAmount() {
    ResourceWidget::RefreshAmount();
    ApplyAmountColor();
}

void ResourceCostWidget::RefreshIcon() {
    ResourceWidget::RefreshIcon();
    FallBackToDefaultIcon(_icon);
}

void ResourceCostWidget::RefreshBigIcon() {
    ResourceWidget::RefreshBigIcon();
    FallBackToDefaultIcon(_bigIcon);
}

void ResourceCostWidget::ApplyAmountColor() {
    _amountLabel->SetColor(_hasEnough ? _enoughResourcesColor : _notEnoughResourcesColor);
}

void ResourceCostWidget::FallBackToDefaultIcon(const Ref<Image>& image) const {
    // This must follow the base refresh, which may have left the image without a sprite.
    if (image && !image->GetSprite()) {
        image->SetSprite(_resourcesUIService->GetResourceDefaultIcon(_model->Resource()));
    }
}

REGISTER(ResourceWidgetsPool);

void ResourceWidgetsPool::SetAffordability(bool hasEnough) {
    for (const Ref<ResourceWidget>& widget : _widgets) {
        // Plain resource widgets ignore this call; cost widgets recolour their amount.
        widget->SetAffordability(hasEnough);
    }
}

} // namespace game
