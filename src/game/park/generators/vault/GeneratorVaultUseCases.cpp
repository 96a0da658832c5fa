/*
 * Answers questions about the vaults of the current island and empties them by ride id. Both ways
 * of collecting check that the vault is full and the ride is not being rebuilt, let the ride's own
 * vault pay, and then show the amount. Automation depends on the manager's level, compared with a
 * level from the island's evolution table. The vaults ask this class in turn whether they are
 * automated, so the two call each other.
 */
#include "game/park/generators/vault/GeneratorVaultUseCases.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/features/managers/GeneratorManagerView.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/generators/controllers/GeneratorControllerCommon.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/vault/GeneratorVaultReadyView.h"
#include "game/park/generators/vault/GeneratorVaultSubController.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/generators/views/GeneratorVisualModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/ui/vault/GeneratorVaultBarWidget.h"
#include "game/park/view/MarketVisualFeedbackSystem.h"

namespace game {

namespace {

using Ride = Ref<GeneratorControllerCommon>;

constexpr float FeedbackHeight = 11;
constexpr float FeedbackDelaySeconds = 0.5f;

// Null while the ride has no visual model or that model has no bar, so callers have to test the
// result.
Ref<GeneratorVaultBarWidget> BarOf(const Ride& ride) {
    const Ref<GeneratorVisualModel>& visual = ride->View()->VisualModel();
    return visual ? visual->generatorVaultBarWidget : nullptr;
}

/// Just below what has paid, or below the ride itself when that is not in view.
Vec3 FeedbackOrigin(const Ride& ride, const Ref<Component>& payer) {
    const Node& node = payer ? payer->GetNode() : ride->View()->GetNode();
    return node.Position() - Vec3(0, 1, 0);
}

/// The vault of a ride that is being rebuilt is hidden, and waits.
bool IsReadyToCollect(const Ride& ride) {
    return ride->VaultSubController()->CanBeCollected() && !ride->Model()->IsConstructionInProgress();
}

} // namespace

DESCRIBE(GeneratorVaultUseCases) {
    INJECT(_tutorialSystem, _marketSystem, _staticModelProvider);
}

bool GeneratorVaultUseCases::CanCollect(const std::string& generatorId) const {
    const Ride ride = FindRide(generatorId);
    return ride && IsReadyToCollect(ride);
}

void GeneratorVaultUseCases::Collect(const std::string& generatorId) {
    if (!CanCollect(generatorId)) {
        return;
    }
    // No null test is needed, since CanCollect has just found the same ride.
    const Ride ride = FindRide(generatorId);
    const double amount = ride->VaultSubController()->Collect();
    // The money is already paid here. Without a visual model only the feedback is left out.
    if (const Ref<GeneratorVisualModel>& visual = ride->View()->VisualModel()) {
        _marketSystem->VisualFeedback()->ShowVaultFeedback(amount,
                                                           FeedbackOrigin(ride, visual->generatorVaultReadyView),
                                                           FeedbackHeight, FeedbackDelaySeconds, true, true);
    }
}

void GeneratorVaultUseCases::AutoCollect(const std::string& generatorId) {
    const Ride ride = FindRide(generatorId);
    // Whether automation is unlocked is not tested here. The vault's tick does that before it
    // calls, and another caller would have to do the same.
    if (!ride || !IsReadyToCollect(ride)) {
        return;
    }
    const double amount = ride->VaultSubController()->Collect();

    ride->Manager()->ShowCollectAnimation();
    const Ref<IGeneratorManagerController> manager = ride->Manager()->ManagerController();
    // Without a manager, or without its view, the feedback starts from the ride.
    const Vec3 origin = FeedbackOrigin(ride, manager ? manager->View() : nullptr);
    _marketSystem->VisualFeedback()->ShowCurrentMoneyFeedback(amount, origin, FeedbackHeight, FeedbackDelaySeconds,
                                                              true, true);
    if (const Ref<GeneratorVaultBarWidget> bar = BarOf(ride)) {
        bar->DoAutoCollectAnimation();
    }
}

// Needs only a manager entry on the controller. One without it gets NeverAutomated.
int GeneratorVaultUseCases::GetLevelNeededForAutomation(const GeneratorControllerBase& controller) const {
    return controller.Manager()
               ? GetLevelNeededForAutomation(controller.Manager()->ManagerId(), *controller.Model()->island)
               : NeverAutomated;
}

int GeneratorVaultUseCases::GetLevelNeededForAutomation(const std::string& managerId, const IslandModel& island) const {
    const Ref<MarketEvolutionModel> evolution =
        _staticModelProvider->GetEvolutionModelByLevel(island.id, island.evolution);
    if (!TestABUtils::GeneratorVault() || !evolution) {
        return NeverAutomated;
    }
    // The two lists run in parallel. With ids A, B and levels 3, 5, manager B needs level 5. A
    // manager that is not listed, or has no level at its place, gets NeverAutomated.
    const int place = evolution->autoCollectManagerIds.IndexOf(managerId);
    return evolution->autoCollectManagerLevels.HasIndex(place) ? evolution->autoCollectManagerLevels[place]
                                                               : NeverAutomated;
}

bool GeneratorVaultUseCases::IsAutomationUnlocked(const GeneratorControllerBase& controller) const {
    // NeverAutomated has no test of its own here, so that constant must stay above every level a
    // manager can reach.
    return controller.Manager() && controller.Manager()->Level() >= GetLevelNeededForAutomation(controller);
}

bool GeneratorVaultUseCases::IsAutomationUnlocked(const std::string& generatorId) const {
    const Ride ride = FindRide(generatorId);
    // Asks the vault and not the levels directly, so a ride with an empty vault answers false
    // whatever its manager's level.
    return ride && ride->VaultSubController()->CanBeAutoCollected();
}

// If level 5 is needed, this is true at level 5 alone and UnlocksAutomationOnNextLevel at level 4
// alone, while IsAutomationUnlocked stays true from 5 upwards.
bool GeneratorVaultUseCases::UnlocksAutomationOnCurrentLevel(const GeneratorControllerBase& controller) const {
    return controller.Manager() && controller.Manager()->Level() == GetLevelNeededForAutomation(controller);
}

bool GeneratorVaultUseCases::UnlocksAutomationOnNextLevel(const GeneratorControllerBase& controller) const {
    return controller.Manager() && controller.Manager()->Level() + 1 == GetLevelNeededForAutomation(controller);
}

bool GeneratorVaultUseCases::ShouldAutomationBeHidden() const {
    // Governs display only: a vault whose manager has the needed level is still emptied
    // automatically before this tutorial is completed.
    return !_tutorialSystem->IsCompleted(ETutorial::UpgradeShop);
}

bool GeneratorVaultUseCases::IsAnyAutomationUnlocked() const {
    return GetBuiltRides().Any([](const Ride& ride) { return ride->VaultSubController()->CanBeAutoCollected(); });
}

bool GeneratorVaultUseCases::IsAnyVaultWaitingForCollect() const {
    // A full vault on a ride under construction does not count, just as it can't be collected.
    return GetBuiltRides().Any(IsReadyToCollect);
}

Vec3 GeneratorVaultUseCases::GetFirstVaultToCollectPosition() const {
    // The bar is part of the condition, so BarOf can be used below without a test. With no match
    // the result is a default Vec3, which callers can't tell from a real position of the same
    // value.
    const Ride ride =
        GetBuiltRides().FindOrDefault([](const Ride& built) { return IsReadyToCollect(built) && BarOf(built); });
    return ride ? BarOf(ride)->GetNode().Position() : Vec3();
}

Vec3 GeneratorVaultUseCases::GetRandomVaultPosition() const {
    const List<Ride> rides = GetBuiltRides().Where([](const Ride& built) { return static_cast<bool>(BarOf(built)); });
    const List<Ride> open = rides.Where([](const Ride& ride) { return !ride->Model()->IsConstructionInProgress(); });
    // Rides under construction are a last resort, as their vaults are hidden. Of three rides with
    // bars and one being rebuilt, the choice is among two; if all three are being rebuilt, it is
    // among all three.
    const List<Ride>& choice = open.IsEmpty() ? rides : open;
    return choice.IsEmpty() ? Vec3() : BarOf(IEnumerableUtils::GetRandomElement(choice))->GetNode().Position();
}

double GeneratorVaultUseCases::GetWelcomeBackVaultGeneration(const std::string& generatorId, double seconds) const {
    const Ride ride = FindRide(generatorId);
    const float generationTime = ride ? ride->VaultSubController()->GetGenerationTime() : 0;
    // The amount grows in proportion and is not capped at one vault: 900 s away, with 1200 per 600
    // s, gives 1800. The test covers an unknown ride and also prevents a division by zero.
    return generationTime > 0 ? ride->VaultSubController()->GetGenerationAmount() * seconds / generationTime : 0;
}

Ride GeneratorVaultUseCases::FindRide(const std::string& generatorId) const {
    // The result is null for an unknown id and also for a controller of another kind, such as one
    // that does not derive from GeneratorControllerCommon.
    return _marketSystem->FindController(generatorId).As<GeneratorControllerCommon>();
}

List<Ride> GeneratorVaultUseCases::GetBuiltRides() const {
    List<Ride> rides;
    for (const Ref<GeneratorControllerBase>& controller :
         _marketSystem->CurrentIslandModel()->generatorControllers.Values()) {
        // Controllers of other kinds and rides not yet built are passed over, so the queries that
        // use this list can read a ride's model and vault directly.
        if (const Ride ride = controller.As<GeneratorControllerCommon>(); ride && ride->Model()->IsBuilt()) {
            rides.Add(ride);
        }
    }
    return rides;
}

} // namespace game
