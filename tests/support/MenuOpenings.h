#pragma once

#include "drive/library/ParkProbe.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

#include <chrono>

namespace support {

/// One way to get a menu on the screen in a new player's park.
struct MenuOpening {
    std::string name; ///< Also names its picture.
    void (*open)(game::GalvoraUISystem& ui);

    static engine::List<MenuOpening>& All() {
        static engine::List<MenuOpening> all;
        return all;
    }

    /// How long all openings so far have spent in `Stage`.
    static double& StagedSeconds() {
        static double seconds = 0;
        return seconds;
    }
};

/// Prepares what a menu shows, or lets the game run until it does. A benchmark of the opening leaves this time out.
template <class Work>
void Stage(Work work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    MenuOpening::StagedSeconds() += std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
}

/// A service of the running park, for an opening that must first prepare something.
template <class T>
T& ParkService() {
    return *drive::ParkProbe::ParkContainer().Resolve<T>();
}

} // namespace support

/// Adds an opening to `EveryMenuTest`: `MENU_OPENING(KartMenu, [](GalvoraUISystem& ui) { KartMenu::Open(ui); });`.
#define MENU_OPENING(name, ...)                                                                                        \
    [[maybe_unused]] static const bool isOpened##name = (::support::MenuOpening::All().Add({#name, __VA_ARGS__}), true)
