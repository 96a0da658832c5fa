/*
 * Keeps a price button's text, look and pressability in step with its price, the player's balance
 * and two mode flags. A new price goes through SetPrice, which writes the text and then calls
 * InternalRefresh; the ShowAs methods set the flags through ShowLook. InternalRefresh is virtual,
 * so a derived button can replace the rule for pressing while keeping the rest.
 */
#include "game/ui/widgets/prices/ButtonPriceReactive.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/features/videos/ui/RemainingVideoUpgradesWidget.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(ButtonPriceReactive) {
    INJECT(_marketSystem, _currenciesSystem, _uiSystem);
    FIELDS(_textPrice, button, _normalArea, _currency, UseCurrentIslandTheme);
    OPTIONAL_FIELDS(_currencyIcon, _maxArea, _lockedArea);
}

void ButtonPriceReactive::SetRequiredPrice(double price) {
    _price = price;
    SetPrice();
}

bool ButtonPriceReactive::Interactable() const {
    return button->Interactable();
}

void ButtonPriceReactive::SetInteractable(bool interactable) {
    button->SetInteractable(interactable);
}

bool ButtonPriceReactive::CanPurchaseItem() const {
    return _currenciesSystem->GetAmount(ResourceUtils::ToStaticId(_currency)) >= _price;
}

void ButtonPriceReactive::InternalRefresh() {
    // An exact balance is enough: 100 held against a price of 100 can be pressed, 99 cannot.
    const bool isPressable = CanPurchaseItem() && !_isMaxMode && !_isLocked;
    SetInteractable(isPressable);
    if (isPressable) {
        onInteractable.Invoke();
    }
}

void ButtonPriceReactive::SetPrice() {
    _textPrice->SetText(PriceText());
    InternalRefresh();
}

std::string ButtonPriceReactive::PriceText() const {
    if (_price == 0) {
        return Localization::Get("UI_FREE");
    }
    std::string droppedUnit;
    return _currency == eResource::MONEY ? ToShortUnitWithUnits(_price) : ToShortNoDecimalsUnit(_price, droppedUnit);
}

void ButtonPriceReactive::ShowAsNormal() {
    // ShowLook comes first because InternalRefresh reads the flags it clears. The icon call also
    // precedes the refresh, since it may change the island whose money an override reads.
    ShowLook(false, false);
    SetCurrencyIcon(_uiSystem->GetCurrentIslandId());
    SetBackgroundIcon(_uiSystem->GetCurrentIslandId());
    InternalRefresh();
}

void ButtonPriceReactive::ShowAsMaxReached() {
    ShowLook(true, false);
    SetInteractable(false);
}

void ButtonPriceReactive::ShowAsLocked() {
    // Locked sets both flags, so the normal area hides, and ShowLook keeps the maximum area hidden
    // too.
    ShowLook(true, true);
    SetInteractable(false);
}

void ButtonPriceReactive::ShowLook(bool isMaxMode, bool isLocked) {
    _isMaxMode = isMaxMode;
    _isLocked = isLocked;
    _normalArea->SetActive(!isMaxMode);
    if (_maxArea) {
        _maxArea->SetActive(isMaxMode && !isLocked);
    }
    if (_lockedArea) {
        _lockedArea->SetActive(isLocked);
    }
}

void ButtonPriceReactive::SetCurrencyIcon(const std::string& island) {
    // With the theme off, _islandSelected keeps its value, "main" at first.
    if (UseCurrentIslandTheme) {
        _islandSelected = island;
    }
    if (_currencyIcon) {
        _currencyIcon->SetSprite(_uiSystem->GetCurrencySprite(_currency));
    }
}

void ButtonPriceReactive::SetBackgroundIcon(const std::string& island) {
    if (UseCurrentIslandTheme) {
        button->SetBackground(_uiSystem->GetButtonBackgroundSprite(island));
    }
}

REGISTER(ButtonPriceReactiveDummy);

DESCRIBE(ButtonPriceReactiveUpgradeVideo) {
    FIELDS(remainingVideoUpgradesWidget);
}

void ButtonPriceReactiveUpgradeVideo::Tick(float deltaTime) {
    remainingVideoUpgradesWidget->GetNode().SetActive(false);
}

void ButtonPriceReactiveUpgradeVideo::InternalRefresh() {
    // For other currencies the button stays as it was. Locked needs no test here, because
    // ShowAsLocked sets _isMaxMode as well.
    if (_currency == eResource::MONEY) {
        SetInteractable(_marketSystem->GetMoney(_islandSelected) >= _price && !_isMaxMode);
    }
}

} // namespace game
