/*
 * Declares the menu that lists several packs, built on SalePacksMenu. SetSale supplies the sale,
 * the overrides fill the screen and keep its time current, and a click on a pack goes to the
 * injected service.
 */
#pragma once

#include "game/features/offers/sales/ui/SalePacksMenu.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"

namespace game {

class CustomIdentifier;
class ISeasonalSaleOfferMenuUIModel;
class ISeasonalSaleOfferMenuUIService;

/// Offers the packs of a season sale, under that season's picture.
class SeasonalSaleOfferMenu : public SalePacksMenu {
public:
    static void Describe(Type<SeasonalSaleOfferMenu>& type);

    void SetSale(const Ref<SeasonSaleModel>& saleModel);
    std::string OfferId() const override { return "SEASON_SALE"; }
    void Refresh() override;
    void OnPurchaseInAppButtonClicked(const std::string& inAppId) override;

private:
    void PreShow() override;
    void TickInternal(float deltaTime) override;

    Inject<ISeasonalSaleOfferMenuUIService> _menuService;
    List<Ref<CustomIdentifier>> _backgrounds;
    Ref<Label> _titleLabel;
    Ref<Label> _timeLeftLabel;
    // Null until SetSale, and replaced by each further call.
    Ref<ISeasonalSaleOfferMenuUIModel> _model;
};

} // namespace game
