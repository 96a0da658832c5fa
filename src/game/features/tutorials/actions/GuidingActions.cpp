// The steps that most tutorials are made of: each points, locks and waits in one. Only graphs name these classes.

#include "engine/core/Text.h"
#include "engine/core/Time.h"
#include "engine/physics/Collider.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/scene/Scene.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/events/EventSystem.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/actions/TutorialAction.h"
#include "game/park/ui/ride/RideMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game::actions {

/// The menus have come to rest after this long without a movement.
constexpr float RestSeconds = 0.15f;

/// Nothing is waited for longer than this, whatever the server or a menu does.
constexpr float LongestWaitSeconds = 15;

/// Keeps everything locked until the menus, the server and the park's own shows have come to rest. Every menu's
/// animation takes the lock away as it ends, so it is put back in each frame.
class WaitForMenus : public TutorialAction {
protected:
    void OnEnter() override {
        _waited = 0;
        _rested = 0;
        LockEverything();
    }

    void OnUpdate() override {
        if (HasSettled()) {
            Finish();
        }
    }

    /// To be asked once a frame.
    bool HasSettled() {
        LockEverything();
        _waited += Time::UnscaledDeltaTime();
        _rested = IsAtRest() ? _rested + Time::UnscaledDeltaTime() : 0;
        return _rested >= RestSeconds || _waited >= LongestWaitSeconds;
    }

private:
    bool IsAtRest() const {
        const auto isMoving = [](const Ref<Menu>& menu) { return menu->IsTransitioning(); };
        return !WaitingService::IsWaiting() && !_marketSystem->IsBuildAnimationOn() &&
               !_uiSystem->UIContainer().GetNode().GetComponentsInChildren<Menu>().Any(isMoving);
    }

    float _waited = 0;
    float _rested = 0;
};
REGISTER(WaitForMenus);

/// Leaves the player alone with a menu, such as that of the rewards, until it is closed. It may not be open at all.
/// Without a name, it is whatever is open.
class WaitForMenuToClose : public WaitForMenus {
public:
    static void Describe(Type<WaitForMenuToClose>& type) { FIELDS(menuName); }

private:
    void OnUpdate() override {
        const std::string& name = menuName.Value();
        const Ref<MarketMenu> menu = name.empty() ? _uiSystem->CurrentMenu() : _uiSystem->FindMenu(name);
        if (!menu || !_uiSystem->MenusInStack().Contains(menu)) {
            WaitForMenus::OnUpdate();
        } else if (!menu->IsTransitioning() && !_uiSystem->IsMenuTransitioning()) {
            TutorialSystem->Input().Unlock();
        }
    }

    GraphText menuName;
};
REGISTER(WaitForMenuToClose);

/// Points the hand at one thing and lets nothing else answer. It finishes when that has been tapped and the menus are
/// at rest again. If the thing cannot be tapped, the graph hears "Missing", so the player is never held to nothing.
class AskingAction : public WaitForMenus {
public:
    static void Describe(Type<AskingAction>& type) { FIELDS(patience, waitsForMenus); }

protected:
    /// Once the menus are at rest.
    virtual void BeginAsking() {}
    /// In every frame from then on. False while the thing cannot be tapped.
    virtual bool Ask() = 0;

    void OnTapped() {
        _phase = Phase::Tapped;
        StopAsking();
        WaitForMenus::OnEnter();
        if (!waitsForMenus) {
            Finish();
        }
    }

private:
    enum class Phase { Settling, Asking, Tapped };

    void OnEnter() override {
        _phase = Phase::Settling;
        _missedFor = 0;
        WaitForMenus::OnEnter();
    }

    void OnUpdate() override {
        if (_phase == Phase::Tapped) {
            WaitForMenus::OnUpdate();
        } else if (_phase == Phase::Asking) {
            _missedFor = Ask() ? 0 : _missedFor + Time::UnscaledDeltaTime();
            if (_missedFor > patience.Value()) {
                SendEvent("Missing");
            }
        } else if (HasSettled()) {
            _phase = Phase::Asking;
            BeginAsking();
        }
    }

