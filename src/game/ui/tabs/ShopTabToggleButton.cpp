/*
 * Combines two reactions to a click on a shop tab: one flips its background, the other reports the
 * click to the owner. The first is connected while the component is enabled, the second by
 * SubscribeToEvents. Setting the state directly tells nobody.
 */
#include "game/ui/tabs/ShopTabToggleButton.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/park/common/ParkEvents.h"

namespace game {

DESCRIBE(ShopTabToggleButton) {
    FIELDS(_originalBackground, _toggledBackground, ShopSection);
}

void ShopTabToggleButton::Init(bool initialState, const Action<ShopTabToggleButton&>& callback) {
    onToggle = callback.Weakly();
    SetToggle(false);
}

void ShopTabToggleButton::SubscribeToEvents(const Action<ShopTabToggleButton&>& callback) {
    onClick.Add({this, &ShopTabToggleButton::OnTabClicked});
    // Leaves the new callback as the sole listener.
    onShopTabButtonClickedEvent.Clear();
    onShopTabButtonClickedEvent.Add(callback);
}

void ShopTabToggleButton::UnsubscribeToEvents() {
    onClick.Clear();
    onShopTabButtonClickedEvent.Clear();
}

void ShopTabToggleButton::SetToggle(bool isToggled) {
    _isToggled = isToggled;
    _originalBackground->SetActive(!isToggled);
    _toggledBackground->SetActive(isToggled);
}

void ShopTabToggleButton::Toggle() {
    // The state changes before the callback, so the owner sees the new one and can reset other
    // tabs through SetToggle without triggering their callbacks.
    SetToggle(!_isToggled);
    onToggle(*this);
}

void ShopTabToggleButton::OnTabClicked() {
    // The owner hears of the click before the tutorial's message goes out.
    onShopTabButtonClickedEvent.Invoke(*this);
    if (IsTutorialRunning()) {
        _messageBus->Notify(ShopTabSelectedEvent{});
    }
}

} // namespace game
