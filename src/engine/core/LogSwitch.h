#pragma once

namespace engine {

/// While `PerRun<LogSwitch>()` is off, the log's listeners hear nothing. Faults are still kept.
struct LogSwitch {
    bool isOn = true;
};

} // namespace engine
