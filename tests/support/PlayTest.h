#pragma once

#include "drive/library/ParkProbe.h"
#include "engine/core/Time.h"
#include "support/TemporaryFolder.h"

#include <gmock/gmock.h>

namespace support {

/// The fixture of whole-game tests: `Launch()`, then play through `player` and look through `Service<T>()`.
class PlayTest : public testing::Test {
protected:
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
