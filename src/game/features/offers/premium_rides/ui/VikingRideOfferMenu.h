#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class IVikingRideOfferMenuUIModel;
class IVikingRideOfferMenuUIService;
class OfferButton;

/// Offers the Viking ride at the price of one of its sales, with the two bonuses that it gives the park.
class VikingRideOfferMenu : public MarketMenu {
public:
    static void Describe(Type<VikingRideOfferMenu>& type);

    void SetSale(const std::string& saleStaticId) { _saleStaticId = saleStaticId; }
    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }
    std::string OfferId() const override { return _saleStaticId; }

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

    Inject<IVikingRideOfferMenuUIService> _uiService;
    Ref<Label> _allIncomeValueLabel;
    Ref<Label> _upgradeCostsValueLabel;
    Ref<OfferButton> _buyButton;
    std::string _saleStaticId;
    Ref<IVikingRideOfferMenuUIModel> _model;
};

} // namespace game
