#pragma once

#include "game/park/visitors/walking/UnitWalkSegment.h"

namespace game {

/// Knows the ways of all cars that are under way, and has the next one wait until its own is clear of theirs. Whatever
/// has set off never stops, so no two cars can wait for each other.
class CarTraffic : public virtual Object {
public:
    /// How a car stands before it sets off, and after it has arrived.
    struct Manner {
        bool waitsInTheWay = false;
        bool staysInTheWay = false;
        float halfToMiddle = 0.6f; ///< From the middle of either half to that of the whole. A bus is longer.
    };

    /// Answers for how many seconds the car must wait. Its way then counts for the others, in place of its earlier one.
    float Enter(int carId, const List<UnitWalkSegment>& way, Manner manner);
    void Leave(int carId);

private:
    /// A car as its two halves, seen from above.
    struct Place {
        Vec2 front;
        Vec2 back;
    };

    /// Time is counted in steps of the walk clock.
    struct Trip {
        /// Empty while the car is out of the way.
        const Place* At(int step) const;

        int carId = 0;
        int firstStep = 0;
        Manner manner;
        List<Place> places;
    };

    static List<Place> PlacesAlong(const List<UnitWalkSegment>& way, int firstStep, float halfToMiddle);
    bool IsClear(const Trip& trip) const;

    List<Trip> _trips;
};

} // namespace game
