/*
 * Copies the icon and the ready-made amount text from the model into the widget at each refresh,
 * and registers the pool.
 */
#include "game/features/managers/ui/ManagerTokensInfoWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

REGISTER(ManagerTokensInfoWidgetsPool);

DESCRIBE(ManagerTokensInfoWidget) {
    FIELDS(_icon, _amount);
}

void ManagerTokensInfoWidget::RefreshInternal() {
    _icon->SetSprite(_model->Icon());
    _amount->SetText(_model->Amount());
}

} // namespace game
