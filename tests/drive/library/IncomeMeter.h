#pragma once

#include "engine/core/Map.h"
#include "engine/core/Object.h"

#include <string>

namespace drive {

/// Money over some stretch of play. Quests, vans, investors and time away count on neither side.
struct Income {
    void operator+=(const Income& other);

    /// How much of the header's promise the visitors have paid.
    double Honesty() const { return fares / promised; }
    double HonestyWithVaults() const { return (fares + vaults) / promised; }

    double promised = 0; ///< By the header.
    double fares = 0;    ///< At the car park, the entrance and the rides.
    double vaults = 0;
};

/// Holds what the current island earns against what its header says. Read it every second or so.
class IncomeMeter {
public:
    /// Since the last reading; nothing when the park has been loaded anew in between.
    Income Read();

private:
    struct Reading {
        engine::Ref<engine::Object> park;
        double seconds = 0; ///< They stand still while the park is paused.
        engine::Map<std::string, double> earnedByZone;
        engine::Map<std::string, double> ridersByRide;
    };

    static Reading TakeReading();

    Reading _last;
};

} // namespace drive
