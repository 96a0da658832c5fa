/*
 * Fills the figure tiles and the reward parts from their models, and registers the widget types.
 * Both faces of a tile share the Refresh of CollectibleBaseState.
 */
#include "game/features/collections/ui/CollectibleWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/effects/FigureWidget.h"
#include "game/ui/utils/AmountLabelWidget.h"

namespace game {

DESCRIBE(CollectibleBaseState) {
    PARTS(_figureWidget);
    OPTIONAL_PARTS(_amountLabelWidget);
    OPTIONAL_FIELDS(_nameLabel);
}

void CollectibleBaseState::Refresh() {
    _figureWidget->SetData(_model->FigureUIModel());
    // The name and the amount are optional parts, so a face without them is still valid; the
    // figure widget is required.
    if (_nameLabel) {
        _nameLabel->SetText(_model->Name());
    }
    if (_amountLabelWidget) {
        _amountLabelWidget->SetAmount(_model->CurrentAmount(), 1);
    }
}

REGISTER(CollectibleLockedState);
REGISTER(CollectibleUnlockedState);
REGISTER(CollectibleWidget);
REGISTER(CollectibleWidgetsPool);
REGISTER(CollectibleRewardInfoWidgetsPool);

DESCRIBE(CollectibleRewardInfoWidget) {
    FIELDS(_icon, _amount);
}

void CollectibleRewardInfoWidget::RefreshInternal() {
    _icon->SetSprite(_model->Icon());
    _amount->SetText(_model->Amount());
}

} // namespace game
