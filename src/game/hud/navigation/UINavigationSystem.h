#pragma once

#include "game/ui/menus/MenuPages.h"

namespace game {

class GalvoraUISystem;
class GeneratorModelBase;
class GeneratorVaultUseCases;
class IslandModel;
class MarketSystem;
class MoneyVanSystem;
class QuestProgressFxUseCases;

/// Waiting, for routines.
struct TaskUtils {
    /// Tests at once, and then every `sleep` milliseconds.
    static Routine WaitUntil(std::function<bool()> predicate, int sleep);
};

/// Leads the player from a "Go" button to where an objective is worked on: it closes what is open, then opens the
/// target's menu or glides the camera to it. None starts while an open menu may not close. Every navigation ends, also
/// when a step fails or is refused.
class UINavigationSystem : public Component {
public:
    static void Describe(Type<UINavigationSystem>& type);

    static constexpr const char* GENERATOR_NAVIGATION = "GENERATOR";
    static constexpr const char* BUILD_NAVEGATION = "BUILD";
    static constexpr const char* FOODTRUCK_NAVEGATION = "FOODTRUCK";
    static constexpr const char* EVOLUTION_NAVEGATION = "EVOLUTION";
    static constexpr const char* PARKING_NAVIGATION = "PARKING";
    static constexpr const char* CHECKOUT_NAVIGATION = "CHECKOUT";
    static constexpr const char* TOILET_NAVIGATION = "TOILET";
    static constexpr const char* PRESTIGE_NAVIGATION = "PRESTIGE";
    static constexpr const char* VAULT_NAVIGATION = "VAULT";
    static constexpr const char* MANAGER_NAVIGATION = "MANAGER";
    static constexpr const char* GENERATOR_TOKEM_NAVIGATION = "GENERATOR_TOKEN";
    static constexpr float CAMERA_DURATION = 0.5f; ///< Seconds.

    /// Both end what is under way, since it leads to something of the park that was there when it began.
    void Initialize() { Dispose(); }
    void Dispose();

    bool CanStartNavigation() const;
    bool IsNavigationOngoing() const { return _isNavigating; }

    /// Does nothing when it cannot start, or for a type or an id that leads nowhere.
    void NavigateToQuestObjective(const std::string& navigationType, const std::string& navigationId,
                                  const Action<>& onNavigationEnd = {});

    /// For a quest that the levels of any ride count for, and whose record names one of them. It leads to the first
    /// that has levels to buy, or else to the expansion, or to the carnival's new start.
    void NavigateToRideLevels(const std::string& generatorId);

    /// Starts even while another runs, and has no end action.
    void NavigateToShopMenu(eShopSection section);
    void HideAllMenusAndNavigateToShopMenu(eShopSection section);

    // One for each target.
    void NavigateToGeneratorTokenMenu(const std::string& generatorId);
    /// A ride that is not built leads to the list of buildings, and one of another island to that island on the map.
    void NavigateToGeneratorMenu(const std::string& generatorId);
    void NavigateToBuildMenu(const std::string& generatorId);
    void NavigateToManager(const std::string& managerId);
    void NavigateToFoodTruck();
    void NavigateToFullVault();
    void NavigateToEvolutionMenu();
    void NavigateToParkingMenu();
    void NavigateToCheckoutMenu();
    void NavigateToToiletMenu();
    void NavigateToPrestigeMenu();

    /// Empty when no ride of this island has that manager.
    std::string GetGeneratorForManager(const std::string& managerId) const;

private:
    void StartNavigation(Routine route);
    Routine NavigationTask(Routine route);

    // The routes.
    Routine GoTo(Routine targetStep);
    Routine GoToShopMenu(eShopSection section);

    // Their steps.
    Routine CloseCurrentPopup();
    Routine CloseAllMenus();
    Routine OpenGeneratorTokenMenu(std::string generatorId);
    Routine OpenGeneratorMenu(std::string generatorId);
    Routine OpenBuildMenuForGenerator(std::string generatorId);
    Routine OpenEvolutionMenu();
    Routine OpenWorldMap(std::string evolutionId);
    Routine OpenParkingMenu();
    Routine OpenCheckoutMenu();
    Routine OpenToiletMenu();
    Routine OpenPrestigeMenu();
    Routine OpenShopMenu(eShopSection section);
    Routine CenterOnFoodTruck();
    Routine CenterOnFullVault();

    Routine GlideTo(Vec3 point);
    Routine WaitForMenu();
    /// Gives up after a while, so that a step that was refused does not hold the navigation for good.
    Routine WaitFor(std::function<bool()> isDone);
    Ref<GeneratorModelBase> FindBuilt(const std::string& generatorId) const;
    /// Built ones first; empty when all are full.
    Ref<GeneratorModelBase> FindRideWithLevels() const;
    Ref<IslandModel> FindIslandWith(const std::string& generatorId) const;

    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<MoneyVanSystem> _moneyVanSystem;
    Inject<GeneratorVaultUseCases> _vaultUseCases;
    Inject<QuestProgressFxUseCases> _questProgressFx;
    bool _isNavigating = false;
    Action<> _onNavigationEnd;
};

} // namespace game
