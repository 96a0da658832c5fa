#pragma once

#include "game/features/offers/sales/SaleService.h"
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetBase.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

class BuffBonusViewsContainerShop;
class GeneratorControllerPremium;
class IAssetProvider;
class MarketSystem;
class SaleStaticModel;
class UIGeneratorPremiumModel;

/// One premium ride with its bonuses, and a tick once it stands.
class PremiumGeneratorShopWidgetSingle : public PremiumGeneratorShopWidgetBase {
public:
    static void Describe(Type<PremiumGeneratorShopWidgetSingle>& type);

    /// The premium ride that a pack holds, if this island has it.
    static Ref<GeneratorControllerPremium> FindRide(const MarketSystem& market, const SaleItems& items);

    void SetData(const Ref<SaleStaticModel>& sale,
                 const Ref<IPremiumGeneratorShopWidgetEventsListener>& listener) override;
    void Refresh() override;

protected:
    void DisposeInternal() override;

private:
    void RefreshState();

    Inject<IAssetProvider> _assetProvider;
    Ref<Image> _generatorIcon;
    Ref<Node> _availableBackground;
    Ref<Node> _buyButtonObject;
    Ref<Node> _builtBackground;
    Ref<Node> _checkIcon;
    Ref<BuffBonusViewsContainerShop> _buffBonusViewsContainer;
    Ref<UIGeneratorPremiumModel> _generatorPremiumUIModel;
};

} // namespace game
