#include "app/shared/GameRun.h"

#include "backend/LocalServer.h"
#include "engine/core/locale/Culture.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "platform/device/Device.h"
#include "platform/device/LogFile.h"
#include "platform/device/Preferences.h"

#include <thread>

namespace app {

using namespace engine;

namespace {

constexpr int BootSceneIndex = 0;
constexpr int MostFramesAfterQuit = 120;
constexpr std::chrono::milliseconds PauseForRemoteServer(10);

} // namespace

GameRun::GameRun(const RunOptions& options)
    : _lock(options.dataFolder),
      _engine({.dataFolder = options.dataFolder, .seed = options.seed, .steppedClockStart = options.steppedClockStart}),
      _logFile(New<platform::LogFile>(options.dataFolder)) {
    game::Debug::SetIsDebugBuild(options.isDevelopment);
    Screen::SetSize(options.width, options.height);
    Culture::SetCurrent(platform::Device::SystemCulture());
    if (options.serverUrl.empty()) {
        backend::LocalServerOptions server{.startsWithoutVariables = options.startsWithoutVariables};
        server.variables.AddRange(options.variables);
        _server = backend::LocalServer::Install(server);
    } else {
        Assets::Settings<game::CoreServerSettings>()->UseServer(options.serverUrl);
    }
}

GameRun::~GameRun() = default;

void GameRun::Start() {
    Scenes::Load(Scenes::NameAt(BootSceneIndex));
}

/// The save's copy is on its way to the server: give it the frames that it needs, but do not keep the player waiting.
void GameRun::FinishCalls() {
    const Ref<game::IWebCallEngine> calls = Container::App().TryResolve<game::IWebCallEngine>();
    for (int frame = 0; frame < MostFramesAfterQuit && calls && !calls->IsLazy(); ++frame) {
        if (!_server) {
            std::this_thread::sleep_for(PauseForRemoteServer);
        }
        _engine.Step();
    }
}

void GameRun::Quit() {
    Scenes::NotifyPause(true);
    FinishCalls();
    Scenes::NotifyQuit();
    platform::Preferences::Save();
}

} // namespace app
