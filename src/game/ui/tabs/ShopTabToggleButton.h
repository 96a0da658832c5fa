#pragma once

#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

/// A tab of the shop, which each click toggles. Its owner resets the others.
class ShopTabToggleButton : public MarketButton {
public:
    static void Describe(Type<ShopTabToggleButton>& type);

    /// It starts untoggled, whatever the initial state. The callback does not keep its receiver alive.
    void Init(bool initialState, const Action<ShopTabToggleButton&>& callback);
    void SubscribeToEvents(const Action<ShopTabToggleButton&>& callback);

    /// Removes every listener of its clicks, also the one that toggles it.
    void UnsubscribeToEvents();

    bool IsToggled() const { return _isToggled; }
    void SetToggle(bool isToggled);

    eShopSection ShopSection = eShopSection::NO_ADS;
    Action<ShopTabToggleButton&> onToggle;
    Event<ShopTabToggleButton&> onShopTabButtonClickedEvent;

protected:
    void OnEnable() override { onClick.Add({this, &ShopTabToggleButton::Toggle}); }
    void OnDisable() override { onClick.Remove({this, &ShopTabToggleButton::Toggle}); }

private:
    void Toggle();
    void OnTabClicked();

    Ref<Node> _originalBackground;
    Ref<Node> _toggledBackground;
    bool _isToggled = false;
};

} // namespace game
