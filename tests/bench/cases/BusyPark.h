#pragma once

#include "drive/library/ParkProbe.h"
#include "engine/core/calendar/DateTime.h"
#include "support/TemporaryFolder.h"

namespace bench {

template <class T>
T& Service() {
    return *drive::ParkProbe::ParkContainer().Resolve<T>();
}

/// The first island at its last evolution, with everything built and a full car park. It is a Saturday on which an
/// event, the pass, sales and all three minigames run, so the HUD is full.
class BusyPark {
public:
    static const engine::DateTime Saturday;

    BusyPark();

    drive::Driver* operator->() const { return _driver.get(); }
    drive::Driver& operator*() const { return *_driver; }

    void Start(double now);

    /// Answers the time on the game's clock.
    double Quit();

    void WaitOutTransition();
    void CloseMenus();

    /// Waits until the control shows, taps it, and lets its menu settle.
    void Press(const std::string& control);

    void OpenGlobe();
    void OpenMinigame(const std::string& game);

    /// To the event's island and home again.
    void VisitEvent();

private:
    support::TemporaryFolder _folder;
    std::unique_ptr<drive::Driver> _driver;
};

} // namespace bench
