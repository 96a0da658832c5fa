#pragma once

#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/eSeasonSale.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/themes/MenuThemeController.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IAssetProvider;
class IInAppsUIService;
class InAppStaticModel;
class ISeasonalSaleOfferMenuUIService;
class MarketGameStaticModel;
class OfferButton;
class SaleItemsContainerWidget;
class SaleService;

/// What only one season shows.
struct PairSeasonSaleSceneObject {
    static void Describe(Type<PairSeasonSaleSceneObject>& type);

    eSeasonSale Key = eSeasonSale::NONE;
    Ref<Node> Value;
};

struct PairSeasonSaleSceneObjectExtensions {
    /// Throws on a season that is named twice.
    static Map<eSeasonSale, Ref<Node>> ToDictionary(const List<PairSeasonSaleSceneObject>& pairs);
};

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
    std::string OfferId() const override { return "SEASON_SALE"; }

private:
    void SubscribeToEventsInternal() override;
    void SetData();
    void SetMenuTexts();
    void SetPrice(const Ref<InAppStaticModel>& inApp);
    void ShowDetails(eSeasonSale kind);
    void RefreshSetup();
    void RefreshParticles();
    void OnBuyButtonClick();

    Inject<MarketGameStaticModel> _staticModel;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<ISeasonalSaleOfferMenuUIService> _menuService;
    Inject<SaleService> _saleService;
    Inject<IAssetProvider> _assetProvider;

    Ref<OfferButton> _buyButton;
    Ref<Label> _titleText;
    Ref<Label> _timerText;
    Ref<Label> _endLabel;
    Ref<Image> _figureIcon;
    List<Ref<Image>> _banners;
    Ref<Node> _figureSetup;
    Ref<Node> _normalSetup;
    List<Ref<Node>> _particles;
    List<PairSeasonSaleSceneObject> _details;
    Ref<SaleItemsContainerWidget> _saleItemsContainer;

    Ref<SeasonSaleModel> _activeSaleModel;
    eSeasonSale _saleType = eSeasonSale::NONE;
};

} // namespace game
