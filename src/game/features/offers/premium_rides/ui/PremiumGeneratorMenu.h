#pragma once

#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class MarketGameStaticModel;

/// For previews of either menu.
class TestPremiumGeneratorMenuUIModel : public FixedOfferPrice<> {};

/// Offers the premium ride at the price of one of its sales. It closes before the purchase starts, so that the ride
/// is seen being built.
class PremiumGeneratorMenu : public MarketMenu {
public:
    static void Describe(Type<PremiumGeneratorMenu>& type);

    void SetSale(const std::string& saleStaticId) { _saleStaticId = saleStaticId; }
    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void OnBuyButtonClicked();

    Inject<IPremiumGeneratorUIService> _uiService;
    Ref<GalvoraButton> _buyButton;
    Ref<OfferPriceView> _priceView;
    std::string _saleStaticId;
};

/// The same with the two bonuses that the Viking ride gives the park.
class VikingRideOfferMenu : public PremiumGeneratorMenu {
public:
    static void Describe(Type<VikingRideOfferMenu>& type);

    void Refresh() override;

private:
    /// A whole percentage; 0 for a bonus that the ride does not give.
    int PercentOf(const std::string& bonusId) const;

    Inject<MarketGameStaticModel> _staticModel;
    Ref<Label> _allIncomeValueLabel;
    Ref<Label> _upgradeCostsValueLabel;
};

} // namespace game
