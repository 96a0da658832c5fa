#include "app/shared/GameRun.h"

#include "backend/LocalServer.h"
#include "engine/core/locale/Culture.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "game/server/CoreServerSettings.h"
#include "platform/device/Device.h"
#include "platform/device/LogFile.h"
#include "platform/device/Preferences.h"

namespace app {

using namespace engine;

namespace {

constexpr int BootSceneIndex = 0;

} // namespace

GameRun::GameRun(const RunOptions& options)
    : _lock(options.dataFolder),
      _engine({.dataFolder = options.dataFolder, .seed = options.seed, .steppedClockStart = options.steppedClockStart}),
      _logFile(New<platform::LogFile>(options.dataFolder)) {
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

void GameRun::Quit() {
    Scenes::NotifyPause(true);
    Scenes::NotifyQuit();
    platform::Preferences::Save();
}

} // namespace app
