/*
 * Fills a skin card from its model: the icon must be present in the layout, while the description
 * is written only where a label was given for it.
 */
#include "game/features/legendary_rides/ui/LegendaryRideSkinWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(LegendaryRideSkinWidget) {
    FIELDS(_skinImage);
    OPTIONAL_FIELDS(_skinDescLabel);
}

void LegendaryRideSkinWidget::RefreshInternal() {
    _skinImage->SetSprite(_model->SkinIcon());
    if (_skinDescLabel) {
        _skinDescLabel->SetText(_model->SkinDescription());
    }
}

REGISTER(LegendaryRideSkinWidgetPool);

} // namespace game
