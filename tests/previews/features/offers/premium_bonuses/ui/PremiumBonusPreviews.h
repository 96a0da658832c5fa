/*
 * Presents one premium bonus through the widget's interface, using fields the preview sets. The
 * getters return them as they are, so state, cost and the buy flag do not influence one another.
 */
#pragma once

#include "game/features/offers/premium_bonuses/ui/PremiumBonusWidget.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestPremiumBonusWidgetUIModel : public IPremiumBonusWidgetUIModel {
public:
    std::string Id() const override { return id; }
    eState State() const override { return state; }
    Ref<Sprite> BonusIcon() const override { return bonusIcon; }
    std::string Name() const override { return name; }
    std::string Description() const override { return description; }
    Ref<Sprite> StatIcon() const override { return statIcon; }
    std::string StatTextValue() const override { return statTextValue; }
    Ref<IResourceUIModel> Cost() const override { return cost; }
    bool CanBuy() const override { return canBuy; }

    std::string id;
    // Starts LOCKED; a preview of another state has to set it.
    eState state = eState::LOCKED;
    Ref<Sprite> bonusIcon;
    std::string name;
    std::string description;
    Ref<Sprite> statIcon;
    std::string statTextValue;
    Ref<IResourceUIModel> cost;
    // Setting a cost or a state leaves this false, so a bonus that can be bought needs the flag
    // too.
    bool canBuy = false;
};

} // namespace game
