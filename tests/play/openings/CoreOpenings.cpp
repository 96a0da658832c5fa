/*
 * Shows the maintenance and welcome-back menus and the general popups, each from a lambda that
 * gets the UI system. Simple popups open straight away with fixed texts. The welcome-back menu
 * needs earnings, which the market simulates first, and the VIP video popup needs a helicopter in
 * the park.
 */
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/videos/ui/RewardChoicePopup.h"
#include "game/features/videos/ui/RewardChoiceVideoPopup.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/MarketProductionSimulationModel.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

constexpr int HourSeconds = 3600;

// Reads the server time once and uses it for both ends of the simulated period, so the earnings
// cover exactly the absence that the menu is told of.
void ShowWelcomeBack(GalvoraUISystem& ui, int secondsAway) {
    const int now = support::ParkService<ServerTimeController>().GetServerTimestamp();
    MarketProductionSimulationModelList earned;
    earned.Add(support::ParkService<MarketSystem>().SimulateSegmentedMarketProduction(
        now - secondsAway, now, TestABUtils::GetOffilineIncomeGradient()));
    ui.ShowWelcomeBackMenu(0, secondsAway, earned, {}, {});
}

MENU_OPENING(MaintenanceMenu, [](GalvoraUISystem& ui) { ui.ShowMaintenanceMenu(); });
MENU_OPENING(WelcomeBackMenu, [](GalvoraUISystem& ui) { ShowWelcomeBack(ui, HourSeconds); });
// 30 * 3600 + 754 is 108754 seconds, or 30 hours, 12 minutes and 34 seconds, so no part of the
// displayed time is zero.
MENU_OPENING(WelcomeBackMenuTooLate, [](GalvoraUISystem& ui) { ShowWelcomeBack(ui, 30 * HourSeconds + 754); });

MENU_OPENING(LabelPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowErrorPopup(); });
MENU_OPENING(GenericPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowGenericPopup("Carousel", "Reach level 25."); });
MENU_OPENING(BinaryChoicePopup,
             [](GalvoraUISystem& ui) { ui.Popups->ShowBinaryChoicePopup("QUIT_TITLE", "QUIT_DESCRIPTION", {}); });
MENU_OPENING(WaitingServerResponsePopup, [](GalvoraUISystem& ui) { ui.Popups->ShowWaitingServerResponsePopup(); });
MENU_OPENING(QuantitiesPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowQuantitiesPopup(); });

MENU_OPENING(WatchVIPVideoPopup, [](GalvoraUISystem& ui) {
    // The helicopter must exist and a second must pass before the popup is shown.
    support::Stage([] {
        support::ParkService<VIPSystem>().CreateHelicopter();
        Engine::Current().Run(1); // Gems are drawn by the server.
    });
    ui.Popups->ShowWatchVIPVideoPopup();
});
MENU_OPENING(RewardChoicePopup, [](GalvoraUISystem& ui) { ui.Popups->ShowRewardChoicePopup(); });
// The reward is set on the popup that the call returns, so after it is shown.
MENU_OPENING(RewardChoiceVideoPopup,
             [](GalvoraUISystem& ui) { ui.Popups->ShowRewardChoiceVideoPopup().SetVideoRewardAsTokens(5); });

} // namespace
} // namespace game
