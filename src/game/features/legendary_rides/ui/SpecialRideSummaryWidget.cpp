/*
 * Fills a ride's summary from its model: Show stores the model and refreshes at once, and the
 * tokens bar is given the same model to read for itself.
 */
#include "game/features/legendary_rides/ui/SpecialRideSummaryWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SpecialRideTokensBarWidget.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(SpecialRideSummaryWidget) {
    FIELDS(_rideImage, _nameLabel);
    OPTIONAL_FIELDS(_descLabel, _levelLabel);
    PARTS(_progressBarWidget);
}

void SpecialRideSummaryWidget::Show(const Ref<ISpecialRideUIModel>& ride) {
    SetData(ride);
    Refresh();
}

void SpecialRideSummaryWidget::RefreshInternal() {
    _rideImage->SetSprite(_model->RideIcon());
    _nameLabel->SetText(_model->RideName());
    _progressBarWidget->Show(*_model);
    // The description and level labels are optional fields, so they are null in a layout without
    // them.
    if (_descLabel) {
        _descLabel->SetText(_model->RideDesc());
    }
    if (_levelLabel) {
        // Level 0 means locked, so it gets the locked text instead of a number.
        _levelLabel->SetText(_model->Level() > 0 ? NumberUtils::ToReadableLevel(_model->Level())
                                                 : Localization::Get("UI_LEGENDARY_LOCKED"));
    }
}

} // namespace game
