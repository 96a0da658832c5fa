#pragma once

#include "game/park/currencies/eResource.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class BuyButtonBasic;
class IPurchaseResourcesMenuModel;
class IPurchaseResourcesMenuService;
class ManagerTokensInfoWidgetsPool;
class ResourceWidgetsPool;

/// Lists what the player lacks for an action, and sells all of it for one price in gems.
class PurchaseResourcesMenu : public MarketMenu {
public:
    static void Describe(Type<PurchaseResourcesMenu>& type);

    void SetData(const Map<std::string, double>& managerTokens, const Map<eResource, double>& resources,
                 bool showParticlesOnPurchase, const Action<>& onPurchaseSucceed);

    /// After the data: says that what is bought here leaves with the event.
    void WarnOfEventEnd();

    bool HideCameraOnShow() const override { return false; }

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void OnBuyButtonClicked();

    Inject<IPurchaseResourcesMenuService> _uiService;
    Ref<ResourceWidgetsPool> _resourceWidgetsPool;
    Ref<ManagerTokensInfoWidgetsPool> _managerTokensInfoWidgetsPool;
    Ref<Node> _leavesWithEvent;
    Ref<BuyButtonBasic> _buyButton;

    Ref<IPurchaseResourcesMenuModel> _model;
    Action<> _onPurchaseSucceed;
};

} // namespace game