    void OnExit() override {
        // When the scene ends, its services may have gone first.
        if (_phase == Phase::Asking && Owner().IsActiveInHierarchy()) {
            StopAsking();
            LockEverything();
        }
    }

    void StopAsking() {
        TutorialSystem->Input().onTouchHandled = nullptr;
        TutorialSystem->Controller()->HideUiPointer(true);
        TutorialSystem->Controller()->HideWorldPointer(true);
    }

    GraphFloat patience{2}; ///< In seconds.
    bool waitsForMenus = true;
    Phase _phase = Phase::Settling;
    float _missedFor = 0;
};
REGISTER(AskingAction);

/// Asks for a tap on a control, which it scrolls into view. "Card/Buy" is the Buy somewhere below a Card.
class AskForTap : public AskingAction {
public:
    static void Describe(Type<AskForTap>& type) { FIELDS(control); }

private:
    void BeginAsking() override {
        _pointedAt = nullptr;
        TutorialSystem->Input().onTouchHandled = Action<>(this, [this] { OnTapped(); }).Weakly();
    }

    bool Ask() override {
        TutorialSystem->LockInput(Split(control.Value(), '/').Last());
        const List<Ref<Node>> candidates = FindControls();
        const PressableControl target = EventSystem::PressableControls().FindOrDefault(
            [&](const PressableControl& each) { return candidates.Contains(each.node); });
        if (!target.node) {
            _pointedAt = nullptr;
            TutorialSystem->Controller()->HideUiPointer(true);
            if (!candidates.IsEmpty()) {
                ScrollIntoView(*candidates.First());
            }
            return candidates.Any(IsDragged); // It comes back as soon as the finger is lifted.
        }
        if (target.node != _pointedAt) {
            ScrollIntoView(*target.node);
            PointAt(*target.node);
        } else if (const Ref<Node> touched = EventSystem::Raycast(TipOn(*target.node));
                   !touched || !touched->IsUnder(*target.node)) {
            ScrollIntoView(*target.node); // A slip has scrolled it half away, and the hand with it.
        }
        return true;
    }

    /// Those of that name, in the top menu or else on the HUD. A name with its parent's may also be in a scene
    /// that the menu frames.
    List<Ref<Node>> FindControls() const {
        const List<std::string> names = Split(control.Value(), '/');
        const std::string above = names.Count() > 1 ? "/" + names.First() + "/" : "";
        const Ref<MarketMenu> menu = _uiSystem->CurrentMenu();
        const Node& surface = menu ? menu->GetNode() : _uiSystem->UIContainer().GetNode();
        const auto isMeant = [&](const Node& node) {
            return node.Name() == names.Last() && Contains(node.Path(), above);
        };
        List<Ref<Node>> controls;
        for (const Ref<RectTransform>& each : surface.GetComponentsInChildren<RectTransform>()) {
            if (isMeant(each->GetNode())) {
                controls.Add(each->GetNode());
            }
        }
        if (controls.IsEmpty() && !above.empty()) {
            for (const PressableControl& each : EventSystem::PressableControls()) {
                if (isMeant(*each.node)) {
                    controls.Add(each.node);
                }
            }
        }
        return controls;
    }

    /// Whether a finger moves the list that it lies in.
    static bool IsDragged(const Ref<Node>& target) {
        return target->GetComponentsInParent<ScrollRect>().Any([](const auto& list) { return list->IsDragging(); });
    }

    static void ScrollIntoView(const Node& target) {
        for (const Ref<ScrollRect>& list : target.GetComponentsInParent<ScrollRect>()) {
            if (list->IsDragging()) {
                continue; // It would shake under the finger.
            }
            const Rect view = list->Viewport().GetRect();
            const Rect area = target.GetComponent<RectTransform>()->BoundsIn(list->Viewport().GetNode());
            const Vec2 shift = glm::max(view.Min() - area.Min(), Vec2(0)) + glm::min(view.Max() - area.Max(), Vec2(0));
            list->StopMovement();
            list->ShiftContent(shift * Vec2(list->IsHorizontal(), list->IsVertical()));
        }
    }

