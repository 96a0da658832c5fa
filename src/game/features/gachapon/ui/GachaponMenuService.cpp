/*
 * Stands between the menu and the rest of the game: it builds the models that the menu shows and
 * passes on spins and purchases. LaunchSpin returns nothing; the outcome reaches the menu through
 * GachaponUIEventsListener.
 */
#include "game/features/gachapon/ui/GachaponMenuService.h"

#include "game/base/server/GachaPrizesModel.h"
#include "game/features/gachapon/GachaponUseCases.h"
#include "game/features/gachapon/ui/GachaponMenuModel.h"
#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/common/GlobalConstants.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(GachaponMenuService) {
    INJECT(_container, _useCases, _purchaseAdapter, _popups);
}

Ref<IGachaponMenuModel> GachaponMenuService::GetMenuModel() const {
    // Creates a new model per call; the menu asks for one at each opening and after a bought
    // offer.
    return _container->Create<GachaponMenuModel>();
}

Ref<IGachaponRewardUIModel> GachaponMenuService::GetGachaponRewardModel(const Ref<GachaPrizesModel>& prize) const {
    return _container->Create<GachaponRewardUIModel>(prize);
}

void GachaponMenuService::LaunchSpin() {
    _useCases->PurchaseGachaponSpin();
}

void GachaponMenuService::PurchaseGachaponOffer(const std::string& inAppId, const Action<>& onSucceed) {
    // Errors have their own handler, which uses the popups, so onSucceed need not deal with them.
    _purchaseAdapter->Purchase(inAppId, {GlobalConstants::GACHAPON_CONTEXT}, ShowPurchaseError(*_popups),
                               Unowned(onSucceed));
}

BIND_UI_SERVICE(IGachaponMenuService, GachaponMenuService);

} // namespace game
