/*
 * Shows a one-shot sale, by one of two sets of rules that `TestABUtils` chooses between.
 */
#include "game/base/data/variables/TestABUtils.h"
#include "game/boot/park/greetings/Greeting.h"
#include "game/features/offers/sales/IOneShotSaleDisplayService.h"
#include "game/hud/MainMenu.h"

namespace game {

/// From here on the HUD may open such a sale, too.
class TaskShowOneShotSale : public Greeting {
public:
    static void Describe(Type<TaskShowOneShotSale>& type) { INJECT(_oneShotSales); }

private:
    // The HUD's permission comes first and does not depend on whether this greeting turns out to
    // be welcome.
    void DoStart() override {
        _uiSystem->GetMainMenu().SetOneShotPopup(true);
        Greeting::DoStart();
    }

    bool TryShow() override {
        if (TestABUtils::NewMonetization()) {
            // The highest tier offer is the fallback, both when no one-shot offer can be shown and
            // when displaying it returns false.
            return (_oneShotSales->CanShowOneShotOffer() && _oneShotSales->DisplayOneTimeOffer()) ||
                   _oneShotSales->DisplayHighestTierOffer();
        }
        const bool isReady = _oneShotSales->IsOneShotOfferReadyToShow();
        _oneShotSales->DisplayOneShotOffer();
        return isReady;
    }

    Inject<IOneShotSaleDisplayService> _oneShotSales;
};

REGISTER(TaskShowOneShotSale);

} // namespace game
