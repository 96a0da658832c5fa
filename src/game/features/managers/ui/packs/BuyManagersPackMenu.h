/*
 * Declares the shop menu for managers' packs, which is itself the listener of the pack cards in
 * both of its pools.
 */
#pragma once

#include "game/features/shop/ui/SpinShopWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class BiGameEventUseCases;
class IShopUIService;

/// Lists the packs of managers' cards, of the islands or of the event.
class BuyManagersPackMenu : public MarketMenu, public ISpinShopWidgetEventsListener {
public:
    static void Describe(Type<BuyManagersPackMenu>& type);

    // Only stores the choice; the pools change at the next PreShow.
    void SetData(bool showEvent) { _showEvent = showEvent; }
    bool HideCameraOnShow() const override { return false; }

    void OnBuyButtonClicked(const std::string& spinId) override;
    void OnVideoButtonClicked(const std::string& spinId) override;

private:
    SpinShopWidgetsPool& ShownPool() const;
    void PreShow() override;
    // Follows a claimed video pack; the confirmation popup does not report back here.
    void OnGachaPurchaseSuccess(const std::string& spinId);

    Inject<IShopUIService> _shopUIService;
    Inject<BiGameEventUseCases> _biGameEventUseCases;
    Ref<SpinShopWidgetsPool> _widgetsPool;
    Ref<SpinShopWidgetsPool> _widgetsPoolEvent;
    bool _showEvent = false;
};

} // namespace game
