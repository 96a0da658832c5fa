/*
 * Works out once per run when the device was switched on and under which boot id; on a stepped
 * clock both fields keep their defaults.
 */
#include "platform/device/BootClock.h"

#include "engine/core/Clock.h"
#include "engine/core/Engine.h"

#include <fstream>

namespace platform {
namespace {

constexpr const char* BootIdFile = "/proc/sys/kernel/random/boot_id";

struct SystemBootClock : BootClock {
    SystemBootClock() {
        if (!engine::Engine::Current().HasSteppedClock()) {
            std::ifstream file(BootIdFile);
            std::getline(file, bootId);
            const engine::Clock& clock = engine::PerRun<engine::Clock>();
            // A device time of 1000 with a start of 400 gives a boot time of 600.
            bootTime = clock.deviceTimeAtStart - clock.start;
        }
    }
};

} // namespace

BootClock& BootClock::Current() {
    return engine::PerRun<SystemBootClock>();
}

} // namespace platform
