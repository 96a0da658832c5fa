#pragma once

#include "game/features/offers/sales/ui/SaleButtons.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/themes/MenuThemeController.h"

namespace game {

class IInAppsUIService;
class ISeasonalSaleOfferMenuUIService;
class SaleItemsContainerWidget;
class SaleService;

/// Offers the one pack of a season sale. The end of the sale closes it.
class SeasonSaleMenu : public MarketMenu {
public:
    static void Describe(Type<SeasonSaleMenu>& type);

    /// "1d 01h 01m 01s".
    static std::string GetTimeLeftString(int seconds);
    static EMenuTheme GetSaleTheme(eSeasonSale kind);

    /// Takes a `SeasonSaleModel`; anything else leaves it without a sale.
    void SetModel(const Ref<Object>& model) override;
    /// Dresses it for a season.
    void SetSale(eSeasonSale kind);
    void RefreshTimer();
    bool HideCameraOnShow() const override { return false; }

private:
    void SubscribeToEventsInternal() override;
    void SetData();
    void OnBuyButtonClick();

    Inject<MarketGameStaticModel> _staticModel;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<ISeasonalSaleOfferMenuUIService> _menuService;
    Inject<SaleService> _saleService;
    Inject<IAssetProvider> _assetProvider;

    Ref<MarketButton> _buyButton;
    Ref<Label> _titleText;
    Ref<Label> _timerText;
    Ref<Label> _priceLabel;
    Ref<Label> _endLabel;
    Ref<Image> _figureIcon;
    List<Ref<Image>> _banners;
    Ref<Node> _figureSetup;
    Ref<Node> _normalSetup;
    List<Ref<Node>> _particles;
    List<Ref<CustomIdentifier>> _details; ///< Each has the visual id of its season.
    Ref<SaleItemsContainerWidget> _saleItemsContainer;

    Ref<SeasonSaleModel> _activeSaleModel;
};

} // namespace game
