/*
 * Declares the multi-sale menu, which keeps a sale id and reads the rest through a model fetched
 * when it is shown.
 */
#pragma once

#include "game/features/offers/sales/ui/SalePacksMenu.h"

namespace game {

class IMultiSaleOfferMenuUIModel;
class IMultiSaleOfferMenuUIService;

/// Offers each pack of a client sale once.
class MultiSaleOfferMenu : public SalePacksMenu {
public:
    static void Describe(Type<MultiSaleOfferMenu>& type);

    void SetSale(const std::string& saleId) { _saleId = saleId; }
    std::string OfferId() const override { return _saleId; }
    void Refresh() override;
    void OnPurchaseInAppButtonClicked(const std::string& inAppId) override;

private:
    void PreShow() override;
    void TickInternal(float deltaTime) override;
    void RefreshTime();

    Inject<IMultiSaleOfferMenuUIService> _menuService;
    Ref<Node> _time;
    Ref<Label> _timeLeftLabel;
    std::string _saleId;
    // Null until the first PreShow, so Refresh and TickInternal must not run earlier.
    Ref<IMultiSaleOfferMenuUIModel> _model;
};

} // namespace game
