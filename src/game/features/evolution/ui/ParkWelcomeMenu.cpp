/*
 * Opens a welcome menu and follows it until it closes. The opening call puts the starting money
 * into the resources cache, picks one of two menus and gives it a closing callback. Before
 * showing, the park menu fetches its model and fills its label and picture; before hiding, it lets
 * the money fly. The callback then records the welcome and tells the caller.
 */
#include "game/features/evolution/ui/ParkWelcomeMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/evolution/ui/NewIslandMenu.h"
#include "game/features/evolution/ui/ParkWelcomeMenuUIService.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/park/common/StatisticsConstants.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/InsistOnMenu.h"

namespace game {

DESCRIBE(ParkWelcomeMenu) {
    INJECT(_uiService);
    FIELDS(_parkNameLabel, _parkIllustration, _sourceInitialMoney);
}

void ParkWelcomeMenu::Refresh() {
    _parkNameLabel->SetText(Model->ParkName());
    _parkIllustration->SetSprite(Model->ParkIllustration());
}

void ParkWelcomeMenu::PreShow() {
    // Refresh dereferences Model, so the assignment has to come first. Each showing gets a new
    // model.
    Model = _uiService->GetMenuUIModel();
    Refresh();
}

void ParkWelcomeMenu::PreHide() {
    _uiService->ClaimInitialMoney(_sourceInitialMoney);
}

void GalvoraUISystem::ShowParkWelcomeMenu(const Action<>& onMenuClosed) {
    // This is the same amount that ClaimInitialMoney later sends flying, so both must read the
    // same table value.
    _container->Resolve<IResourcesCacheService>()->AddCacheAmount(
        CurrencyIds::Money, _marketSystem->CurrentIslandModel()->staticModel->initial_money);
    // The two branches yield different menu classes, so one is cast to the shared base to give the
    // conditional a single type.
    WelcomeMenu& menu =
        TestABUtils::WorldMap() ? static_cast<WelcomeMenu&>(GetMenu<NewIslandMenu>()) : GetMenu<ParkWelcomeMenu>();
    const auto onClosed = [this, onMenuClosed] {
        const std::string welcome = StatisticsConstants::ParkWelcomeDone(_marketSystem->Model()->currentIslandId);
        // The statistic is set before the caller's action, so whatever that action starts already
        // finds the welcome done.
        _marketSystem->SetStatistic(welcome, 1, /*ignoreEvent=*/true);
        onMenuClosed();
    };
    // The callback must be in place before the menu is requested, since PostHide runs whatever is
    // stored.
    menu.SetData({this, onClosed});
    InsistOnMenu(*this, menu);
}

} // namespace game
