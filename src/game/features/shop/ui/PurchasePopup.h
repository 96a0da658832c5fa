#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
}

namespace game {

class ButtonPriceReactive;
class ShopAnalytics;

/// Asks before gems are spent. Accepting closes it, and then the purchase begins.
class PurchasePopup : public PopupMenu {
public:
    static void Describe(Type<PurchasePopup>& type);

protected:
    void SubscribeToEventsInternal() override;
    void ShowOffer(const std::string& icon, int price);
    virtual void Buy() = 0;

    Inject<ShopAnalytics> _shopAnalytics;

private:
    Routine Accept();

    Ref<Image> _mainIcon;
    Ref<ButtonPriceReactive> _acceptButton;
};

} // namespace game
