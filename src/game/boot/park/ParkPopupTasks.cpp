// The popups that may greet the player when the park opens. Content chains their tasks, so they come one by one.

#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/daily_prizes/GameDailyPrizeUseCases.h"
#include "game/features/offers/sales/IOneShotSaleDisplayService.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/tutorials/ETutorial.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

/// A task that completes when its popup has closed, or at once when it has none to show.
class ParkPopupTask : public Task {
public:
    // Subclasses supply TryShow and may adjust OnClosed and Continue; the waiting itself is shared
    // and can't be overridden.
    static void Describe(Type<ParkPopupTask>& type);

protected:
    /// Opens the popup if it is due. False when nothing opened.
    virtual bool TryShow() = 0;
    // Runs only after TryShow has returned true and the screen is clear again.
    virtual void OnClosed() {}
    // Runs in both cases, popup or none. An override must still call Complete, or the task never
    // ends.
    virtual void Continue() { Complete(); }

    bool MustStartTutorial() const { return _tutorialSystem->ShouldStartAnyEntryTutorial(); }
    bool IsAnythingOpen() const { return _uiSystem->HasMenuVisible() || _uiSystem->HasPopupVisible(); }

    bool IsOnEventIsland() const {
        // The controller is null when there is no event, and the answer is then false.
        const Ref<RotatingEventBaseController> event = _rotatingEvents->eventController();
        return event && event->model->staticModel->islandID == _marketSystem->Model()->currentIslandId;
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<RotatingEventsService> _rotatingEvents;

private:
    void DoStart() final { StartRoutine(ShowAndWait()); }

    Routine ShowAndWait() {
        if (TryShow()) {
            // Gives the new popup a frame to become visible. Without it the check below could find
            // nothing open and end the wait at once.
            co_await NextFrame();
            // Waits for every menu and popup, not just the one opened here, so a menu reached from
            // the popup prolongs the wait.
            co_await Until([this] { return !IsAnythingOpen(); });
            OnClosed();
        }
        Continue();
    }
};

// These fields belong to the base class; each subclass lists only the ones it adds.
DESCRIBE(ParkPopupTask) {
    INJECT(_uiSystem, _tutorialSystem, _marketSystem, _rotatingEvents);
}

class TaskShowDailyPrizes : public ParkPopupTask {
public:
    static void Describe(Type<TaskShowDailyPrizes>& type);

private:
    bool TryShow() override {
        // An entry tutorial that is due takes precedence, and the prizes stay unclaimed for
        // another time.
        if (!_dailyPrizes->AnyPrizeToClaim() || MustStartTutorial()) {
            return false;
        }
        _uiSystem->ShowDailyPrizesMenu();
        return true;
    }

    Inject<GameDailyPrizeUseCases> _dailyPrizes;
};

DESCRIBE(TaskShowDailyPrizes) {
    INJECT(_dailyPrizes);
}

class TaskShowSale : public ParkPopupTask {
public:
    static void Describe(Type<TaskShowSale>& type);

private:
    bool TryShow() override {
        const Ref<SaleDynamicModel> sale = _saleService->GetCurrentActiveSale();
        // An open popup blocks the sale, but an open menu does not. The sale is null when none is
        // active.
        if (MustStartTutorial() || !sale || _uiSystem->HasPopupVisible()) {
            return false;
        }
        _uiSystem->Popups->ShowSalePopup(sale);
        return true;
    }

