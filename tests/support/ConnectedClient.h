/*
 * Sets up the client side of the server connection in the app's container and drives it by
 * stepping engine frames. The constructor makes the bindings first, then builds the container with
 * the components of one inactive node, and only then activates that node. After that, a test
 * enters with a registration or a login, sends single calls, and reads from the outcome how often
 * each callback ran. Analytics events sent on the way collect in a transcript that the test can
 * compare line by line. Services are resolved from the shared app container, so a client has to be
 * constructed before the static helpers are used.
 */
#pragma once

#include "backend/LocalServer.h"
#include "game/base/data/authentication/IAuthenticationSystem.h"
#include "game/base/data/model/GameDynamicModel.h"
#include "game/base/data/model/GameStaticModel.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/data/user/UserController.h"
#include "game/base/frameworks/assertions/AssertionSystem.h"
#include "game/base/kernel/bus/MessageBus.h"
#include "game/base/kernel/json/JsonSystem.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/CallUserController.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/DICoreServerInstaller.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/base/server/errors/ErrorCaptureManager.h"
#include "game/base/server/game_events/BiGameEventGameSystem.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

#include <gtest/gtest.h>

namespace support {

using namespace game;

/// Writes down the analytics events, each as one line of its name and its texts.
class AnalyticsTranscript : public IAnalyticsProvider, public IAnalyticsAppsFlyerInfo {
public:
    void Initialize(const std::string&, const std::string&) override {}
    void SetUserId(const std::string&) override {}
    void SetCurrencyCode(const std::string&) override {}
    void Pause() override {}
    void Resume() override {}
    std::string GetAppsFlyerId() override { return "install-1"; }
    // These land in the same list as the other events, so a transcript does not show which of the
    // two ways an event was sent.
    bool SendEventToAppsflyer(const IEvent& event) override { return SendEvent(event); }

    // Parameters are written by value alone, without their keys. A design event "Open" with the
    // categories "menu" and "shop" and one parameter value "5" becomes "Open menu:shop 5". An
    // event of another kind adds no line, yet still counts as sent.
    bool SendEvent(const IEvent& event) override {
        if (const auto* design = event.As<DesignEvent>()) {
            lines.Add(design->Name + " " + Join(design->Categories, ":") + " " +
                      Join(design->Parameters.Values(), " "));
        } else if (const auto* error = event.As<ErrorEvent>()) {
            lines.Add(error->Name + " " + error->Message);
        } else if (const auto* resource = event.As<ResourceEvent>()) {
            lines.Add(fmt::format("{} {} {}", resource->ItemId, resource->ResourceAmount, resource->ResourceType));
        }
        return true;
    }

    List<std::string> lines;
};

/// A device on which nobody signs in.
class NoSignIn : public IAuthenticationSystem {
public:
    std::string SocialNetworkName() const override { return "none"; }
    // The error arrives before this method returns, so a caller never waits for an answer.
    void Authenticate(const Action<std::string>&, const Action<std::string>& onError) override { onError("nobody"); }
    bool IsAuthenticated() const override { return false; }
    std::string GetUserId() const override { return {}; }
    void SignOff() override {}
};

/// The game's server client and the models that it fills, without a park, in the app's container.
class ConnectedClient {
public:
    /// How a login or a call has ended.
    struct Outcome {
        int successes = 0;
        int failures = 0;
        int errorCode = 0;
    };

    /// `coreData` is an inactive copy of that prefab. Without one there is only a bare user controller.
    ConnectedClient(const Ref<Node>& coreData = nullptr, const Ref<IGameDynamicModel>& dynamicModel = nullptr) {
        Container& app = Container::App();
        app.BindWithInterfaces<MessageBusController>();
        app.Bind<IJsonSystem>().To<JsonSystem>();
        app.Bind<GameSettings>();
        app.Bind<KernelSettings>();
        app.Bind<AssertionSystemSettings>();
        app.Bind<IAssertionSystem>().To<AssertionSystem>();
        // One object stands behind both interfaces, so the public field sees the events whichever
        // of the two a service asks for.
        app.Bind<IAnalyticsProvider, IAnalyticsAppsFlyerInfo>().ToInstance(analytics);
        app.Bind<IGameStaticModel>().To<GameStaticModel>();
        if (dynamicModel) {
            app.Bind<IGameDynamicModel>().ToInstance(dynamicModel);
        } else {
            app.Bind<IGameDynamicModel>().To<GameDynamicModel>();
        }

        const Ref<Node> node = Node::Create("Server");
        // The node stays inactive while components are added and bindings are made. It is switched
        // on only after the container is built.
        node->SetActive(false);
        if (coreData) {
            AddCoreData(*coreData, *node);
        } else {
            BindBareUser();
        }
        node->AddComponent<DICoreServerInstaller>()->InstallBindings(app);
        node->AddComponent<ErrorModuleInstaller>()->InstallBindings(app);
        node->AddComponent<BiGameEventModuleInstaller>()->InstallBindings(app);
        node->AddComponent<ErrorCaptureManager>();
        // The node is still inactive here, so the search has to include inactive components to
        // find those added above.
        app.Build(node->GetComponentsInChildren<Object>(Inactive::Include));
        node->SetActive(true);
    }

