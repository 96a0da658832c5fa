#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
}

namespace game {

class CurrencyRewardsUseCases;
class GalvoraUISystem;
class GemsProgressUseCases;
class IColorLibrary;
class IGalvoraInAppPurchaseAdapter;
class IInAppsUIService;
class InAppStaticModel;
class MarketGameStaticModel;

/// A pack of gems from the store.
class ShopInAppWidget : public BaseWidget {
public:
    static constexpr int GemsCategory = 0;

    static void Describe(Type<ShopInAppWidget>& type);

    /// Products that name no category have that of the gems, so of those only the ones marked for the shop count.
    static List<Ref<InAppStaticModel>> PacksOfCategory(const MarketGameStaticModel& tables, int category);

    void SetInApp(const Ref<InAppStaticModel>& inApp) { _inAppStaticModel = inApp; }

    /// The large number leaves out the pack's bonus.
    virtual void Refresh();
    void BuyInApp();

    Ref<CanvasGroup> Content;

protected:
    virtual void SetFeatured(const std::string& featured);

    Inject<IColorLibrary> _colorLibrary;
    Ref<Label> _featuredLabel;
    Ref<InAppStaticModel> _inAppStaticModel;

private:
    void SetData(int amount, const std::string& featured);
    void SetPrice();
    void OnBought(const InAppStaticModel& inApp);

    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<IInAppsUIService> _inAppsUIService;
    Ref<Label> _amountLabel;
    Ref<Label> _priceLabel;
    Ref<Image> _icon;
};

/// A pack with a coloured ribbon, and a line that announces its bonus.
class ShopTokensInAppWidget : public ShopInAppWidget {
public:
    static constexpr const char* SUBTITLE_FORMAT_KEY = "UI_NEW_SUBTITLE_FORMAT";

    static void Describe(Type<ShopTokensInAppWidget>& type);

    void Refresh() override;

protected:
    void SetFeatured(const std::string& featured) override;

private:
    void RefreshSubTitle();

    Ref<Image> _featuredBackground;
    Ref<Node> _subTitle; ///< It shares a column with the content, which so makes room for it.
    Ref<Label> _subTitleLabel;
};

} // namespace game
