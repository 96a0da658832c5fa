#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

class IPremiumGeneratorMenuUIModel;
class IPremiumGeneratorMenuUIService;
class OfferButton;

/// Offers the premium ride at the price of one of its sales.
class PremiumGeneratorMenu : public MarketMenu {
public:
    static void Describe(Type<PremiumGeneratorMenu>& type);

    void SetSale(const std::string& saleStaticId) { _saleStaticId = saleStaticId; }
    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

    Inject<IPremiumGeneratorMenuUIService> _uiService;
    Ref<OfferButton> _buyButton;
    std::string _saleStaticId;
    Ref<IPremiumGeneratorMenuUIModel> _model;
};

} // namespace game
