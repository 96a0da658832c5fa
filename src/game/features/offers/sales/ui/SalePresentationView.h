#pragma once

#include "game/features/offers/sales/SaleService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GachaViewWidget;
class GalvoraUISystem;
class IAssetProvider;
class SaleItemsContainerWidget;

/// What every screen of one sale shows of it: title, picture, colours and contents. Its layout may leave out all but
/// the title and the contents.
class SalePresentationView : public BaseWidget {
public:
    static constexpr int MAX_ITEMS = 4;

    static void Describe(Type<SalePresentationView>& type);

    void Show(const SaleInfoStaticModel& info, const Ref<InAppStaticModel>& inApp, const SaleItems& items);

private:
    void ShowBackground(const SaleInfoStaticModel& info);
    void ShowSprite(const Ref<Image>& image, const std::string& name);

    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<GalvoraUISystem> _uiSystem;

    Ref<Label> _titleLabel;
    Ref<SaleItemsContainerWidget> _saleItemsContainer;
    Ref<GachaViewWidget> _gachaWidget;
    Ref<Node> _moreContentSign;
    Ref<Label> _bonusLabel;
    Ref<Image> _banner;
    std::string _bannerFolder = "Galvora/Illustrations/Offers/";
    Ref<Image> _icon;
    Ref<Image> _themedBackground;
    Ref<Image> _backgroundGradient;
    Ref<Image> _backgroundPattern;
    Ref<Image> _bottomGradient;
};

} // namespace game
