/*
 * Turns a request to go somewhere into a routine that clears the screen and then opens a menu or
 * moves the camera. The public methods choose a target and build a route from small steps,
 * StartNavigation checks that menus may close, and NavigationTask runs the route, keeps
 * _isNavigating up to date and calls the end action. The steps wait by polling with a limit, so a
 * menu that does not appear delays the route but does not block it. Steps run later than the call
 * that made them, so they carry ids and look the models up again.
 */
#include "game/hud/navigation/UINavigationSystem.h"

#include "engine/tween/Tween.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/park/effects/QuestProgressFxUseCases.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorModelToken.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vans/MoneyVanView.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {

namespace {

// A double, so that 50 / 1000 gives 0.05 seconds and not an integer 0.
constexpr double MillisecondsPerSecond = 1000;
constexpr int PollMilliseconds = 50;
// With 50 ms between tests, 40 polls make a limit of about 2 seconds for each wait. A route has
// several waits, so it can take longer as a whole.
constexpr int MaxPolls = 40;

} // namespace

DESCRIBE(UINavigationSystem) {
    INJECT(_uiSystem, _marketSystem, _moneyVanSystem, _vaultUseCases, _questProgressFx);
}

// The predicate is taken by value, because it must live in the coroutine across its suspensions.
Routine TaskUtils::WaitUntil(std::function<bool()> predicate, int sleep) {
    while (!predicate()) {
        co_await RealSeconds(sleep / MillisecondsPerSecond);
    }
}

void UINavigationSystem::Dispose() {
    engine::StopAllRoutines(*this);
    // A stopped NavigationTask does not get to its own reset, so without this line
    // CanStartNavigation would go on refusing. The end action of the stopped navigation is not
    // run.
    _isNavigating = false;
}

bool UINavigationSystem::CanStartNavigation() const {
    return !_isNavigating && _uiSystem->CanCloseMenus();
}

void UINavigationSystem::NavigateToQuestObjective(const std::string& navigationType, const std::string& navigationId,
                                                  const Action<>& onNavigationEnd) {
    if (!CanStartNavigation()) {
        return;
    }
    // The methods below take only an id, so the end action waits in this member until
    // NavigationTask picks it up.
    _onNavigationEnd = onNavigationEnd;
    if (navigationType == GENERATOR_TOKEM_NAVIGATION) {
        NavigateToGeneratorTokenMenu(navigationId);
    } else if (navigationType == GENERATOR_NAVIGATION) {
        NavigateToGeneratorMenu(navigationId);
    } else if (navigationType == MANAGER_NAVIGATION) {
        NavigateToManager(navigationId);
    } else if (navigationType == BUILD_NAVEGATION) {
        NavigateToBuildMenu(navigationId);
    } else if (navigationType == FOODTRUCK_NAVEGATION) {
        NavigateToFoodTruck();
    } else if (navigationType == VAULT_NAVIGATION) {
        NavigateToFullVault();
    } else if (navigationType == EVOLUTION_NAVEGATION) {
        NavigateToEvolutionMenu();
    } else if (navigationType == PARKING_NAVIGATION) {
        NavigateToParkingMenu();
    } else if (navigationType == CHECKOUT_NAVIGATION) {
        NavigateToCheckoutMenu();
    } else if (navigationType == TOILET_NAVIGATION) {
        NavigateToToiletMenu();
    } else if (navigationType == PRESTIGE_NAVIGATION) {
        NavigateToPrestigeMenu();
    }
}

// The named ride only tells whether this island is meant. If it is here but has no levels left,
// the route can still lead to a different ride that has some.
void UINavigationSystem::NavigateToRideLevels(const std::string& generatorId) {
    if (!_marketSystem->GetGeneratorModel(generatorId)) { // Another island's rides are meant.
        NavigateToQuestObjective(GENERATOR_NAVIGATION, generatorId);
    } else if (const Ref<GeneratorModelBase> ride = FindRideWithLevels()) {
        NavigateToQuestObjective(GENERATOR_NAVIGATION, ride->id);
    } else {
        const bool isAtEvent = _marketSystem->IsCurrentIslandEventIsland();
        NavigateToQuestObjective(isAtEvent ? PRESTIGE_NAVIGATION : EVOLUTION_NAVEGATION, "");
    }
}

