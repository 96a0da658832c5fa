// What a state graph can do to the park's interface. Only graphs name these classes.

#include "engine/graphs/StateAction.h"
#include "engine/render/Camera.h"
#include "engine/scene/Scene.h"
#include "engine/ui/RectTransform.h"
#include "game/base/kernel/cameras/CameraZoomController.h"
#include "game/hud/MainMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/widgets/focus/FocusOnElementWidget.h"
#include "game/ui/widgets/focus/FocusOnUIElementWidget.h"

namespace game::actions {

constexpr float MainMenuSeconds = 0.2f;

/// An action on the UI system. Whoever runs its graph injects it.
class UIAction : public StateAction {
public:
    static void Describe(Type<UIAction>& type) { INJECT(UISystem); }

protected:
    /// The end of an animation, for an action that waits for it; one that does not is finished here.
    Action<> FinishAfterAnimation(bool waits) {
        // Callers pass the result straight into a UI call, so this runs before that call does. An
        // action that does not wait is finished before its animation begins, and gets an empty
        // callback so that Finish is not called twice.
        if (waits) {
            return {this, &StateAction::Finish};
        }
        Finish();
        return {};
    }

    Inject<GalvoraUISystem> UISystem;
};
REGISTER(UIAction);

/// An action that is finished as soon as it has run.
class InstantUIAction : public UIAction {
protected:
    virtual void Run() = 0;

    // Final, so that a subclass only supplies Run. Finish comes last because the effect has to be
    // made before the graph moves on.
    void OnEnter() final {
        Run();
        Finish();
    }
};

/// An action that sends one of two events.
class UIQuestion : public UIAction {
public:
    static void Describe(Type<UIQuestion>& type) { FIELDS(yesEvent, noEvent); }

protected:
    virtual bool IsSo() const = 0;

    // Finish is not called here, so the graph has to move on by the event it is sent.
    void OnEnter() final { SendEvent(IsSo() ? yesEvent : noEvent); }

    // Compares the type of the open menu with a class looked up by name, unlike IsCurrentMenu,
    // which compares node names. It answers false when no menu is open and also when no class of
    // that name is found.
    bool IsCurrentMenuA(std::string_view className) const {
        const Ref<MarketMenu> current = UISystem->CurrentMenu();
        const TypeInfo* wanted = TypeInfo::Find(className);
        return current && wanted && TypeInfo::Of(*current).Is(*wanted->type);
    }

private:
    GraphEvent yesEvent;
    GraphEvent noEvent;
};
REGISTER(UIQuestion);

// The HUD and the header.

class EnableMainMenu : public InstantUIAction {
    void Run() override { UISystem->EnableMainMenu(); }
};
REGISTER(EnableMainMenu);

class DisableMainMenu : public InstantUIAction {
    void Run() override { UISystem->DisableMainMenu(); }
};
REGISTER(DisableMainMenu);

class ShowMainMenu : public InstantUIAction {
    void Run() override { UISystem->ShowMainMenu(MainMenuSeconds); }
};
REGISTER(ShowMainMenu);

// Derives from UIAction and not InstantUIAction, because Finish has to wait for the menu's
// animation to complete.
class ShowMainMenuWithWait : public UIAction {
    void OnEnter() override { UISystem->ShowMainMenu(MainMenuSeconds).OnComplete({this, &StateAction::Finish}); }
};
REGISTER(ShowMainMenuWithWait);

class HideMainMenu : public InstantUIAction {
    void Run() override { UISystem->HideMainMenu(MainMenuSeconds); }
};
REGISTER(HideMainMenu);

class ShowTravelButton : public InstantUIAction {
    void Run() override { UISystem->GetMainMenu().RefreshTravelButton(); }
};
REGISTER(ShowTravelButton);

class HeaderAction : public UIAction {
public:
    static void Describe(Type<HeaderAction>& type) { FIELDS(duration, waitForAnimation); }

protected:
    GraphFloat duration;
    GraphBool waitForAnimation;
};
REGISTER(HeaderAction);

class ShowHeaderMenu : public HeaderAction {
    void OnEnter() override { UISystem->ShowHeader(duration.Value(), FinishAfterAnimation(waitForAnimation.Value())); }
};
REGISTER(ShowHeaderMenu);

class HideHeaderMenu : public HeaderAction {
    void OnEnter() override { UISystem->HideHeader(duration.Value(), FinishAfterAnimation(waitForAnimation.Value())); }
};
REGISTER(HideHeaderMenu);

// Drawing the player's eye.

class CameraZoom : public UIAction {
public:
    static void Describe(Type<CameraZoom>& type) { FIELDS(zoom, duration); }

private:
    // Needs a main camera with a CameraZoomController on it, as neither is checked. There is no
    // field to skip the wait: the action finishes when the zoom calls back.
    void OnEnter() override {
        Camera::Main()->GetComponent<CameraZoomController>()->SetZoomAnimated(zoom.Value(), duration.Value(),
                                                                              {this, &StateAction::Finish});
    }

    GraphFloat zoom;
    GraphFloat duration{0.2f};
};
REGISTER(CameraZoom);

class ShowQuestsWidget : public InstantUIAction {
public:
    static void Describe(Type<ShowQuestsWidget>& type) { FIELDS(visible); }

private:
    void Run() override {
        // The target comes from the main menu itself, so no node name is needed. The true stands
        // where the next action passes isOldUiContainer.
        if (visible.Value()) {
            UISystem->GetFocusOnUIElementWidget().FocusOn(UISystem->GetMainMenu().QuestsBoardTarget(), true);
        } else {
            UISystem->GetFocusOnUIElementWidget().HideFocus();
        }
    }

