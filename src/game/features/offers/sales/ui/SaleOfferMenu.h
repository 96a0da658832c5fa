#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

/// The base of the large menus of sales, for which the header steps aside.
class SaleOfferMenu : public MarketMenu {
public:
    bool HideCameraOnShow() const override { return false; }
    bool ShowsHeader() const override { return false; }

protected:
    void CloseByItself();

private:
    RoutineHandle _closing;
};

} // namespace game
