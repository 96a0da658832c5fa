#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class OfferButton;
class PremiumResearchSystem;
class ProductPrices;
enum class eProduct;

/// A lasting purchase in the shop, which turns into a tick once it is owned.
class OwnableShopWidget : public BaseWidget {
public:
    static void Describe(Type<OwnableShopWidget>& type);

    virtual void Refresh() = 0;

protected:
    void SubscribeToEventsInternal() override;
    virtual void Buy(const std::string& inAppId) = 0;
    void ShowOffer(eProduct product, bool isOwned);

    Inject<PremiumResearchSystem> _premiumResearchSystem;

private:
    Inject<ProductPrices> _productPrices;
    Ref<OfferButton> _buyButton;
    Ref<Node> _normalLayout;
    Ref<Node> _purchasedLayout;
};

} // namespace game
