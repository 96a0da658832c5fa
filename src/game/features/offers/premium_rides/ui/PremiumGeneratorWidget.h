#pragma once

#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class GalvoraButton;
class GalvoraUISystem;
class OfferButton;

class IPremiumGeneratorWidgetEventsListener : public virtual Object {
public:
    virtual void OnBuyPremiumGeneratorButtonClicked() = 0;
};

/// The premium ride as a card: its price and a way to its offer, or a tick once it stands.
class PremiumGeneratorWidget
    : public BaseWidgetOf<IPremiumGeneratorWidgetUIModel, IPremiumGeneratorWidgetEventsListener> {
public:
    static void Describe(Type<PremiumGeneratorWidget>& type);

private:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

    Inject<GalvoraUISystem> _uiSystem;
    Ref<GalvoraButton> _infoButton;
    Ref<OfferButton> _buyButton;
    Ref<Node> _checkIcon;
};

class PremiumGeneratorWidgetPool
    : public WidgetPool<PremiumGeneratorWidget, IPremiumGeneratorWidgetUIModel, IPremiumGeneratorWidgetEventsListener> {
};

} // namespace game
