#pragma once

#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class ClientSaleService;
class IAssetProvider;
class SaleInfoStaticModel;
class SaleStaticModel;
class SalesRepository;

/// A client sale of several packs, as its card in the shop shows it.
class ISaleShopOfferUIModel : public virtual Object {
public:
    virtual std::string SaleId() const = 0;
    virtual std::string Title() const = 0;
    virtual Ref<Sprite> OfferIcon() const = 0;
    virtual int TimeLeft() const = 0;
    virtual InAppOfferPreviewUIModels InAppOfferPreviewModels() const = 0;
};

/// Reads what all such cards show from the sale's records.
class SaleShopOfferUIModel : public virtual ISaleShopOfferUIModel {
public:
    static void Describe(Type<SaleShopOfferUIModel>& type);

    explicit SaleShopOfferUIModel(std::string saleId) : _saleId(std::move(saleId)) {}

    std::string SaleId() const override { return _saleId; }
    std::string Title() const override;
    Ref<Sprite> OfferIcon() const override;
    int TimeLeft() const override;

protected:
    void OnInject() override;

    Inject<Container> _container;
    Ref<SaleStaticModel> _saleStaticModel;

private:
    Inject<SalesRepository> _salesRepository;
    Inject<ClientSaleService> _clientSaleService;
    Inject<IAssetProvider> _assetProvider;
    std::string _saleId;
    Ref<SaleInfoStaticModel> _saleInfo;
};

} // namespace game
