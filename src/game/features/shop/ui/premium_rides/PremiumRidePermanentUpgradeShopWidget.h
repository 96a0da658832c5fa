#pragma once

#include "game/features/shop/ui/OwnableShopWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class GalvoraUISystem;
class IPremiumGeneratorUIService;
class IQuestRelatedRotatingEventUIService;
class IShopUIService;

/// The premium ride as a lasting purchase, with its bonuses and a way to its offer.
class PremiumRidePermanentUpgradeShopWidget : public OwnableShopWidget {
public:
    static void Describe(Type<PremiumRidePermanentUpgradeShopWidget>& type);

    /// It shows only while the ride is on sale.
    void Refresh() override;

private:
    void SubscribeToEventsInternal() override;
    /// Closes the shop, so that the ride is seen being built.
    void Buy(const std::string& inAppId) override;

    Inject<IPremiumGeneratorUIService> _premiumGeneratorUIService;
    Inject<IQuestRelatedRotatingEventUIService> _questRelatedRotatingEventUIService;
    Inject<IShopUIService> _shopUIService;
    Inject<GalvoraUISystem> _uiSystem;
    std::string _saleId;
    List<Ref<Label>> _bonusLabels;
    Ref<GalvoraButton> _openMenuButton;
};

} // namespace game
