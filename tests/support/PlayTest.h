#pragma once

#include "drive/library/ParkProbe.h"
#include "engine/core/Time.h"
#include "support/TemporaryFolder.h"

#include <gmock/gmock.h>

namespace support {

/// The fixture of whole-game tests: `Launch()`, then play through `player` and look through `Service<T>()`.
class PlayTest : public testing::Test {
protected:
    static constexpr double PatienceSeconds = 15;

    PlayTest() {
        options.dataFolder = _folder.Path();
        options.skipsTutorials = true;
        options.seed = 1;
        options.steppedClockStart = engine::Time::UnixNow();
    }

    /// Starts the game without running a frame, so that a test can first tamper with the server.
    void Start() { player = std::make_unique<drive::Driver>(options); }

    void Launch() {
        Start();
        player->Ready();
        if (!showsSales) {
            PassOverSales();
        }
    }

    /// Quits as the player would; the next start is that much later.
    void QuitFor(double seconds) {
        options.steppedClockStart = engine::Time::UnixNow() + seconds;
        player->Quit();
        player.reset();
    }

    void Relaunch(double secondsLater = 5) {
        QuitFor(secondsLater);
        Launch();
    }

    template <class T>
    static engine::Ref<T> Service() {
        return drive::ParkProbe::ParkContainer().Resolve<T>();
    }

    /// Presses a control as soon as it can be reached, and lets the answer show.
    void Press(const std::string& control, double settleSeconds = 1) {
        player->WaitUntil([&] { return player->CanTap(control); }, PatienceSeconds);
        player->Tap(control);
        player->Wait(settleSeconds);
    }

    /// Leaves every menu by the back key.
    void CloseMenus() {
        player->Wait(1);
        for (int tries = 0; tries < 30 && !player->Menus().IsEmpty(); ++tries) {
            player->Back();
            player->Wait(1);
        }
    }

    /// Writes what the player sees to the folder that GALVORA_PICTURES names, if it does.
    void Picture(const std::string& name) const {
        if (const char* folder = std::getenv("GALVORA_PICTURES")) {
            player->Shot(fmt::format("{}/{}.png", folder, name));
        }
    }

    double Money() const { return player->State()["money"].AsDouble(); }
    int Gems() const { return player->State()["gems"].AsInt(); }
    int LevelOf(const std::string& zone) const { return player->State()["levels"][zone].AsInt(); }

private:
    /// Counts the sales that would come up by themselves as bought.
    static void PassOverSales();

    TemporaryFolder _folder;

protected:
    bool showsSales = false;
    app::RunOptions options;
    std::unique_ptr<drive::Driver> player;
};

} // namespace support