void UINavigationSystem::NavigateToShopMenu(eShopSection section) {
    // Drops any stored end action, so that it does not run when the shop opens.
    _onNavigationEnd = {};
    StartNavigation(GoToShopMenu(section));
}

void UINavigationSystem::HideAllMenusAndNavigateToShopMenu(eShopSection section) {
    NavigateToShopMenu(section);
}

void UINavigationSystem::NavigateToGeneratorTokenMenu(const std::string& generatorId) {
    if (_marketSystem->GetGeneratorModel(generatorId).As<GeneratorModelToken>()) {
        StartNavigation(GoTo(OpenGeneratorTokenMenu(generatorId)));
    }
}

void UINavigationSystem::NavigateToGeneratorMenu(const std::string& generatorId) {
    if (const Ref<GeneratorModelBase> model = _marketSystem->GetGeneratorModel(generatorId)) {
        StartNavigation(
            GoTo(model->IsBuilt() ? OpenGeneratorMenu(generatorId) : OpenBuildMenuForGenerator(generatorId)));
    } else if (const Ref<IslandModel> island = FindIslandWith(generatorId)) {
        // The map opens at the evolution that the other island has reached, so its index must lie
        // within the island's list of evolutions.
        StartNavigation(GoTo(OpenWorldMap(island->staticModel->evolutions[island->evolution])));
    }
}

void UINavigationSystem::NavigateToBuildMenu(const std::string& generatorId) {
    StartNavigation(GoTo(OpenBuildMenuForGenerator(generatorId)));
}

void UINavigationSystem::NavigateToManager(const std::string& managerId) {
    // The manager's ride then follows the usual rules, so one that is not built leads to the list
    // of buildings.
    if (const std::string generatorId = GetGeneratorForManager(managerId); !generatorId.empty()) {
        NavigateToGeneratorMenu(generatorId);
    }
}

void UINavigationSystem::NavigateToFoodTruck() {
    StartNavigation(GoTo(CenterOnFoodTruck()));
}

void UINavigationSystem::NavigateToFullVault() {
    StartNavigation(GoTo(CenterOnFullVault()));
}

void UINavigationSystem::NavigateToEvolutionMenu() {
    StartNavigation(GoTo(OpenEvolutionMenu()));
}

void UINavigationSystem::NavigateToParkingMenu() {
    StartNavigation(GoTo(OpenParkingMenu()));
}

void UINavigationSystem::NavigateToCheckoutMenu() {
    StartNavigation(GoTo(OpenCheckoutMenu()));
}

void UINavigationSystem::NavigateToToiletMenu() {
    StartNavigation(GoTo(OpenToiletMenu()));
}

void UINavigationSystem::NavigateToPrestigeMenu() {
    StartNavigation(GoTo(OpenPrestigeMenu()));
}

std::string UINavigationSystem::GetGeneratorForManager(const std::string& managerId) const {
    for (const Ref<GeneratorControllerBase>& controller :
         _marketSystem->CurrentIslandModel()->generatorControllers.Values()) {
        const auto& record = *controller->Model()->StaticModel();
        if (record.generator_manager_associated == managerId) {
            return record.id;
        }
    }
    return {};
}

// The methods for single targets are public and can be called without CanStartNavigation, so the
// menus are checked again here. A navigation already under way is not a reason to refuse, which is
// what lets the shop route start.
void UINavigationSystem::StartNavigation(Routine route) {
    if (!_uiSystem->CanCloseMenus()) {
        return;
    }
    engine::StartRoutine(*this, NavigationTask(std::move(route)));
}

Routine UINavigationSystem::NavigationTask(Routine route) {
    // Taken out before the first wait, so a navigation that starts meanwhile can store its own
    // action without replacing this one, and this one runs once at most.
    const Action<> onEnd = std::exchange(_onNavigationEnd, {});
    _isNavigating = true;
    try {
        co_await route;
    } catch (...) {
        // Without this a failed step would leave the flag set and block later objectives. The end
        // action is skipped in that case.
        _isNavigating = false;
        throw;
    }
    // Cleared before the end action, so that the action can itself start a navigation.
    _isNavigating = false;
    onEnd();
    // The menu that held the quests' progress back has closed on the way.
    if (!_uiSystem->HasMenuVisible()) {
        _questProgressFx->TryShowCache();
    }
}

