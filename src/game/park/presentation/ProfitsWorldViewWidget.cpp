#include "game/park/presentation/ProfitsWorldViewWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(ProfitsWorldViewWidget) {
    INJECT(_profitsWorldViewSystem);
    FIELDS(_button, _icon, _showIcon, _hideIcon, _showAlpha, _hideAlpha);
}

void ProfitsWorldViewWidget::Refresh() {
    GetNode().SetActive(_profitsWorldViewSystem->IsEnabled());
    if (!_profitsWorldViewSystem->IsEnabled()) {
        return;
    }
    const bool isShowing = _profitsWorldViewSystem->IsShowing();
    _icon->SetSprite(isShowing ? _showIcon : _hideIcon);
    _icon->SetColor({1, 1, 1, isShowing ? _showAlpha : _hideAlpha});
}

void ProfitsWorldViewWidget::InitializeInternal() {
    _button->Initialize();
}

void ProfitsWorldViewWidget::SubscribeToEventsInternal() {
    _button->onClick.Add({this, [this] { _profitsWorldViewSystem->Toggle(); }});
}

void ProfitsWorldViewWidget::UnSubscribeToEventsInternal() {
    _button->onClick.Clear();
}

} // namespace game
