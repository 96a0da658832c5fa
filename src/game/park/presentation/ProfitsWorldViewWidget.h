/*
 * Declares a button widget that holds no state of its own: Refresh reads the system and picks one
 * of two sprites and opacities.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Sprite;
}

namespace game {

class GalvoraButton;
class IProfitsWorldViewSystem;

/// The HUD's switch for the income labels over the rides.
class ProfitsWorldViewWidget : public BaseWidget {
public:
    static void Describe(Type<ProfitsWorldViewWidget>& type);

    void Refresh();

protected:
    void SubscribeToEventsInternal() override;

private:
    Inject<IProfitsWorldViewSystem> _profitsWorldViewSystem;
    Ref<GalvoraButton> _button;
    Ref<Image> _icon;
    Ref<Sprite> _showIcon;
    Ref<Sprite> _hideIcon;
    // Opacity of the icon while the labels are shown, from 0 to 1.
    float _showAlpha = 0.6f;
    float _hideAlpha = 0.4f;
};

} // namespace game
