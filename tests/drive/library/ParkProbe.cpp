/*
 * Looks into the running game and reports whether it can be played, which menus are open, what can
 * be tapped and where a tutorial waits. The lookups go through ParkContainer, which falls back
 * from the park's scene to the app, so a park service can be empty during boot or a reload and is
 * checked where that may happen. Tap targets are found by projecting points of colliders onto the
 * screen and asking whether a touch there would really arrive. State gathers the main figures into
 * one Json.
 */
#include "drive/library/ParkProbe.h"

#include "engine/animation/Animator.h"
#include "engine/core/JsonMapper.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "engine/render/Camera.h"
#include "engine/ui/events/EventSystem.h"
#include "engine/ui/events/PointerEvent.h"
#include "engine/ui/events/TouchTargets.h"
#include "game/base/data/screens/SplashScreen.h"
#include "game/base/data/user/UserController.h"
#include "game/base/kernel/cameras/ClickDetector.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/tutorials/pointers/ScreenPointer.h"
#include "game/features/tutorials/pointers/WorldPointer.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/selection/SelectSystem.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/vans/MoneyVanView.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/Menu.h"

namespace drive {

using namespace game;

namespace {

/// Where on a collider's box to try a touch, as shares of its size: the middle first, then around it.
constexpr std::array<Vec3, 6> ProbePoints{{{0.5f, 0.5f, 0.5f},
                                           {0.5f, 0.9f, 0.5f},
                                           {0.2f, 0.3f, 0.2f},
                                           {0.8f, 0.5f, 0.2f},
                                           {0.2f, 0.5f, 0.8f},
                                           {0.8f, 0.9f, 0.8f}}};

/// A point of the screen, clear of the menus, at which a touch reaches the collider.
template <class Reaches>
std::optional<Vec2> FindTouchPoint(const Collider& collider, const Camera& camera, const TouchTargets& menus,
                                   Reaches reaches) {
    // The shares are laid over the world box: with its corner at 0 and a size of 10, the second
    // probe is at (5, 9, 5). Several probes are needed because the middle may be hidden while an
    // edge still shows.
    const Bounds box = collider.WorldBounds();
    for (const Vec3 share : ProbePoints) {
        // Rounded before the checks, so that the point tested is exactly the one returned.
        const Vec2 point = glm::round(Vec2(camera.WorldToScreenPoint(box.min + box.Size() * share)));
        // The screen and the menus are checked first, so reaches is asked only about points that a
        // finger could use.
        if (Rect::Between({}, Screen::Size()).Contains(point) && !menus.Frontmost(point) && reaches(point)) {
            return point;
        }
    }
    return std::nullopt;
}

/// A building goes by its zone, and anything else by its node.
std::string NameOf(const Component& tappable) {
    const Ref<GeneratorViewBase> view = tappable.GetComponent<GeneratorViewBase>();
    return view ? view->Id() : tappable.GetNode().Name();
}

// The first collider with a reachable point settles it, so a tappable with several colliders gives
// one target at most. Without such a point it is left out.
template <class Reaches>
void AddIfReachable(const Component& tappable, const Camera& camera, const TouchTargets& menus, Reaches reaches,
                    List<Target>& targets) {
    for (const Ref<Collider>& collider : tappable.GetNode().GetComponentsInChildren<Collider>()) {
        if (const std::optional<Vec2> point = FindTouchPoint(*collider, camera, menus, reaches)) {
            targets.Add({NameOf(tappable), tappable.GetNode().Path(), *point});
            return;
        }
    }
}

/// What takes presses in front of another camera than the park's, such as ducks and chests.
List<Target> MinigamePieces(const TouchTargets& menus) {
    List<Target> targets;
    for (const Ref<Camera>& camera : Camera::All()) {
        if (camera->GetNode().Tag() != "MinigameCamera") {
            continue;
        }
        for (const Ref<IColliderPressHandler>& handler : Scenes::FindComponents<IColliderPressHandler>()) {
            const Component& piece = *handler.Cast<Component>();
            // The event system has to pick the piece's own node, so a piece covered by another is
            // not reported at that point.
            const auto reaches = [&](Vec2 point) { return EventSystem::RaycastWorld(point) == &piece.GetNode(); };
            AddIfReachable(piece, *camera, menus, reaches, targets);
        }
    }
    return targets;
}

List<Ref<Component>> TappableVehicles() {
    List<Ref<Component>> vehicles;
    vehicles.AddRange(Scenes::FindComponents<ClickDetector>());
    for (const Ref<MoneyVanView>& van : Scenes::FindComponents<MoneyVanView>()) {
        // A van goes in by the collider of its visual element, so its path and the hit test start
        // from that node and not from the van's.
        vehicles.Add(van->VisualElement()->GetComponent<Collider>());
    }
    return vehicles;
}

/// The node at its fingertip, while the hand shows.
template <class Pointer>
Ref<Node> FindFingertip(const Node& ui) {
    const Ref<Component> pointer = ui.GetComponentInChildren<Pointer>();
    const Ref<Animator> hand = pointer ? pointer->GetNode().GetComponentInChildren<Animator>() : nullptr;
    // The animator's flag decides, not the mere presence of the node: a hidden hand counts as
    // none.
    return hand && hand->GetBool("IsVisible") ? Ref<Node>(hand->GetNode()) : nullptr;
}

} // namespace

// Looked up anew on each call, so that after a reload no container of the old scene is used.
Container& ParkProbe::ParkContainer() {
    const Ref<Scene> park = Scenes::FindLoaded("Market - Game");
    return park ? park->GetContainer() : Container::App();
}

bool ParkProbe::IsPlayable() {
    // The order matters: the gameplay service is missing until the park is there, and the later
    // questions are asked only once it exists and is initialized.
    const Ref<GameplaySystem> gameplay = Service<GameplaySystem>();
    return gameplay && gameplay->IsInitialized() && !gameplay->IsEvolutionAnimationActive() &&
           !Service<RestartManager>()->IsDoingRestart && !Scenes::FindLoaded("Splash");
}

std::optional<std::string> ParkProbe::ErrorScreen() {
    if (const Ref<Scene> splash = Scenes::FindLoaded("Splash")) {
        for (const Ref<Node>& root : splash->Roots()) {
            // Only the first menu found under each root is looked at, and it counts only while it
            // is active and enabled.
            if (const Ref<Menu> screen = root->GetComponentInChildren<Menu>(); screen && screen->IsActiveAndEnabled()) {
                return screen->GetNode().Name();
            }
        }
    }
    return std::nullopt;
}

std::string ParkProbe::DescribeBoot() {
    // Only boot tasks that have been given a task manager count.
    const auto isHeldUp = [](const Ref<Task>& task) { return task->taskManager && task->isBoot && !task->completed; };
    const auto nameOf = [](const Ref<Task>& task) { return task->ToString(); };
    return "not completed: " + Join(Scenes::FindComponents<Task>().Where(isHeldUp).Select(nameOf), ", ");
}

List<std::string> ParkProbe::OpenMenus() {
    List<std::string> names;
    // The error screen is not taken from the menu stack, so it is added by hand, ahead of the
    // others.
    if (const std::optional<std::string> screen = ErrorScreen()) {
        names.Add(*screen);
    }
    if (const Ref<GalvoraUISystem> ui = Service<GalvoraUISystem>()) {
        names.AddRange(ui->MenusInStack().Select([](const Ref<Menu>& menu) { return menu->GetNode().Name(); }));
    }
    return names;
}

List<Target> ParkProbe::TappableObjects() {
    const Ref<SelectSystem> selection = Service<SelectSystem>();
    const TouchTargets menus;
    // While the park takes no taps, its buildings and vehicles are out of reach, and only the
    // pieces of a minigame are worth reporting.
    if (!selection || !selection->IsAcceptingTaps()) {
        return MinigamePieces(menus);
    }
    const Camera& camera = *selection->gameCamera;
    List<Target> targets;
    for (const Ref<SelectController>& building : Scenes::FindComponents<SelectController>()) {
        // The game's own selection is asked which building a tap would pick, so the answer agrees
        // with what a real tap does.
        AddIfReachable(
            *building, camera, menus, [&](Vec2 point) { return selection->FindAt(point) == building; }, targets);
    }
    for (const Ref<Component>& vehicle : TappableVehicles()) {
        const auto reaches = [&](Vec2 point) {
            const std::optional<RaycastHit> hit = Physics::Raycast(camera.ScreenPointToRay(point));
            // The ray may hit a child of the vehicle, so a hit anywhere under its node counts.
            return hit && hit->GetNode().IsUnder(vehicle->GetNode());
        };
        AddIfReachable(*vehicle, camera, menus, reaches, targets);
    }
    return targets;
}

Json ParkProbe::State() {
    Json state = Json::MakeObject({{"now", ToInt64(Time::UnixNow())}});
    // Before the park has a model, the island's figures are left out, and only the time, the
    // tutorial and the faults are reported.
    if (const Ref<MarketSystem> market = Service<MarketSystem>(); market && market->Model()) {
        const IslandModel& island = *market->CurrentIslandModel();
        state.Set("island", island.id);
        state.Set("evolution", island.evolution);
        state.Set("money", island.money);
        state.Set("gems", Service<UserController>()->GetResourceAmount("gems"));
        state.Set("visitors", Service<PeopleSystem>()->ActivePeopleCount());
        state.Set("cars", Service<CarSystem>()->ActiveCarsCount());
        for (const auto& [zone, generator] : island.zones) {
            state.GetOrAdd("levels").Set(zone, generator->Level());
        }
    }
    state.Set("tutorial", Tutorial());
    state.Set("faults", ToJson(Faults::All()));
    return state;
}

std::string ParkProbe::Tutorial() {
    const Ref<TutorialSystem> tutorials = Service<TutorialSystem>();
    return tutorials && tutorials->IsAnyTutorialRunning() ? EnumName(tutorials->Controller()->CurrentTutorial()) : "";
}

// A dialog goes before a hand, then a hand on the screen before one in the park. An empty result
// during a tutorial means that there is nothing to tap yet.
std::optional<Vec2> ParkProbe::Hand() {
    if (Tutorial().empty()) {
        return std::nullopt;
    }
    if (const auto dialog =
            Service<TutorialSystem>()->Controller()->GetNode().GetComponentInChildren<TutorialDialog>()) {
        // While the dialog fades in or out there is no point to tap, even if a hand shows.
        // Otherwise the middle of the screen does: (540, 960) on a screen of 1080 by 1920.
        return dialog->IsChangingVisibility() ? std::nullopt : std::optional(Screen::Size() / 2.0f);
    }
    const Node& ui = Service<GalvoraUISystem>()->GetNode();
    if (const Ref<Node> tip = FindFingertip<ScreenPointer>(ui)) {
        return Vec2(tip->Position());
    }
    // A menu that covers the park switches its camera off.
    const Ref<Camera> camera = Camera::Main();
    // This pointer is also found under the interface, but its position is one in the world and has
    // to be projected. Without a main camera that cannot be done, and the hand is passed over.
    if (const Ref<Node> tip = camera ? FindFingertip<WorldPointer>(ui) : nullptr) {
        return Vec2(camera->WorldToScreenPoint(tip->Position()));
    }
    return std::nullopt;
}

} // namespace drive
