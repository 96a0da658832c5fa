#include "game/features/shop/IShopUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// A developer's way into a section of the shop.
class ShopShortcuts : public Component {
public:
    static void Describe(Type<ShopShortcuts>& type);

    void OpenShopMenuSection() { _uiSystem->ShowShopMenu(_section); }

private:
    Inject<GalvoraUISystem> _uiSystem;
    eShopSection _section = eShopSection::NONE;
};

DESCRIBE(ShopShortcuts) {
    INJECT(_uiSystem);
    FIELDS(_section);
    METHODS(OpenShopMenuSection);
}

} // namespace game
