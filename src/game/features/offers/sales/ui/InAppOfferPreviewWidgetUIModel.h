#pragma once

#include "game/features/rewards/spins/ui/GachaItemWidgetUIModel.h"
#include "game/features/store/ui/InAppOfferButton.h"

namespace game {

class ClientSaleService;

/// One pack of a sale, as its card shows it.
class IInAppOfferPreviewWidgetUIModel : public virtual Object {
public:
    enum class eState { PURCHASED, NOT_PURCHASED };

    virtual eState State() const = 0;
    virtual std::string InAppId() const = 0;
    /// The design of its card.
    virtual std::string TierId() const = 0;
    virtual GachaItemUIModels GachaItemModels() const = 0;
    virtual Ref<IInAppOfferButtonUIModel> OfferButtonModel() const = 0;
};
ENUM_NAMES(IInAppOfferPreviewWidgetUIModel::eState, PURCHASED, NOT_PURCHASED);

using InAppOfferPreviewUIModels = List<Ref<IInAppOfferPreviewWidgetUIModel>>;

/// Reads the pack's records, and whether a client sale has sold it.
class InAppOfferPreviewWidgetUIModel : public IInAppOfferPreviewWidgetUIModel {
public:
    static void Describe(Type<InAppOfferPreviewWidgetUIModel>& type);

    /// One for each pack: "Tier1", "Tier2", and then "Tier3" for all the rest.
    static InAppOfferPreviewUIModels CreateAll(Container& container, const std::string& saleId,
                                               const List<std::string>& inAppIds);

    InAppOfferPreviewWidgetUIModel(std::string saleId, std::string inAppId, std::string tierId)
        : _saleId(std::move(saleId)), _inAppId(std::move(inAppId)), _tierId(std::move(tierId)) {}

    std::string SaleId() const { return _saleId; }
    eState State() const override;
    std::string InAppId() const override { return _inAppId; }
    std::string TierId() const override { return _tierId; }
    GachaItemUIModels GachaItemModels() const override;
    Ref<IInAppOfferButtonUIModel> OfferButtonModel() const override;

private:
    Inject<Container> _container;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<ClientSaleService> _clientSaleService;
    Inject<IInAppsUIService> _inAppsUIService;
    std::string _saleId;
    std::string _inAppId;
    std::string _tierId;
};

} // namespace game
