#pragma once

#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/ui/buttons/MarketButton.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class CustomIdentifier;
class IAssetProvider;
class MarketGameStaticModel;

/// The HUD's button for a season sale, dressed in its theme. An unknown theme counts as no sale.
class SeasonSaleButton : public MarketButton {
public:
    static void Describe(Type<SeasonSaleButton>& type);

    static constexpr const char* ICON_PREFIX = "icon_season_sale_";

    void SetUpSale(const Ref<SeasonSaleModel>& sale);
    void HideButton();
    void RefreshTimer();

private:
    void SetData();
    void ShowOnlyEffect(int shownIndex);

    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _staticModel;
    List<Ref<CustomIdentifier>> _backgrounds;
    Ref<Image> _iconDefault;
    Ref<Label> _timeLeftLabel;
    Ref<Label> _offerLabel;
    List<Ref<Node>> _particlesDefault;
    Ref<SeasonSaleModel> _saleModel;
};

} // namespace game