    GraphBool visible;
};
REGISTER(ShowQuestsWidget);

/// Drives the widget of the same name.
class FocusOnUIElementWidgetAction : public InstantUIAction {
public:
    static void Describe(Type<FocusOnUIElementWidgetAction>& type) { FIELDS(visible, elementName, isOldUiContainer); }

private:
    void Run() override {
        // Hiding comes first because it needs no element. When showing, a name that finds no node
        // leaves the widget as it was, and the action still finishes.
        if (!visible.Value()) {
            UISystem->GetFocusOnUIElementWidget().HideFocus();
        } else if (const Ref<Node> element = Scenes::FindNode(elementName.Value())) {
            UISystem->GetFocusOnUIElementWidget().FocusOn(*element, isOldUiContainer.Value());
        }
    }

    GraphBool visible;
    GraphText elementName;
    GraphBool isOldUiContainer;
};
REGISTER(FocusOnUIElementWidgetAction);

/// Puts the frame around a control or a thing in the park.
class ShowFocusOnElement : public InstantUIAction {
public:
    static void Describe(Type<ShowFocusOnElement>& type) {
        FIELDS(elementName, cameraRenderingElement, posOffset, sizeDelta, sizeOffset, followElement);
    }

private:
    void Run() override {
        const Ref<Node> element = Scenes::FindNode(elementName.Value());
        // Returning early leaves the frame as it stands. OnEnter still calls Finish, so a missing
        // element does not hold up the graph.
        if (!element) {
            return;
        }
        FocusOnElementWidget& frame = UISystem->GetFocusOnElementWidget();
        // A RectTransform marks an interface control; a node without one is taken as a thing in
        // the world. A control uses sizeOffset and ignores sizeDelta and the camera, while a world
        // element uses sizeDelta and ignores sizeOffset. The position offset comes second in one
        // call and third in the other.
        if (element->GetComponent<RectTransform>()) {
            frame.SetOnUIElement(element, posOffset.Value(), sizeOffset.Value(), followElement.Value());
        } else {
            frame.SetOnWorldElement(element, sizeDelta.Value(), posOffset.Value(), ElementCamera(),
                                    followElement.Value());
        }
    }

    // Falls back to the interface's camera in three cases: the name is empty, no node has that
    // name, or the node has no Camera on it.
    Ref<Camera> ElementCamera() const {
        const std::string& name = cameraRenderingElement.Value();
        const Ref<Node> node = name.empty() ? nullptr : Scenes::FindNode(name);
        const Ref<Camera> camera = node ? node->GetComponent<Camera>() : nullptr;
        return camera ? camera : UISystem->UICamera();
    }

    GraphText elementName;
    GraphText cameraRenderingElement;
    GraphVec2 posOffset;
    GraphVec2 sizeDelta;
    GraphVec2 sizeOffset;
    GraphBool followElement;
};
REGISTER(ShowFocusOnElement);

class HideFocusOnElement : public InstantUIAction {
    void Run() override { UISystem->GetFocusOnElementWidget().Hide(); }
};
REGISTER(HideFocusOnElement);

// Menus.

class HideCurrentMenu : public UIAction {
public:
    static void Describe(Type<HideCurrentMenu>& type) { FIELDS(waitForAnimation); }

private:
    void OnEnter() override {
        // With no menu open there is no animation to call back, so the action finishes at once; a
        // graph that waits would otherwise stay in this state.
        if (UISystem->CurrentMenu()) {
            UISystem->HideTopMostMenu(FinishAfterAnimation(waitForAnimation.Value()));
        } else {
            Finish();
        }
    }

    GraphBool waitForAnimation;
};
REGISTER(HideCurrentMenu);

class HideAllMenus : public UIAction {
    void OnEnter() override { UISystem->HideAllMenus().AppendCallback({this, &StateAction::Finish}); }
};
REGISTER(HideAllMenus);

class ShowNickPopup : public InstantUIAction {
    void Run() override { UISystem->ShowNickMenu(); }
};
REGISTER(ShowNickPopup);

class IsCurrentMenu : public UIQuestion {
public:
    static void Describe(Type<IsCurrentMenu>& type) { FIELDS(menuName); }

private:
    bool IsSo() const override {
        // Compares the name of the menu's node with the graph's text, so renaming the node changes
        // the answer. With no menu open the answer is no.
        const Ref<MarketMenu> current = UISystem->CurrentMenu();
        return current && current->GetNode().Name() == menuName.Value();
    }

    GraphText menuName;
};
REGISTER(IsCurrentMenu);

// Answers yes unless a RideMenu is the current menu, and so also when no menu is open, since
// IsCurrentMenuA is then false and is negated here. The text has to match the class name: an
// unknown one would turn every answer into yes.
class ShouldOpenMenuForManagerLevelUpGiveGems : public UIQuestion {
    bool IsSo() const override { return !IsCurrentMenuA("RideMenu"); }
};
REGISTER(ShouldOpenMenuForManagerLevelUpGiveGems);

class ShouldOpenMenuForManagerLevelUpSpendGems : public UIQuestion {
    bool IsSo() const override { return !IsCurrentMenuA("PurchaseResourcesMenu"); }
};
REGISTER(ShouldOpenMenuForManagerLevelUpSpendGems);

} // namespace game::actions
