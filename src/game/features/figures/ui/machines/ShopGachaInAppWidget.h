#pragma once

#include "game/Game.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GachaSpinStaticModel;
class IInAppsUIService;
class InAppStaticModel;
class MarketGameStaticModel;
class MarketSystem;

/// The price of a machine whose spin is a pack of the store. While a spin is paid for, it says so instead.
class ShopGachaInAppWidget : public Component {
public:
    static constexpr const char* INAPP_GACHA_SPIN_ID = "EPIC_GACHA_SPIN";

    static void Describe(Type<ShopGachaInAppWidget>& type);

    void SetGacha(const Ref<GachaSpinStaticModel>& spin);
    void Refresh();

    /// Empty for a spin that the store does not sell.
    const Ref<InAppStaticModel>& InApp() const { return _inAppStaticModel; }

    /// The pack has been paid for, and the server still owes its spin.
    bool HasCredit() const;

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<MarketSystem> _marketSystem;
    Inject<IInAppsUIService> _inAppsUIService;
    Ref<Label> _priceLabel;
    Ref<GachaSpinStaticModel> _gachaSpin;
    Ref<InAppStaticModel> _inAppStaticModel;
};

} // namespace game