    template <class T>
    static Ref<T> Get() {
        return Container::App().Resolve<T>();
    }

    /// Registers on a new device, and logs in on any other.
    Outcome Enter(const std::function<void()>& everyFrame = {}) {
        // Both counts stay at 0 if no answer comes within the patience, so a test can tell silence
        // from failure.
        Outcome outcome;
        const Action<> onOk = Unowned([&] { ++outcome.successes; });
        // A failure wipes earlier successes but keeps counting failures. From one success, a
        // failure with error code 7 leads to 0 successes, 1 failure and code 7.
        const Action<int, int> onFail = Unowned([&](int, int errorCode) {
            outcome = {0, outcome.failures + 1, errorCode};
        });
        // An empty local user id is what marks a device as new.
        if (Get<IGameStaticModel>()->LocalUserId().empty()) {
            Get<ICallUserController>()->Register(onOk, onFail, {});
        } else {
            Get<ICallUserController>()->Login(onOk, onFail, {});
        }
        // The loop ends at the first answer of either kind. The callback for each frame also runs
        // after the frame that brought the answer, but not at all if the answer came before the
        // first step.
        for (int frame = 0; frame < PatienceFrames && outcome.successes + outcome.failures == 0; ++frame) {
            Engine::Current().Step();
            if (everyFrame) {
                everyFrame();
            }
        }
        return outcome;
    }

    static Outcome Send(CallBase& call) {
        Outcome outcome;
        // Both callbacks refer to the local outcome, which is filled while the frames below run.
        call.Call(Unowned([&] { ++outcome.successes; }), Unowned([&] { ++outcome.failures; }));
        Settle();
        // The code is read from the call itself once everything has settled, whether it succeeded
        // or failed.
        outcome.errorCode = call.errorCode;
        return outcome;
    }

    /// Runs until no call waits.
    static void Settle() {
        // This waits for the whole engine, not for one particular call, so calls that others have
        // queued are finished as well.
        for (int frame = 0; !Get<IWebCallEngine>()->IsLazy(); ++frame) {
            if (frame == PatienceFrames) {
                // FAIL records the failure and returns from this function only, which is why it
                // returns nothing. A caller such as Send carries on and still returns its outcome.
                FAIL() << "A call still waits after " << frame << " frames.";
            }
            Engine::Current().Step();
        }
    }

    // Member initializers run before the constructor's body, so the transcript already exists when
    // it is bound there.
    Ref<AnalyticsTranscript> analytics = New<AnalyticsTranscript>();

private:
    static constexpr int PatienceFrames = 5000;

    static void AddCoreData(Node& coreData, Node& parent) {
        // The parent is still inactive at this point, and the installers run before the
        // constructor builds the container.
        coreData.SetParent(parent);
        coreData.SetActive(true);
        for (const Ref<SceneInstaller>& installer : coreData.GetComponents<SceneInstaller>()) {
            installer->InstallBindings(Container::App());
        }
    }

    static void BindBareUser() {
        // This node is not placed under "Server", so its components are not among those handed to
        // Build. The controller is bound as a ready instance instead.
        const Ref<UserController> user = Node::Create("User")->AddComponent<UserController>();
        user->View = user->GetNode().AddComponent<UserView>();
        Container::App().BindInstance(user);
        Container::App().Bind<IAuthenticationSystem>().To<NoSignIn>();
    }
};

} // namespace support