// The target step is created before this routine runs, so the order holds only if a Routine does
// nothing until it is awaited. The closing steps give up after their limit, and the target step
// then runs anyway.
Routine UINavigationSystem::GoTo(Routine targetStep) {
    co_await CloseCurrentPopup();
    co_await CloseAllMenus();
    co_await targetStep;
}

// Closes the menus but, unlike GoTo, leaves an open popup alone.
Routine UINavigationSystem::GoToShopMenu(eShopSection section) {
    co_await CloseAllMenus();
    co_await OpenShopMenu(section);
}

Routine UINavigationSystem::CloseCurrentPopup() {
    co_await WaitFor([this] {
        // The test also does the closing: each poll hides the popup that is current, so if another
        // takes its place, the next poll hides that one too. Nothing is hidden while a menu is in
        // transition.
        if (_uiSystem->Popups->CurrentPopup() && !_uiSystem->IsMenuTransitioning()) {
            _uiSystem->Popups->HideCurrentPopup();
        }
        return !_uiSystem->Popups->CurrentPopup();
    });
}

Routine UINavigationSystem::CloseAllMenus() {
    co_await WaitFor([this] { return !_uiSystem->IsMenuTransitioning(); });
    if (_uiSystem->HasMenuInStack()) {
        const Sequence hiding = _uiSystem->HideAllMenus();
        co_await WaitFor([hiding] { return !hiding.IsActive(); });
    }
}

// The id is a copy, since the caller's string may be gone by the time this step runs. Whether the
// ride is built is checked at that point as well.
Routine UINavigationSystem::OpenGeneratorTokenMenu(std::string generatorId) {
    if (const Ref<GeneratorModelBase> model = FindBuilt(generatorId)) {
        _uiSystem->ShowSpecialRideInfoMenu(model->TemplateId(), "");
        co_await WaitForMenu();
    }
}

Routine UINavigationSystem::OpenGeneratorMenu(std::string generatorId) {
    if (const Ref<GeneratorModelBase> model = FindBuilt(generatorId)) {
        _uiSystem->ShowRideMenu(*model);
        co_await WaitForMenu();
    }
}

// The id only has to be non-empty. The menu opens on its buildings tab and is not told which ride
// is meant.
Routine UINavigationSystem::OpenBuildMenuForGenerator(std::string generatorId) {
    if (!generatorId.empty()) {
        _uiSystem->ShowOfficeManagerMenu(eOfficeManagerTab::Buildings);
        co_await WaitForMenu();
    }
}

Routine UINavigationSystem::OpenEvolutionMenu() {
    _uiSystem->ShowIncrementalEvolutionMenu();
    co_await WaitForMenu();
}

Routine UINavigationSystem::OpenWorldMap(std::string evolutionId) {
    if (TestABUtils::WorldMap()) {
        _uiSystem->ShowWorldMapMenu(evolutionId);
    } else {
        _uiSystem->ShowIncrementalEvolutionMenu();
    }
    co_await WaitForMenu();
}

Routine UINavigationSystem::OpenParkingMenu() {
    _uiSystem->ShowParkingMenu(*_marketSystem->parkingController());
    // Waits for the transition to end as well, where WaitForMenu is content with a current menu.
    co_await WaitFor([this] { return _uiSystem->CurrentMenu() && !_uiSystem->IsMenuTransitioning(); });
}

Routine UINavigationSystem::OpenCheckoutMenu() {
    _uiSystem->ShowEntryMenu();
    co_await WaitForMenu();
}

Routine UINavigationSystem::OpenToiletMenu() {
    _uiSystem->ShowToiletMenu();
    co_await WaitForMenu();
}

Routine UINavigationSystem::OpenPrestigeMenu() {
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        _uiSystem->ShowStellarPrestigeMenu();
        co_await WaitForMenu();
        co_return;
    }

    // This menu is never on the stack, so it is its own animation that tells when it is there.
    const Sequence showing = _uiSystem->ShowPrestigeMenu();
    co_await WaitFor([showing] { return !showing.IsActive(); });
}

Routine UINavigationSystem::OpenShopMenu(eShopSection section) {
    _uiSystem->ShowShopMenu(section);
    co_await WaitForMenu();
}

