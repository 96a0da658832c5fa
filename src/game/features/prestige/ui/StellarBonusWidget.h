#pragma once

#include "game/features/prestige/ui/IStellarPrestigeUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class ButtonPriceReactiveDummy;

class IStellarBonusWidgetListener : public virtual Object {
public:
    virtual void UpgradeBonus(bool canBePurchased) = 0;
};

/// What a star is worth now and at the next level, and the button that buys that.
class StellarBonusWidget : public BaseWidgetOf<IStellarBonusWidgetUIModel, IStellarBonusWidgetListener> {
public:
    static void Describe(Type<StellarBonusWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    void OnBuyClicked();

    Ref<Node> _currentBonusTab;
    Ref<Node> _maxTab;
    Ref<Node> _arrow;
    Ref<Label> _currentBonus;
    Ref<Label> _nextBonus;
    Ref<ButtonPriceReactiveDummy> _buyButton;
};

} // namespace game
