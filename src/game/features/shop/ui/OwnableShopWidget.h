#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class IShopUIService;
class PremiumResearchSystem;

/// A lasting purchase in the shop, which turns into a tick once it is owned.
class OwnableShopWidget : public BaseWidget {
public:
    static void Describe(Type<OwnableShopWidget>& type);

    virtual void Refresh() = 0;

protected:
    void SubscribeToEventsInternal() override;
    virtual void OnBuyButtonClicked() = 0;
    void ShowOffer(const std::string& inAppId, bool isOwned);

    Inject<IShopUIService> _shopUIService;
    Inject<PremiumResearchSystem> _premiumResearchSystem;

private:
    Ref<Label> _priceLabel;
    Ref<GalvoraButton> _buyButton;
    Ref<Node> _normalLayout;
    Ref<Node> _purchasedLayout;
};

} // namespace game