Routine UINavigationSystem::CenterOnFoodTruck() {
    // Remembered before the glide, so that the popup agrees with the place chosen even if a van
    // arrives on the way.
    const bool isAnyHere = _moneyVanSystem->IsAnyMoneyVanActive();
    const Ref<MoneyVanView> place =
        isAnyHere ? _moneyVanSystem->GetFirstUsedView() : _moneyVanSystem->GetRandomUnusedView();
    co_await GlideTo(place->GetNode().Position());
    if (!isAnyHere) {
        _uiSystem->Popups->ShowLabelPopup("UI_NO_TRUCK_TITLE", "UI_NO_TRUCK_DESCRIPTION");
    }
}

Routine UINavigationSystem::CenterOnFullVault() {
    const bool isAnyFull = _vaultUseCases->IsAnyVaultWaitingForCollect();
    co_await GlideTo(isAnyFull ? _vaultUseCases->GetFirstVaultToCollectPosition()
                               : _vaultUseCases->GetRandomVaultPosition());
    if (!isAnyFull) {
        _uiSystem->Popups->ShowLabelPopup("UI_NO_FULL_VAULT_TITLE", "UI_NO_FULL_VAULT_DESCRIPTION");
    }
}

Routine UINavigationSystem::GlideTo(Vec3 point) {
    // The flag is shared because the camera's callback may come after the wait has given up and
    // this coroutine's frame is gone. Normally the glide's 0.5 seconds end well within the limit
    // of about 2.
    const auto isMoving = std::make_shared<bool>(true);
    _uiSystem->WorldCameraMovement().FocusOnWorldPointAnimated(point, CAMERA_DURATION,
                                                               {this, [isMoving] { *isMoving = false; }});
    co_await WaitFor([isMoving] { return !*isMoving; });
}

Routine UINavigationSystem::WaitForMenu() {
    return WaitFor([this] { return static_cast<bool>(_uiSystem->CurrentMenu()); });
}

Routine UINavigationSystem::WaitFor(std::function<bool()> isDone) {
    int pollsLeft = MaxPolls;
    // Capturing by reference works because this coroutine's frame stays alive while it awaits the
    // inner one. The condition is tested before the count, so success on the last poll still
    // counts.
    co_await TaskUtils::WaitUntil([&] { return isDone() || --pollsLeft < 0; }, PollMilliseconds);
}

Ref<GeneratorModelBase> UINavigationSystem::FindBuilt(const std::string& generatorId) const {
    const Ref<GeneratorModelBase> model = generatorId.empty() ? nullptr : _marketSystem->GetGeneratorModel(generatorId);
    return model && model->IsBuilt() ? model : nullptr;
}

// Looks in three passes over the rides that can still gain levels. If A is not built and B is
// built and ready, B wins even when A comes first. The result may therefore be an unbuilt ride,
// which NavigateToGeneratorMenu sends to the list of buildings.
Ref<GeneratorModelBase> UINavigationSystem::FindRideWithLevels() const {
    const auto rides = _marketSystem->CurrentIslandModel()->zones.Values().Where([](const auto& ride) {
        return ride->IsAttractionRide() && !ride->IsGeneratorPremium() && !ride->IsGeneratorToken() &&
               !ride->IsLockedByEvolution() && ride->CanLevelUp();
    });
    const auto ready = rides.FindOrDefault(
        [this](const auto& ride) { return ride->IsBuilt() && _marketSystem->CanPerformLevelUp(ride, 1, ride->id); });
    if (ready || rides.IsEmpty()) {
        return ready;
    }
    // One may wait for its next building, and another to be built. If all need their managers, the newest earns most.
    const auto next = rides.FindOrDefault(
        [this](const auto& ride) { return _marketSystem->CanPerformLevelUpWithoutConstructionCheck(ride); });
    return next ? next : rides.Last();
}

// Searches every island and returns an empty reference when none contains the id, in which case no
// navigation starts.
Ref<IslandModel> UINavigationSystem::FindIslandWith(const std::string& generatorId) const {
    return _marketSystem->Model()->islands.Values().FindOrDefault(
        [&](const Ref<IslandModel>& island) { return island->zones.Contains(generatorId); });
}

} // namespace game
