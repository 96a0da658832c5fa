#pragma once

#include "engine/scene/Scene.h"
#include "game/base/server/CallBase.h"

namespace engine {
class Button;
class Label;
} // namespace engine

namespace game {

class IAnalyticsProvider;

/// Asks the server whether to request the tracking authorisation, and whether to explain it first.
class CallAdvertisingTrackingRequest : public CallBase {
public:
    static void Describe(Type<CallAdvertisingTrackingRequest>& type);
    CallAdvertisingTrackingRequest() : CallBase("Config/AdvertisingTrackingRequest", Session::None) {}

    bool showPrevious = false;
    bool isEnabled = false;
};

/// Explains ad tracking before the system asks for it. There is one for the whole run.
class IdfaConfirmationMenu : public Component {
public:
    static void Describe(Type<IdfaConfirmationMenu>& type);
    static Ref<IdfaConfirmationMenu> Instance();

    void Show();
    void Hide();
    void SetText(const std::string& text);
    void SetCallback(const Action<>& callback) { _callback = callback; }
    void OnButtonClicked() { _callback(); }

protected:
    void OnCreate() override;

private:
    void SetIsShown(bool isShown);

    Ref<Button> _button;
    Ref<Label> _label;
    Ref<Node> _background;
    Ref<Node> _content;
    Action<> _callback;
};

/// Decides whether to explain ad tracking. This platform asks for no such authorisation, so it never does.
class IdfaSystem : public virtual Object {
public:
    static void Describe(Type<IdfaSystem>& type);

    void InjectDependencies(IAnalyticsProvider& analytics);
    bool ShouldShowMenu() const { return false; }
    void ShowMenu(bool showPrevious, const Action<>& callback) { callback(); }
    void OnMenuOk();

    bool AdvertisingTrackingEnabled = true;
    bool AdvertisingTrackingPending = false;

private:
    Inject<IAnalyticsProvider> _analytics;
    Action<> _onCompleted;
};

/// Binds the tracking prompt.
class IdfaInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
