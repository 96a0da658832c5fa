#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

/// The base of the large menus of sales, for which the header steps aside.
class SaleOfferMenu : public MarketMenu {
public:
    bool HideCameraOnShow() const override { return false; }

protected:
    void PreShow() override;
    void PreHide() override;
};

} // namespace game
