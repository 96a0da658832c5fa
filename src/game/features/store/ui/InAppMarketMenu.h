#pragma once

#include "game/features/store/OfferTakingResult.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class IGalvoraInAppPurchaseAdapter;
class InAppStaticModel;
class PopupsSystem;

/// The base of a menu that sells one pack. The subclass says which, and has its button call `OnBuyButtonClick`.
class InAppMarketMenu : public MarketMenu {
public:
    static void Describe(Type<InAppMarketMenu>& type);

    std::string OfferId() const override { return GetNode().Name(); }

protected:
    virtual void OnBuyButtonClick();
    virtual void OnPurchaseError();
    virtual void OnPurchaseSuccess(const OfferTakingResult& result) {}

    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Ref<InAppStaticModel> inAppStaticModel;
    List<std::string> context;
};

constexpr float PurchaseErrorDelaySeconds = 0.2f;
constexpr float ShopErrorDelaySeconds = 0.1f;

/// The `onError` of most purchases: after a moment it shows the error popup.
Action<> ShowPurchaseError(PopupsSystem& popups, float delaySeconds = PurchaseErrorDelaySeconds);

} // namespace game
