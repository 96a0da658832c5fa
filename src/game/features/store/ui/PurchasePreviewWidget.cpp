/*
 * Copies two sprites and a title from the model into the widget's scene parts, and registers the
 * pool that serves such widgets.
 */
#include "game/features/store/ui/PurchasePreviewWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

REGISTER(PurchasePreviewWidgetPool);

DESCRIBE(CommonPurchasePreviewWidget) {
    FIELDS(_previewImage, _titleImage, _titleLabel);
}

void CommonPurchasePreviewWidget::RefreshInternal() {
    // The preview's pictures and title are only on this narrower interface.
    const auto model = _model.Cast<ICommonPurchasePreviewWidgetUIModel>();
    _previewImage->SetSprite(model->PreviewIcon());
    _titleImage->SetSprite(model->TitleIcon());
    _titleLabel->SetText(model->Title());
}

} // namespace game
