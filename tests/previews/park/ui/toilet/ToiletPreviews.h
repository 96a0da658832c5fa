/*
 * Backs the toilet menu with a single upgrades submenu reference that a caller assigns and the
 * getter returns.
 */
#pragma once

#include "game/park/ui/toilet/IToiletMenuUIService.h"

namespace game {

class TestToiletMenuUIModel : public IToiletMenuUIModel {
public:
    Ref<IToiletUpgradesSubMenuModel> ToiletUpgradesSubMenuModel() const override { return toiletUpgradesSubMenuModel; }

    Ref<IToiletUpgradesSubMenuModel> toiletUpgradesSubMenuModel;
};

} // namespace game
