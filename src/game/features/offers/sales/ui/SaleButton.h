#pragma once

#include "game/ui/buttons/MarketButton.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IAssetProvider;
class SaleDynamicModel;
class SaleInfoStaticModel;
class ServerTimeController;

/// The HUD's button for the server's sale. It hides itself when the sale ends.
class SaleButton : public MarketButton {
public:
    static void Describe(Type<SaleButton>& type);

    void SetSale(const Ref<SaleDynamicModel>& sale, const Ref<SaleInfoStaticModel>& saleInfo);
    void RefreshData();
    void RefreshTimer();

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<ServerTimeController> _serverTimeController;
    Ref<Image> _icon;
    Ref<Label> _timeLeftLabel;
    Ref<SaleDynamicModel> _saleModel;
    Ref<SaleInfoStaticModel> _saleInfoModel;
};

} // namespace game
