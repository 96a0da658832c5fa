/*
 * Turns changes in a manager's fragments or level into log lines, statistics, new bonuses, ranking
 * difficulty and menu updates. A level-up reaches furthest: it refreshes the park and the event
 * ranking, records the level, updates an open ride menu, saves and then signals the tutorials. The
 * handlers read the level from the controller's model, so the model must already hold its new
 * level when they are called. Rides are reached through the ties of the current island's
 * generators, independent managers through the controller itself.
 */
#include "engine/core/locale/Format.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/managers/GeneratorManagerController.h"
#include "game/features/managers/GeneratorManagersServiceInstaller.h"
#include "game/features/managers/eGeneratorManagerRarity.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/ride/RideMenu.h"
#include "game/park/ui/ride/RideUpgradesSubmenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

std::string IdOf(const IGeneratorManagerController& manager) {
    return manager.Model()->StaticModel()->Id();
}

// The row holds its rarity as text, so it is compared with the enumerator's name and has to match
// it exactly.
bool IsOfEvent(const IGeneratorManagerController& manager) {
    return manager.Model()->StaticModel()->Rarity() == EnumName(eGeneratorManagerRarity::EVENT);
}

} // namespace

/// Carries a manager's changes into the park.
class GeneratorManagersEventsEmitter : public IGeneratorManagersEventsEmitter {
public:
    static void Describe(Type<GeneratorManagersEventsEmitter>& type);

    void OnGeneratorManagerFragmentsAdded(IGeneratorManagerController& manager, int amount) override {
        Debug::Log(Format("#GENERATOR MANAGERS# {0} Fragments added {1}", amount, IdOf(manager)));
        // Counts what was ever gained: the removal handler leaves this statistic alone, so gaining
        // 10, spending 4 and gaining 5 adds up to 15.
        _marketSystem->AddToStatistic("TOTAL_ACHIEVED_" + IdOf(manager), amount, /*ignoreEvent=*/true);
    }

    void OnGeneratorManagerFragmentsRemoved(IGeneratorManagerController& manager, int amount) override {
        Debug::Log(Format("#GENERATOR MANAGERS# {0} Fragments removed {1}", amount, IdOf(manager)));
    }

    void OnGeneratorManagerUnlocked(IGeneratorManagerController& manager) override {
        Debug::Log("#GENERATOR MANAGERS# Manager unlocked " + IdOf(manager));
    }

    void OnGeneratorManagerLevelUp(IGeneratorManagerController& manager) override {
        RefreshInPark(manager);
        RefreshEventRanking(manager);
        SetLevelStatistic(manager);
        ShowInRideMenu();
        // Comes after the statistic and the ranking have been updated, so a save written at once
        // is not taken halfway through them.
        _saveSystem->Save();
        // There may be no tutorials controller, and then the event is dropped.
        if (const Ref<TutorialsController> tutorials = _tutorialSystem->Controller()) {
            tutorials->SendEventToController("GENERATOR_MANAGERS/LEVEL_UP");
        }
        Debug::Log("#GENERATOR MANAGERS# Manager level up " + IdOf(manager));
    }

    void OnGeneratorManagerReset(IGeneratorManagerController& manager) override {
        Debug::Log("#GENERATOR MANAGERS# Manager reset " + IdOf(manager));
        // The statistic is set, not added to, so it follows the level down again on a reset.
        SetLevelStatistic(manager);
    }

    void OnFeaturedGeneratorsChanged() override {
        // Only bonuses are worked out anew here; the views stay as they are, and independent
        // managers are not visited.
        for (const Ref<IGeneratorManagerSubController>& tie : TiesToHiredManagers()) {
            tie->RefreshManagerBonuses();
        }
    }

private:
    List<Ref<IGeneratorManagerSubController>> TiesToHiredManagers() const;
    void RefreshInPark(IGeneratorManagerController& manager);
    void RefreshEventRanking(const IGeneratorManagerController& manager);
    void SetLevelStatistic(const IGeneratorManagerController& manager);
    void ShowInRideMenu();

    Inject<MarketSystem> _marketSystem;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<SaveSystem> _saveSystem;
    Inject<TutorialSystem> _tutorialSystem;
};

DESCRIBE(GeneratorManagersEventsEmitter) {
    INJECT(_marketSystem, _managersSystem, _rotatingEvents, _uiSystem, _saveSystem, _tutorialSystem);
}

// Walks the generators of the current island alone and builds a new list at each call, so the
// result is up to date but should not be kept.
List<Ref<IGeneratorManagerSubController>> GeneratorManagersEventsEmitter::TiesToHiredManagers() const {
    List<Ref<IGeneratorManagerSubController>> ties;
    for (const auto& [zone, generator] : _marketSystem->CurrentIslandModel()->generatorControllers) {
        // A generator can be without a tie, so that is tested before the tie is asked about its
        // manager.
        if (generator->Manager() && generator->Manager()->HasManagerUnlocked()) {
            ties.Add(generator->Manager());
        }
    }
    return ties;
}

void GeneratorManagersEventsEmitter::RefreshInPark(IGeneratorManagerController& manager) {
    for (const Ref<IGeneratorManagerSubController>& tie : TiesToHiredManagers()) {
        if (tie->ManagerId() == IdOf(manager)) {
            tie->RefreshManagerBonuses();
            tie->RefreshManagerView();
        }
    }
    // An independent manager is not found among the generators' ties. The cast gives null for any
    // other kind, which the loop above has already served.
    if (auto* independent = dynamic_cast<IndependentManagerController*>(&manager)) {
        independent->RefreshBonuses();
        independent->RefreshVisuals();
    }
}

void GeneratorManagersEventsEmitter::RefreshEventRanking(const IGeneratorManagerController& manager) {
    const Ref<IFakeRankingController> ranking = _rotatingEvents->rankingController();
    if (!ranking || !TestABUtils::CarnivalRevamp() || !IsOfEvent(manager)) {
        return;
    }
    // Counts the levels afresh rather than adding one, so the manager just raised is included.
    // Event managers at levels 2, 0 and 3 give 5, whatever level a COMMON one has.
    int levels = 0;
    for (const Ref<IGeneratorManagerController>& other : _managersSystem->Managers()) {
        levels += IsOfEvent(*other) ? other->Model()->Level() : 0;
    }
    ranking->RefreshDifficulty(levels);
}

void GeneratorManagersEventsEmitter::SetLevelStatistic(const IGeneratorManagerController& manager) {
    // The key is the id with a suffix, such as "MANAGER_NATE_NUTS_REACH_LEVEL".
    _marketSystem->SetStatistic(IdOf(manager) + "_REACH_LEVEL", manager.Model()->Level());
}

void GeneratorManagersEventsEmitter::ShowInRideMenu() {
    const Ref<RideMenu> menu = _uiSystem->FindVisibleMenu<RideMenu>();
    if (menu && menu->UpgradesSubmenu().IsVisible()) {
        // The refresh goes first, so the animation plays on contents that have just been renewed.
        // With the menu or its submenu out of sight, neither happens.
        menu->Refresh();
        menu->UpgradesSubmenu().PlayGeneratorManagerUpgradeAnimation();
    }
}

// Defined here because the emitter's class is declared in this .cpp and no header; the installer
// can call this without seeing the class.
void GeneratorManagersServiceInstaller::InstallEventsEmitter(Container& container) {
    container.Bind<IGeneratorManagersEventsEmitter>().To<GeneratorManagersEventsEmitter>();
}

} // namespace game
