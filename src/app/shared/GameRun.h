#pragma once

#include "engine/core/Engine.h"
#include "engine/render/Screen.h"
#include "platform/device/Files.h"

#include <memory>

namespace backend {
class LocalServer;
}

namespace app {

/// What the programs' options decide about a run.
struct RunOptions {
    std::string dataFolder;
    std::string serverUrl; ///< Empty for the built-in server.
    std::vector<std::string> variables;
    bool startsWithoutVariables = false;
    bool skipsTutorials = false; ///< Counts every tutorial as done.
    bool isDevelopment = false;
    std::optional<uint64_t> seed;
    std::optional<double> steppedClockStart;
    int width = engine::Screen::DefaultWidth;
    int height = engine::Screen::DefaultHeight;
    bool hasChosenSize = false; ///< The player wants this very size, even if it is the default one.
};

/// The whole game put together for one run: its data folder, engine, log and server. Whoever owns it runs the frames.
class GameRun {
public:
    /// Throws with a message for the player when the data folder cannot be used.
    explicit GameRun(const RunOptions& options);
    ~GameRun();

    /// Loads the boot scene, whose tasks take it from there.
    void Start();

    /// Ends the run as a phone does: the app goes to the background, which saves the park, and is then told to quit.
    void Quit();

    /// Null when playing against another server.
    backend::LocalServer* BuiltInServer() const { return _server.get(); }

private:
    void FinishCalls();

    platform::files::FolderLock _lock;
    engine::Engine _engine;
    engine::Ref<engine::Object> _logFile;
    std::shared_ptr<backend::LocalServer> _server;
};

} // namespace app
