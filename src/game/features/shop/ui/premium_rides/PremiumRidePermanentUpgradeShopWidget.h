#pragma once

#include "game/features/shop/ui/PermanentUpgradeShopWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class GalvoraUISystem;
class IQuestRelatedRotatingEventUIService;

/// The premium ride as a lasting purchase, with its bonuses and a way to its offer.
class PremiumRidePermanentUpgradeShopWidget : public PermanentUpgradeShopWidget {
public:
    static void Describe(Type<PremiumRidePermanentUpgradeShopWidget>& type);

    /// It shows only while the ride is on sale.
    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;

private:
    Inject<IQuestRelatedRotatingEventUIService> _questRelatedRotatingEventUIService;
    Inject<GalvoraUISystem> _uiSystem;
    std::string _saleId;
    List<Ref<Label>> _bonusLabels;
    Ref<GalvoraButton> _openMenuButton;
};

} // namespace game
