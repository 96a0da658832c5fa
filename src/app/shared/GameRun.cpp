/*
 * Puts one run of the game together and brings it to its end. The constructor locks the data
 * folder, starts the engine, loads the preferences and then either installs the built-in server or
 * points the game's settings at another one. Start only loads the first scene, and the frames are
 * run by the owner. Quit is the exception: it steps frames itself, before and after telling the
 * scenes of the pause, so that calls under way can still be answered.
 */
#include "app/shared/GameRun.h"

#include "backend/LocalServer.h"
#include "backend/TableCheck.h"
#include "engine/core/locale/Culture.h"
#include "engine/render/text/FontFiles.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/features/tutorials/ETutorial.h"
#include "game/ui/popups/QuantitiesPopup.h"
#include "game/ui/waiting/WaitingService.h"
#include "platform/device/Device.h"
#include "platform/device/Http.h"
#include "platform/device/LogFile.h"
#include "platform/device/Preferences.h"

#include <thread>

namespace app {

using namespace engine;

namespace {

constexpr int BootSceneIndex = 0;
// For each of the two waits in Quit. With a pause of 10 ms in every frame, 300 frames take at
// least 3 seconds.
constexpr int MostFramesAfterQuit = 300;
constexpr std::chrono::milliseconds PauseForServer(10);

void StoreEveryTutorialAsDone() {
    constexpr int BeyondTheLastStep = 1000;
    for (const game::ETutorial tutorial : EnumValues<game::ETutorial>()) {
        // A tutorial's progress is a preference under the name of its enum value. This must run
        // after Preferences::Load, which could otherwise replace what is written here.
        platform::Preferences::SetInt(EnumName(tutorial), BeyondTheLastStep);
    }
    game::QuantitiesPopup::MarkAsShown();
}

/// Comes before the options' own variables, which can thus overrule these.
void AllowCheats(backend::ServerSettings& settings) {
    settings.allowsCheats = true;
    settings.playerVariables.Set("enable_hacks", true);
    settings.playerVariables.Set("hacks_android_version", Assets::Settings<game::GameSettings>()->APP_VERSION);
}

std::shared_ptr<backend::LocalServer> InstallBuiltInServer(const RunOptions& options) {
    // The variables are left out at the installation already, so --no-vars does not remove the two
    // that AllowCheats adds afterwards.
    auto server = backend::LocalServer::Install({.startsWithoutVariables = options.startsWithoutVariables});
    backend::ServerSettings& settings = server->Server().Settings();
    if (options.isDevelopment) {
        backend::TableCheck().FollowIds();
        AllowCheats(settings);
    }
    for (const std::string& assignment : options.variables) {
        settings.SetVariable(assignment);
    }
    return server;
}

} // namespace

// The members are made in the order of their declaration: the lock comes first, so a folder that
// cannot be used stops the run before the engine starts in it. They go in reverse, the server
// before the engine and the lock last.
GameRun::GameRun(const RunOptions& options)
    : _lock(options.dataFolder),
      _engine({.dataFolder = options.dataFolder, .seed = options.seed, .steppedClockStart = options.steppedClockStart}),
      _logFile(New<platform::LogFile>(options.dataFolder)) {
    platform::Preferences::Load();
    FontFiles::RequireAll();
    game::Debug::SetIsDebugBuild(options.isDevelopment);
    Screen::SetSize(options.width, options.height);
    Culture::SetCurrent(platform::Device::SystemCulture());
    if (options.skipsTutorials) {
        StoreEveryTutorialAsDone();
    }
    if (options.serverUrl.empty()) {
        // Stays null with another server, by which FinishCalls knows that it has to wait for the
        // network.
        _server = InstallBuiltInServer(options);
    } else {
        Assets::Settings<game::CoreServerSettings>()->UseServer(options.serverUrl);
    }
}

GameRun::~GameRun() = default;

void GameRun::Start() {
    Scenes::Load(Scenes::NameAt(BootSceneIndex));
}

/// Gives what is under way the frames that it needs, but does not keep the player waiting.
void GameRun::FinishCalls() {
    // May be null, as when the run ends before the game has set up its calls. Then only the
    // waiting service counts.
    const Ref<game::IWebCallEngine> calls = Container::App().TryResolve<game::IWebCallEngine>();
    const auto isBusy = [&] { return (calls && !calls->IsLazy()) || game::WaitingService::IsWaiting(); };
    for (int frame = 0; frame < MostFramesAfterQuit && isBusy(); ++frame) {
        if (!_server || platform::Http::IsBusy()) { // The built-in one waits for the disk.
            std::this_thread::sleep_for(PauseForServer);
        }
        // Answers are taken in by frames, so without this step the loop would wait in vain for its
        // whole length.
        _engine.Step();
    }
}

/// First a purchase is granted, then the park is saved and its copy sent, and last the events that are left are stored.
void GameRun::Quit() {
    FinishCalls();
    Scenes::NotifyPause(true);
    // The pause makes the game save, which can start new calls, so the first wait does not cover
    // them.
    FinishCalls();
    Scenes::NotifyFocus(false);
    Scenes::NotifyQuit();
    // Comes last, so that what the scenes change in the preferences during the notices above is
    // kept.
    platform::Preferences::Save();
}

} // namespace app
