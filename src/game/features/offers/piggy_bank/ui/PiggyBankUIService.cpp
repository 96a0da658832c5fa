/*
 * Sells the piggy bank for its menu and supplies the menu's model. PurchasePiggyBank starts the
 * payment, its success leads to OnPaid, which asks the claim service for the gems, and the granted
 * amount comes back to OnGranted for the rewards display and the analytics. The class is defined
 * here rather than in a header, and is bound to IPiggyBankUIService below.
 */
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankClaimService.h"
#include "game/features/offers/piggy_bank/ui/IPiggyBankUIService.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankMenuModel.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

class PiggyBankUIService : public IPiggyBankUIService {
public:
    static void Describe(Type<PiggyBankUIService>& type);

    // Each call creates a new model, through the container because the model has injected fields.
    Ref<IPiggyBankMenuModel> GetPiggyBankMenuModel() override { return _container->Create<PiggyBankMenuModel>(); }
    void PurchasePiggyBank() override;

private:
    // Purchase, claim and analytics share this index, so that they mean the same in-app.
    static constexpr int OfferIndex = 0;

    void OnPaid() { _claimService->Claim(OfferIndex, {this, &PiggyBankUIService::OnGranted}); }
    void OnGranted(int gems);

    Inject<Container> _container;
    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<PiggyBankClaimService> _claimService;
    Inject<IGalvoraInAppPurchaseAdapter> _purchaseAdapter;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<GalvoraUISystem> _uiSystem;
};

BIND_UI_SERVICE(IPiggyBankUIService, PiggyBankUIService);

DESCRIBE(PiggyBankUIService) {
    INJECT(_container, _piggyBankSystem, _claimService, _purchaseAdapter, _rewardsUIService, _uiSystem);
}

void PiggyBankUIService::PurchasePiggyBank() {
    // Nothing is claimed at this point: the claim waits for the success callback.
    _purchaseAdapter->Purchase(_piggyBankSystem->GetInAppByIndex(OfferIndex), {GlobalConstants::NEW_PIGGY_BANK_CONTEXT},
                               ShowPurchaseError(*_uiSystem->Popups), {this, [this] { OnPaid(); }});
}

void PiggyBankUIService::OnGranted(int gems) {
    // Shows the amount that the claim granted, as the bank may be empty by now.
    _rewardsUIService->ShowRewards(
        GachaPrizes{New<GachaPrizesModel>(EnumName(GachaType::RESOURCES), CurrencyIds::Gems, gems)});
    _claimService->SendGemsAnalytics(OfferIndex, gems);
}

} // namespace game
