#pragma once

#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/OfferTakingResult.h"

namespace game {

class ClientSaleService;
class IGalvoraInAppPurchaseAdapter;
class PopupsSystem;

/// What a screen wants of the purchase of a client sale. Every action may be empty.
struct ClientSalePurchase {
    std::string saleId;
    std::string inAppId;
    std::string context = "CLIENT_SEAL";
    std::optional<eRewardsMenuType> rewardsMenu = eRewardsMenuType::GACHA_BALL; ///< Without one, none are shown.
    Action<> onSuccessStart;                                                    ///< As the rewards open.
    Action<> onSuccessEnd;                                                      ///< Once they have closed.
    Action<> onFailed;                                                          ///< Before the error popup.
};

/// Sells a pack of a client sale: takes it, presents its prizes and records the purchase.
class IClientSaleUIService : public virtual Object {
public:
    virtual void PurchaseClientSale(const ClientSalePurchase& purchase) = 0;

    void PurchaseClientSale(const std::string& saleId, const std::string& inAppId, const Action<>& onSuccessStart,
                            const Action<>& onSuccessEnd, const Action<>& onFailed) {
        PurchaseClientSale({.saleId = saleId,
                            .inAppId = inAppId,
                            .onSuccessStart = onSuccessStart,
                            .onSuccessEnd = onSuccessEnd,
                            .onFailed = onFailed});
    }
};

/// Records a purchase as soon as it is paid, under its rewards, so that no next offer comes before them.
class ClientSaleUIService : public IClientSaleUIService {
public:
    static void Describe(Type<ClientSaleUIService>& type);

    void PurchaseClientSale(const ClientSalePurchase& purchase) override;

private:
    void OnPurchaseSuccess(const ClientSalePurchase& purchase, const OfferTakingResult& result);
    void OnPurchaseError(const ClientSalePurchase& purchase);

    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<ClientSaleService> _clientSaleService;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<PopupsSystem> _popups;
};

} // namespace game
