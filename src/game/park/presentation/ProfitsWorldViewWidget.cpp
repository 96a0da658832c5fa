/*
 * Draws the switch from the system's state and sends clicks back to it. The click does not redraw
 * the button itself: Toggle notifies the emitter, which asks the main menu to refresh this widget.
 */
#include "game/park/presentation/ProfitsWorldViewWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(ProfitsWorldViewWidget) {
    INJECT(_profitsWorldViewSystem);
    FIELDS(_icon, _showIcon, _hideIcon, _showAlpha, _hideAlpha);
    PARTS(_button);
}

void ProfitsWorldViewWidget::Refresh() {
    // The button is hidden while the system is not initialised, when Toggle would do nothing.
    GetNode().SetActive(_profitsWorldViewSystem->IsEnabled());
    if (!_profitsWorldViewSystem->IsEnabled()) {
        return;
    }
    const bool isShowing = _profitsWorldViewSystem->IsShowing();
    _icon->SetSprite(isShowing ? _showIcon : _hideIcon);
    _icon->SetColor({1, 1, 1, isShowing ? _showAlpha : _hideAlpha});
}

void ProfitsWorldViewWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _profitsWorldViewSystem->Toggle(); }});
}

} // namespace game
