#include "game/base/data/variables/TestABUtils.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/park/greetings/ParkPopupTask.h"
#include "game/features/offers/sales/IOneShotSaleDisplayService.h"
#include "game/hud/MainMenu.h"

namespace game {

class TaskShowOneShotSale : public ParkPopupTask {
public:
    static void Describe(Type<TaskShowOneShotSale>& type);

private:
    bool TryShow() override {
        _uiSystem->GetMainMenu().SetOneShotPopup(true);
        if (MustStartTutorial() || _gameplaySystem->IsGachaAnimationActive() || _uiSystem->HasPopupVisible() ||
            !_oneShotSales->CanShowOneShotOffer()) {
            return false;
        }
        if (TestABUtils::NewMonetization()) {
            return _oneShotSales->DisplayHighestTierOffer();
        }
        if (!_oneShotSales->IsOneShotOfferReadyToShow()) {
            return false;
        }
        _oneShotSales->DisplayOneShotOffer();
        return true;
    }

    Inject<GameplaySystem> _gameplaySystem;
    Inject<IOneShotSaleDisplayService> _oneShotSales;
};

DESCRIBE(TaskShowOneShotSale) {
    INJECT(_gameplaySystem, _oneShotSales);
}

} // namespace game
