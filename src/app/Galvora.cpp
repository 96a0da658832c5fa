// galvora: the game, in a window.

#include "app/shared/CommandLine.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/core/Output.h"
#include "engine/render/sprites/Sprite.h"
#include "platform/kits/NotificationCenter.h"
#include "platform/window/Window.h"

#include <fmt/core.h>
#include <unistd.h>

int main(int argc, char** argv) {
    try {
        const app::RunOptions options = app::ParseCommandLine(app::Program::Game, argc, argv);
        // Made before the window and so destroyed after it, since the window's callbacks refer to
        // the run.
        app::GameRun run(options);
        // A size that the player has chosen is kept exactly, so the window may not grow then.
        platform::Window window("Galvora Park", options.hasChosenSize ? platform::Window::Growth::Never
                                                                      : platform::Window::Growth::UpToTwice);
        window.SetIcon(*engine::Sprite::Load("icon_ferris_wheel"));
        engine::Audio::OpenDevice();
        window.OnDisplayLost([&] { run.Quit(); });
        window.WhileInBackground([&] {
            if (platform::NotificationCenter::Default().ShowDue()) {
                window.ComeBack();
            }
        });
        run.Start();
        window.Run();
        // The run's destructor does not do this, and without it the preferences would not be saved
        // at the end.
        run.Quit();
        return 0;
    } catch (const std::exception& error) {
        engine::PrintLine(stderr, fmt::format("Galvora Park cannot run: {}", error.what()));
        // Where stderr is no terminal, the line above may be seen by nobody, so the message is
        // left on the desktop too.
        if (!isatty(STDERR_FILENO)) { // As when the desktop's menu has started it.
            platform::DesktopNotice::Leave("Galvora Park cannot run", error.what());
        }
        return 1;
    }
}
