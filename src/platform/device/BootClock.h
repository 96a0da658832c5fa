#pragma once

#include <string>

namespace platform {

/// When the device was switched on, by its own clock. Who sets the clock moves that moment too, which tells it from
/// time that has passed.
struct BootClock {
    /// Of the current run. Its id is empty where the system does not tell, and on a stepped clock.
    static BootClock& Current();

    std::string bootId; ///< Another one each time that the device is switched on.
    double bootTime = 0;
};

} // namespace platform
