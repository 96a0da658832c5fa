#include "drive/library/FollowTheHand.h"

#include "drive/library/ParkProbe.h"

namespace drive {

namespace {

constexpr double PauseSeconds = 0.25;

/// What leads on through the rewards, where no hand is needed.
const engine::List<std::string> WaysOn{"ContinueButton", "TapArea"};

} // namespace

bool FollowTheHand(Driver& driver) {
    if (ParkProbe::Tutorial().empty()) {
        return false;
    }
    if (const std::optional<engine::Vec2> hand = driver.Hand()) {
        driver.Tap(*hand);
    } else if (const std::string wayOn = WaysOn.FindOrDefault([&](const auto& name) { return driver.CanTap(name); });
               !wayOn.empty()) {
        driver.Tap(wayOn);
    }
    driver.Wait(PauseSeconds);
    return true;
}

} // namespace drive
