#pragma once

#include "game/features/offers/premium_rides/ui/PremiumGeneratorWidget.h"

namespace game {

class MarketSystem;

/// The island's premium rides that are on sale, above the office's list.
class PremiumGeneratorOfficeManagerSubmenu : public BaseWidget, public IPremiumGeneratorWidgetEventsListener {
public:
    static void Describe(Type<PremiumGeneratorOfficeManagerSubmenu>& type);

    /// It shows only while it has a card.
    void Refresh();
    void OnBuyPremiumGeneratorButtonClicked() override;

private:
    void TickInternal(float deltaTime) override { _salesPool->RefreshWidgets(); }

    Inject<MarketSystem> _marketSystem;
    Inject<IPremiumGeneratorUIService> _premiumGeneratorUIService;
    Ref<PremiumGeneratorWidgetPool> _salesPool;
};

} // namespace game