    Inject<SaleService> _saleService;
};

DESCRIBE(TaskShowSale) {
    INJECT(_saleService);
}

class TaskShowSeasonSale : public ParkPopupTask {
    bool TryShow() override {
        // The call that opens the menu comes last, so it is reached only when the other two
        // conditions hold. Its result decides whether the task waits.
        return !MustStartTutorial() && _uiSystem->HasSeasonalSaleToShow() && _uiSystem->TryShowSeasonSaleMenu();
    }
};

// Tasks here without injected fields of their own use REGISTER in place of DESCRIBE.
REGISTER(TaskShowSeasonSale);

class TaskShowOneShotSale : public ParkPopupTask {
public:
    static void Describe(Type<TaskShowOneShotSale>& type);

private:
    bool TryShow() override {
        // Set before any check, so the main menu gets it even when this task shows nothing.
        _uiSystem->GetMainMenu().SetOneShotPopup(true);
        if (MustStartTutorial() || _gameplaySystem->IsGachaAnimationActive() || _uiSystem->HasPopupVisible() ||
            !_oneShotSales->CanShowOneShotOffer()) {
            return false;
        }
        if (TestABUtils::NewMonetization()) {
            // In this branch the service picks the offer and reports whether it opened one; the
            // other branch has to ask first, then display.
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

/// Greets the player on a new island, if a restart came between buying it and arriving.
class TaskShowParkWelcome : public ParkPopupTask {
    bool TryShow() override {
        const bool isBoughtIsland = !_marketSystem->IsCurrentIslandEventIsland() &&
                                    _marketSystem->Model()->currentIslandId != GameplaySystem::MAIN_ISLAND_ID;
        // The default of -1 marks an island never welcomed. After the first welcome the statistic
        // is 1, and 1 >= 0 stops a second one.
        if (!GameplaySystem::ArrivalFlags().ShowParkWelcome || !isBoughtIsland ||
            _marketSystem->GetStatistic(DoneStatistic(), -1) >= 0) {
            return false;
        }
        _uiSystem->ShowParkWelcomeMenu({});
        return true;
    }

    // Written on closing rather than on opening, so a welcome that is cut short does not count as
    // done.
    void OnClosed() override { _marketSystem->SetStatistic(DoneStatistic(), 1); }

    void Continue() override {
        // Cleared even when no welcome was shown, so one arrival is considered only once.
        GameplaySystem::ArrivalFlags().ShowParkWelcome = false;
        Complete();
    }

    // One statistic per island: the id "x" gives "x_PARK_WELCOME_DONE". A changed suffix would
    // make past welcomes count as not done.
    std::string DoneStatistic() const { return _marketSystem->Model()->currentIslandId + "_PARK_WELCOME_DONE"; }
};

REGISTER(TaskShowParkWelcome);

class TaskShowNickMenu : public ParkPopupTask {
    bool TryShow() override {
        // Stricter than its neighbours: it opens only on a clear screen, and only while the nick
        // is exactly "guest".
        if (IsAnythingOpen() || !IsOnEventIsland() || _marketSystem->UserModel()->nick.Value() != "guest") {
            return false;
        }
        _uiSystem->ShowNickMenu();
        return true;
    }
};

REGISTER(TaskShowNickMenu);

class TaskShowVipOffer : public ParkPopupTask {
    bool TryShow() override {
        // IsOnEventIsland must stay first. It proves that the event controller exists, which the
        // last condition dereferences without a check.
        if (!IsOnEventIsland() || !_rotatingEvents->IsQuestEvent() || MustStartTutorial() ||
            !_tutorialSystem->IsCompleted(ETutorial::FinalRewardRotatingEvent) ||
            _rotatingEvents->eventController()->HasPremiumPass()) {
            return false;
        }
        _uiSystem->ShowQuestRotatingEventVipOfferMenu();
        return true;
    }
};

REGISTER(TaskShowVipOffer);

class TaskShowFinishIslandReward : public ParkPopupTask {
    bool TryShow() override {
        MainMenu& hud = _uiSystem->GetMainMenu();
        // The permission has to be given before the attempt, and it stays given when nothing opens
        // now.
        hud.SetCanShowFinishIslandReward(true);
        return hud.TryShowFinishIslandRewardMenu();
    }
};

REGISTER(TaskShowFinishIslandReward);

// Derives from Task directly: it ends when ShowMainMenu calls back, not when a menu has closed.
class TaskShowMainMenu : public Task {
public:
    static void Describe(Type<TaskShowMainMenu>& type);

private:
    static constexpr float DelaySeconds = 0.5f;

    void DoStart() override { StartRoutine(ShowAfterDelay()); }

    Routine ShowAfterDelay() {
        co_await Seconds(DelaySeconds);
        _uiSystem->ShowMainMenu(0, {this, &Task::Complete});
    }

    Inject<GalvoraUISystem> _uiSystem;
};

DESCRIBE(TaskShowMainMenu) {
    INJECT(_uiSystem);
}

} // namespace game
