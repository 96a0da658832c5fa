#include "game/base/server/Errand.h"

#include "engine/core/Time.h"

namespace game {
namespace {

/// A routine that awaited the answer goes on in the next frame, and may hand its result to another one.
constexpr int FramesToActIn = 3;

struct Errands {
    int underWay = 0;
    std::optional<int> lastEndedFrame;
};

Errands& Of(eErrand kind) {
    return PerRun<std::array<Errands, 4>>()[static_cast<size_t>(kind)];
}

} // namespace

bool Errand::IsUnderWay(eErrand kind) {
    const Errands& errands = Of(kind);
    return errands.underWay > 0 ||
           (errands.lastEndedFrame && Time::FrameCount() - *errands.lastEndedFrame < FramesToActIn);
}

Errand::Errand(eErrand kind) : _kind(kind) {
    ++Of(kind).underWay;
}

Errand::~Errand() {
    if (_kind) {
        --Of(*_kind).underWay;
        Of(*_kind).lastEndedFrame = Time::FrameCount();
    }
}

} // namespace game
