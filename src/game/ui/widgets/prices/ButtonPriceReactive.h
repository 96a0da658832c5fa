#pragma once

#include "game/Game.h"
#include "game/park/currencies/eResource.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game {

class GalvoraUISystem;
class ICurrenciesSystem;
class MarketButton;
class MarketSystem;
class RemainingVideoUpgradesWidget;

/// A price on a plain button, which can be pressed only while the player can pay and the thing is neither at its
/// maximum nor locked. It reads the balance whenever its owner refreshes it.
class ButtonPriceReactive : public Component {
public:
    static void Describe(Type<ButtonPriceReactive>& type);

    double RequiredPrice() const { return _price; }
    void SetRequiredPrice(double price);
    bool CanBePurchased() const { return CanPurchaseItem(); }
    bool Interactable() const;
    void SetInteractable(bool interactable);
    void Refresh() { InternalRefresh(); }

    void ShowAsNormal();
    void ShowAsMaxReached();
    void ShowAsLocked();
    void SetCurrencyIcon(const std::string& island);
    void SetBackgroundIcon(const std::string& island);

    Ref<MarketButton> button;
    bool UseCurrentIslandTheme = true;
    Event<> onInteractable; ///< At each refresh that finds it pressable.

protected:
    virtual bool CanPurchaseItem() const;
    virtual void InternalRefresh();
    virtual void SetPrice();

    Inject<MarketSystem> _marketSystem;
    eResource _currency = eResource::MONEY;
    double _price = 0;
    bool _isMaxMode = false;
    bool _isLocked = false;
    std::string _islandSelected = "main";

private:
    std::string PriceText() const;
    void ShowLook(bool isMaxMode, bool isLocked);

    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Ref<Label> _textPrice;
    Ref<Image> _currencyIcon;
    Ref<Node> _normalArea;
    Ref<Node> _maxArea;
    Ref<Node> _lockedArea;
};

/// Shows a price, and leaves it to its owner whether it can be pressed.
class ButtonPriceReactiveDummy : public ButtonPriceReactive {
protected:
    void InternalRefresh() override {}
};

/// The price of a level that a video can buy too. It knows only the money of its island.
class ButtonPriceReactiveUpgradeVideo : public ButtonPriceReactive {
public:
    static void Describe(Type<ButtonPriceReactiveUpgradeVideo>& type);

    void Tick(float deltaTime);

    Ref<RemainingVideoUpgradesWidget> remainingVideoUpgradesWidget;

protected:
    void InternalRefresh() override;
};

} // namespace game
