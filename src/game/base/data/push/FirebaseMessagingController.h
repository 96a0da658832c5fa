#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class CallFactory;
class GameSettings;
class IMessageBus;

/// Some part of the game wants the push token to be registered.
struct EventRequestToken {};

/// Starts the services for push messages, statistics and crash reports, and tells the server the device's push token.
class FirebaseMessagingController : public Component {
public:
    static constexpr const char* LAST_TOKEN_KEY = "last_token";
    static constexpr const char* LAST_TOKEN_VERSION = "last_token_version";

    static void Describe(Type<FirebaseMessagingController>& type);

    /// Calls `next` once the services have started, or have failed to.
    void Initialize(const Action<>& next);
    void InitAnalytics();

    /// Begins to listen for the token; it does so by itself after a login or an `EventRequestToken`.
    void InitializePushManager();

    /// The token is sent once for each version of the app.
    void OnTokenReceived(const std::string& token);
    void OnMessageReceived() {}

private:
    void OnDestroy() override;

    Inject<GameSettings> _gameSettings;
    Inject<CallFactory> _callFactory;
    Inject<IMessageBus> _messageBus;
    bool _initialized = false;
};

/// Binds the scene's controller.
class FirebaseInstaller : public SceneInstaller {
public:
    static void Describe(Type<FirebaseInstaller>& type);

    void InstallBindings(Container& container) override { container.BindInstance(firebaseMessagingController); }

private:
    Ref<FirebaseMessagingController> firebaseMessagingController;
};

} // namespace game
