#include "game/base/services/OutsideAnswer.h"

#include "engine/core/Time.h"
#include "platform/kits/KitScreens.h"

namespace game {
namespace {

/// A slow phone on a slow line takes some seconds to bring up the store.
constexpr float LongestSilenceSeconds = 10;

} // namespace

RoutineOf<bool> AwaitOutsideAnswer(std::function<bool()> hasAnswered) {
    for (float silentSeconds = 0; !hasAnswered() && silentSeconds < LongestSilenceSeconds;) {
        co_await NextFrame();
        silentSeconds = platform::IsGameCoveredByKit() ? 0 : silentSeconds + Time::DeltaTime();
    }
    co_return hasAnswered();
}

} // namespace game
