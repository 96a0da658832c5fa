/*
 * Declares the model behind a ride's card. An instance holds the ride's id and the injected
 * services, and no copy of the ride's data, so it need not be replaced when the ride changes. The
 * constructor sets only the id.
 */
#pragma once

#include "game/park/ui/shop_builder/IShopBuilderWidgetUIModel.h"

namespace game {

class GeneratorModelBase;
class IAssetProvider;
class IResourcesUIService;
class MarketSystem;

/// Reads one ride from the market, anew at every question.
class ShopBuilderWidgetUIModel : public IShopBuilderWidgetUIModel {
public:
    static void Describe(Type<ShopBuilderWidgetUIModel>& type);

    explicit ShopBuilderWidgetUIModel(std::string shopId) : _shopId(std::move(shopId)) {}

    std::string ShopId() const override { return _shopId; }
    eState State() const override;
    bool Hidden() const override;
    std::string MoneyType() const override;
    std::string TitleKey() const override;
    std::string DescriptionKey() const override;
    Ref<Sprite> Icon() const override;
    double BuildCost() const override;
    bool ShowPriceButton() const override;
    bool IsCanvasInteractable() const override;
    List<Ref<IResourceUIModel>> ConstructionStartCosts() const override;
    std::string ConstructionStartDurationText() const override;
    Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const override;

private:
    // Resolves the id through the market. Callers must allow for null before they read from the
    // result.
    Ref<GeneratorModelBase> Generator() const;

    Inject<MarketSystem> _marketSystem;
    Inject<IAssetProvider> _assetProvider;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<Container> _container;
    // Nothing changes it after construction, so one model stands for the same ride throughout its
    // life.
    std::string _shopId;
};

} // namespace game
