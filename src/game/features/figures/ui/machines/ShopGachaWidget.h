/*
 * Declares a machine widget that knows its spin only by an id and passes clicks to a listener. An
 * owner sets the listener, calls SetGacha once the layout is loaded, and calls Refresh when the
 * price or the video may have changed.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GachaSpinStaticModel;
class GachaViewStaticModel;
class IColorLibrary;
class IShopUIService;
class MarketButton;
class MarketGameStaticModel;
class PremiumMarketTestABButton;

/// A machine that is spun for gems, for nothing or for a video.
class ShopGachaWidget : public BaseWidget {
public:
    static void Describe(Type<ShopGachaWidget>& type);

    // Inherits Object virtually, so a class that is already an Object through its widget or menu
    // base can implement it too.
    class Listener : public virtual Object {
    public:
        virtual void OnSpinButtonClicked(const std::string& spinId) = 0;
    };

    void SetListener(const Ref<Listener>& listener) { _listener = listener; }

    /// Looks up the spin that its layout names.
    void SetGacha();
    void Refresh();

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void SetButtonPrice(int amount);

    Inject<IColorLibrary> _colorLibrary;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<IShopUIService> _shopUIService;
    std::string _spinId;
    Ref<Label> _titleLabel;
    Ref<Label> _priceLabel;
    Ref<MarketButton> _button;
    // A plain node, only switched on and off here; clicks on the machine are taken by _button.
    Ref<Node> _priceButton;
    Ref<Node> _freeButton;
    Ref<PremiumMarketTestABButton> _videoButton;
    Ref<GachaSpinStaticModel> _gachaSpin;
    Ref<GachaViewStaticModel> _gachaView;
    // Held weakly, since the listener may own this widget and a strong reference would close a
    // cycle.
    Weak<Listener> _listener;
};

} // namespace game
