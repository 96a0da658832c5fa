/*
 * Works out what the current island has earned while the player was away, and has it paid.
 * TryShowWelcomeBack measures the absence and simulates the production into the island's pending
 * money, then either opens a menu with it or adds it to the balance at once. Either way the
 * splash's removal and the caller's callback are part of the ending. SimulateOffline is separate:
 * it brings the gachapon and the other systems up to date.
 */
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/park/ParkSystems.h"
#include "game/boot/saves/IslandSaveModel.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/MarketProductionSimulationModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GameplaySystem::TryShowWelcomeBack(const Action<>& onComplete) {
    // Read before the absence is counted, so that the menu is given the balance from which the
    // player starts.
    const double oldMoney = _currencies->GetAmount(CurrencyIds::Money);
    // Stays 0 if CountTimeAway fails. That is below MIN_TIME, so no menu is shown, and whatever is
    // already pending is paid silently.
    int elapsed = 0;
    // Whatever fails there, the park must be saved from now on.
    Guarded("The time away", [&] { elapsed = CountTimeAway(); });
    _saveSystem->OnTimeAwayCounted();

    // A menu would stand in the way of a tutorial that begins on arrival.
    const bool canGreet = !_tutorialSystem->ShouldStartAnyEntryTutorial();
    const double earned = _marketSystem->CurrentIslandModel()->moneyPending.GetTotalProduction();
    // With MIN_TIME at 120, an absence of 119 seconds is paid silently and one of 120 opens the
    // menu, as long as something was earned and no entry tutorial is due.
    if (earned > 0 && elapsed >= MIN_TIME && canGreet) {
        ShowWelcomeBackMenuAndFinishWhenClosed(oldMoney, elapsed, onComplete);
    } else {
        AddPendingWelcomeBackMoneyAndFinish(earned, onComplete);
    }
}

int GameplaySystem::CountTimeAway() {
    _restartManager->OnAbsencePaid();
    const int now = _serverTime->GetServerTimestamp();
    // Capped at the server's time, so that a save stamped later than now cannot give a negative
    // absence: with a stamp of 1000 and a now of 900, the start is 900 and the absence 0.
    const int start = std::min(GetCurrentIslandSaveTimestamp(), now);
    // A first visit, or an island that is not in the loaded save. Nothing is simulated, and no
    // error event is sent for it.
    if (start <= 0) {
        return 0;
    }
    _marketSystem->PopulateMarket();
    _constructionTime->Tick(0); // What has been built meanwhile has earned, too.

    MarketProductionSimulationModelList& pending = _marketSystem->CurrentIslandModel()->moneyPending;
    pending.Add(_marketSystem->SimulateSegmentedMarketProduction(start, now, TestABUtils::GetOffilineIncomeGradient()));
    // The stars are credited right here, while the money stays pending until TryShowWelcomeBack
    // has chosen how to pay it.
    _orders->AddStars(pending.GetTotalStars());
    TrySendWelcomeBackErrorEvents(start, now, now - start, pending.GetTotalProduction());
    return now - start;
}

int GameplaySystem::GetCurrentIslandSaveTimestamp() const {
    const Ref<MarketSaveModel> save = _saveSystem->LastLoadedSaveModel;
    const Ref<IslandSaveModel> island = save ? save->islands.GetOr(GetMarketModel()->currentIslandId) : nullptr;
    if (!island) {
        return 0;
    }
    // A game that ended on the way to a new island, or during an expansion, has saved the island as it will begin.
    const bool hasEndedOnTheWay = island->lastTimeVisited == 0 && !_isChangingIsland;
    // For example, a visit time of 0 in a save stamped 5000 counts from 5000. During a journey the
    // 0 is returned as it is, and CountTimeAway takes it for a first visit.
    return hasEndedOnTheWay ? save->timestamp : island->lastTimeVisited;
}

void GameplaySystem::TrySendWelcomeBackErrorEvents(int saveTimestamp, int serverTimestamp, int elapsed, double earned) {
    // Each value is judged by itself, so one absence can send two events, one or none. A value of
    // exactly 0 is reported as "Zero", a lower one as "negative".
    const auto reportUnlessPositive = [&](const char* what, double value) {
        if (value <= 0) {
            const std::string message =
                fmt::format("{} {} with saveTimeStamp: {}, serverTimeStamp: {} and moneyEarned: {}", what,
                            value < 0 ? "negative" : "Zero", saveTimestamp, serverTimestamp, ToText(earned));
            _analyticsProvider->SendEvent(ErrorEvent("WelcomeBack Failed", ErrorEvent::ESeverity::Warning, message));
        }
    };
    reportUnlessPositive("TimeElapsed", elapsed);
    reportUnlessPositive("MoneyEarned", earned);
}

/// The menu pays as it closes.
void GameplaySystem::ShowWelcomeBackMenuAndFinishWhenClosed(double oldMoney, int elapsed, const Action<>& onComplete) {
    // The pending money is handed over uncleared, because at this point it has not been paid.
    _uiSystem->ShowWelcomeBackMenu(oldMoney, elapsed, _marketSystem->CurrentIslandModel()->moneyPending,
                                   {this, &GameplaySystem::DisableSplashScreen}, onComplete);
}

void GameplaySystem::AddPendingWelcomeBackMoneyAndFinish(double earned, const Action<>& onFinish) {
    if (earned > 0) {
        _currencies->Add(CurrencyIds::Money, earned, {MarketSystem::WELCOME_BACK_MONEY_SOURCE});
    } else {
        Debug::Log(fmt::format("#UI# Welcome back menu has generated {} money and wont be shown", ToText(earned)));
    }
    // Cleared once it is paid, or the next welcome back on this island would pay the same money
    // again.
    _marketSystem->CurrentIslandModel()->moneyPending.Clear();
    DisableSplashScreen();
    onFinish();
}

void GameplaySystem::SimulateOffline() {
    // Counted from the loaded save as a whole, whereas CountTimeAway goes by the last visit to the
    // current island.
    const int seconds = _saveSystem->SecondsSinceLoadedSave();
    _gachapon->Tick(static_cast<float>(seconds));
    _systems->SimulateOffline(seconds);
}

} // namespace game
