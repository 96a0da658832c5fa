/*
 * Describes one pack of a multi-pack sale to the tab that stands for it. The ids and the page
 * index are set when the model is created, whereas the purchase state, price and icon are looked
 * up at each call. A refresh of the tab can therefore show a purchase without a new model.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class ClientSaleService;
class IAssetProvider;
class IInAppsUIService;

/// One pack of a sale of several, as the tab of its page shows it.
class IPageIndicatorMultiSaleShopOfferWidgetUIModel : public virtual Object {
public:
    // Two yes-or-no facts, purchased and selected, give the four values. The model answers only
    // the first; the tab itself keeps the second.
    enum class eState { NOT_PURCHASED_UNSELECTED, NOT_PURCHASED_SELECTED, PURCHASED_UNSELECTED, PURCHASED_SELECTED };

    // Counted from 0; it is also the position of the pack in the sale's preview models.
    virtual int PageIndex() const = 0;
    virtual std::string InAppId() const = 0;
    virtual std::string TierId() const = 0;
    virtual bool IsPurchased() const = 0;
    virtual std::string Price() const = 0;
    virtual Ref<Sprite> OfferIcon() const = 0;
};
// This list has to be kept in step with the values of the enum.
ENUM_NAMES(IPageIndicatorMultiSaleShopOfferWidgetUIModel::eState, NOT_PURCHASED_UNSELECTED, NOT_PURCHASED_SELECTED,
           PURCHASED_UNSELECTED, PURCHASED_SELECTED);

class PageIndicatorMultiSaleShopOfferWidgetUIModel : public IPageIndicatorMultiSaleShopOfferWidgetUIModel {
public:
    static constexpr const char* ICON_TIER_1 = "icon_basic_chest_mini";
    static constexpr const char* ICON_TIER_2 = "icon_advanced_chest_mini";
    static constexpr const char* ICON_TIER_3 = "icon_expert_chest_mini";

    static void Describe(Type<PageIndicatorMultiSaleShopOfferWidgetUIModel>& type);

    PageIndicatorMultiSaleShopOfferWidgetUIModel(int pageIndex, std::string saleId, std::string inAppId,
                                                 std::string tierId)
        : _pageIndex(pageIndex), _saleId(std::move(saleId)), _inAppId(std::move(inAppId)), _tierId(std::move(tierId)) {}

    int PageIndex() const override { return _pageIndex; }
    const std::string& SaleId() const { return _saleId; }
    std::string InAppId() const override { return _inAppId; }
    std::string TierId() const override { return _tierId; }
    bool IsPurchased() const override;
    std::string Price() const override;
    Ref<Sprite> OfferIcon() const override;

private:
    Inject<ClientSaleService> _clientSaleService;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<IAssetProvider> _assetProvider;
    int _pageIndex;
    std::string _saleId;
    std::string _inAppId;
    std::string _tierId;
};

} // namespace game
