#pragma once

#include "game/features/offers/sales/SaleItemStaticModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class GachaViewStaticModel;
class IAssetProvider;
class IResourcesUIService;
class MarketGameStaticModel;

/// One kind of thing that a pack or a gacha holds.
class IGachaItemWidgetUIModel : public virtual Object {
public:
    virtual SaleItemType ItemType() const = 0;
    virtual List<Ref<Sprite>> PreviewIcons() const = 0;
    virtual Ref<Sprite> TitleIcon() const = 0;
    virtual std::string Title() const = 0;
    virtual std::string Info() const = 0;
};

using GachaItemUIModels = List<Ref<IGachaItemWidgetUIModel>>;

/// An item of a gacha view, titled with its quantity.
class GachaItemWidgetUIModel : public IGachaItemWidgetUIModel {
public:
    static void Describe(Type<GachaItemWidgetUIModel>& type);

    /// One for each item that the view lists; none without a view.
    static GachaItemUIModels CreateAll(Container& container, const Ref<GachaViewStaticModel>& gachaView);

    GachaItemWidgetUIModel(const GachaViewStaticModel& gachaView, const Ref<SaleItemStaticModel>& item);

    SaleItemType ItemType() const override { return _itemStaticModel->Type(); }
    List<Ref<Sprite>> PreviewIcons() const override;
    Ref<Sprite> TitleIcon() const override;
    std::string Title() const override;
    std::string Info() const override;
    int Quantity() const { return _quantity; }

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<IResourcesUIService> _resourcesUIService;
    Ref<SaleItemStaticModel> _itemStaticModel;
    int _quantity;
};

} // namespace game
