/*
 * Copies the icon and the amount text from the model into the widget at each refresh, without
 * formatting them here.
 */
#include "game/ui/widgets/resources/ManagerTokensInfoWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game::ui {

REGISTER(ManagerTokensInfoWidgetsPool);

DESCRIBE(ManagerTokensInfoWidget) {
    FIELDS(_icon, _amount);
}

void ManagerTokensInfoWidget::RefreshInternal() {
    _icon->SetSprite(_model->Icon());
    _amount->SetText(_model->Amount());
}

} // namespace game::ui