    /// The finger is put beside a wide control's words.
    static Vec2 TipOn(const Node& target) {
        constexpr float ShareOfWidth = 0.28f;
        const Rect area = UISpace::ScreenRect(*target.GetComponent<RectTransform>());
        const Vec2 size = area.Max() - area.Min();
        return area.Center() + Vec2(Clamp(size.x - size.y, 0.0f, size.x * ShareOfWidth), 0);
    }

    /// Near the right edge the finger comes from the left, to stay in view.
    void PointAt(Node& target) {
        constexpr float FlipsBeyond = 0.9f;
        const Vec2 tip = TipOn(target);
        const Vec2 offset = tip - Vec2(target.Position());
        TutorialSystem->ShowUiPointer(target, offset.x, offset.y, tip.x > Screen::Size().x * FlipsBeyond);
        _pointedAt = target;
    }

    GraphText control;
    Weak<Node> _pointedAt;
};
REGISTER(AskForTap);

/// Moves the camera to a building, or to a part of one, and asks for the tap that opens its menu.
class AskForBuilding : public AskingAction {
public:
    static void Describe(Type<AskForBuilding>& type) {
        INJECT(_selectSystem);
        FIELDS(building);
    }

private:
    static constexpr float CameraSeconds = 0.7f;

    void BeginAsking() override {
        _hasArrived = false;
        _selectable = FindSelectable();
        if (_selectable) {
            TutorialSystem->UnlockCameraFromSceneElement();
            LockEverything();
            TutorialSystem->MoveCamera(Spot(), CameraSeconds, {this, &AskForBuilding::OnArrived});
        }
    }

    void OnArrived() {
        if (IsFinished() || !_selectable) {
            return;
        }
        _hasArrived = true;
        TutorialSystem->LockInputToGeneratorType(_selectable->type);
        _selectSystem->RestrictTo(*_selectable);
        TutorialSystem->ShowWorldPointer(Spot());
    }

    bool Ask() override {
        const Ref<Camera> camera = _selectSystem->gameCamera;
        if (!_hasArrived || !_selectable || !camera) {
            return false; // The park is being left.
        }
        if (_uiSystem->CurrentMenu()) {
            OnTapped();
            return true;
        }
        const Vec2 point = camera->WorldToScreenPoint(Spot());
        return _selectSystem->FindAt(point) && !EventSystem::Raycast(point);
    }

    Ref<SelectController> FindSelectable() const {
        const Ref<Node> node = building.Value();
        if (!node) {
            return nullptr;
        }
        const auto above = node->GetComponentInParent<SelectController>();
        return above ? above : node->GetComponentInChildren<SelectController>();
    }

    Vec3 Spot() const {
        const auto collider = _selectable->GetNode().GetComponentInChildren<Collider>();
        return collider ? collider->WorldBounds().Center() : _selectable->GetNode().Position();
    }

    Inject<SelectSystem> _selectSystem;
    GraphNode building;
    Weak<SelectController> _selectable;
    bool _hasArrived = false;
};
REGISTER(AskForBuilding);

/// Sends "Missing" when its state has lasted too long.
class GiveUpAfter : public TutorialAction {
public:
    static void Describe(Type<GiveUpAfter>& type) { FIELDS(seconds); }

private:
    void OnEnter() override { StartRoutine(*this, GiveUp()); }

    Routine GiveUp() {
        co_await Seconds(seconds);
        SendEvent("Missing");
    }

    float seconds = 0;
};
REGISTER(GiveUpAfter);

/// Notes which ride the open menu is about.
class FindRideOfMenu : public InstantTutorialAction {
public:
    static void Describe(Type<FindRideOfMenu>& type) { FIELDS(generatorId); }

private:
    void Run() override {
        const Ref<RideMenu> menu = _uiSystem->CurrentMenu().As<RideMenu>();
        generatorId.SetValue(menu ? menu->RideId() : "");
    }

    GraphText generatorId;
};
REGISTER(FindRideOfMenu);

} // namespace game::actions
