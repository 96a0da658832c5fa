/*
 * Turns each way into a row of places, one per 0.1 seconds, and delays it step by step until it
 * touches no trip entered earlier. The places stay fixed while firstStep moves, so a delay merely
 * shifts the row in time.
 */
#include "game/park/visitors/cars/CarTraffic.h"

namespace game {
namespace {

constexpr double StepSeconds = 0.1;

/// After this long a car sets off even so, lest the park lose its visitors.
constexpr int MostSteps = 150;

// A car is 2.6 long and 1.4 wide. Bays lie 2 apart, and places in the queue 3.2.
constexpr float Clearance = 1.98f;

Vec2 FromAbove(Vec3 point) {
    return {point.x, point.z};
}

} // namespace

// With firstStep 100 and 30 places, steps 100 to 129 read the row. Step 99 gives the first place
// if the car waits in the way, and step 130 the last if it stays there.
const CarTraffic::Place* CarTraffic::Trip::At(int step) const {
    if (step < firstStep) {
        return manner.waitsInTheWay ? &places.First() : nullptr;
    }
    if (places.HasIndex(step - firstStep)) {
        return &places[step - firstStep];
    }
    return manner.staysInTheWay ? &places.Last() : nullptr;
}

float CarTraffic::Enter(int carId, const List<UnitWalkSegment>& way, Manner manner) {
    Leave(carId);
    const int now = ToInt(std::floor(way.First().StartTime / StepSeconds));
    // Drops trips that are over. One that has yet to start out of the way also has no place now,
    // but its firstStep is not before now, so it is kept.
    _trips.RemoveAll([now](const Trip& trip) { return !trip.At(now) && trip.firstStep < now; });

    Trip trip{carId, now, manner, PlacesAlong(way, now, manner.halfToMiddle)};
    // A trip clear after 23 delays waits 2.3 seconds; at 150, or 15 seconds, it goes regardless.
    while (!IsClear(trip) && trip.firstStep < now + MostSteps) {
        ++trip.firstStep;
    }
    _trips.Add(trip);
    return static_cast<float>((trip.firstStep - now) * StepSeconds);
}

void CarTraffic::Leave(int carId) {
    _trips.RemoveAll([carId](const Trip& trip) { return trip.carId == carId; });
}

List<CarTraffic::Place> CarTraffic::PlacesAlong(const List<UnitWalkSegment>& way, int firstStep, float halfToMiddle) {
    // Remembers its segment between calls, so times must not go backwards.
    auto positionAt = [&, segment = 0](double time) mutable {
        while (time > way[segment].EndTime && way.HasIndex(segment + 1)) {
            ++segment;
        }
        return FromAbove(way[segment].PositionAt(time));
    };

    List<Place> places;
    Vec2 ahead = FromAbove(way.First().Direction);
    Vec2 here = positionAt(firstStep * StepSeconds);
    // Runs past the end time, so the row does not stop short of the arrival.
    for (int step = firstStep; (step - 1) * StepSeconds < way.Last().EndTime; ++step) {
        const Vec2 next = positionAt((step + 1) * StepSeconds);
        // A standing car keeps its last heading, as a zero vector cannot be normalized.
        if (next != here) {
            ahead = glm::normalize(next - here);
        }
        places.Add({here + ahead * halfToMiddle, here - ahead * halfToMiddle});
        here = next;
    }
    return places;
}

bool CarTraffic::IsClear(const Trip& trip) const {
    const auto touch = [](Vec2 one, Vec2 other) {
        const Vec2 between = one - other;
        // Squares are compared: halves 2 apart give 4 against 3.9204 and do not touch.
        return glm::dot(between, between) < Clearance * Clearance;
    };
    return !_trips.Any([&](const Trip& other) {
        const int itsEnd = trip.firstStep + trip.places.Count();
        // A car that stays after arrival must also be clear of those still passing, so the check
        // runs to the end of the longer trip.
        const int end = std::max(itsEnd, trip.manner.staysInTheWay ? other.firstStep + other.places.Count() : 0);
        for (int step = trip.firstStep; step < end; ++step) {
            const Place* one = trip.At(step);
            const Place* two = other.At(step);
            if (one && two &&
                (touch(one->front, two->front) || touch(one->front, two->back) || touch(one->back, two->front) ||
                 touch(one->back, two->back))) {
                return true;
            }
        }
        return false;
    });
}

} // namespace game
