/*
 * Holds the running tweens, moves them once in the frame's tween phase, and then drops those that
 * are over or became parts of a sequence. Scaled and unscaled time are each read once for the
 * whole frame.
 */
#include "engine/tween/TweenService.h"

#include "engine/core/Time.h"

namespace engine {

Tween TweenService::Add(std::shared_ptr<Timeline> timeline) {
    _timelines.push_back(timeline);
    return Tween(std::move(timeline));
}

Tween TweenService::AddValue(const Object& target, ValueTimeline::Getter get, ValueTimeline::Setter set,
                             const TweenValue& end, float seconds, ValueTimeline::Course course) {
    return Add(std::make_shared<ValueTimeline>(std::move(get), std::move(set), end, ToTicks(seconds),
                                               std::move(course)))
        .SetTarget(target);
}

List<Tween> TweenService::Where(const std::function<bool(const Timeline&)>& matches) const {
    List<Tween> found;
    for (const auto& timeline : _timelines) {
        if (!timeline->isNested && !timeline->IsOver() && matches(*timeline)) {
            found.Add(Tween(timeline));
        }
    }
    return found;
}

void TweenService::OnPhase(FramePhase phase) {
    if (phase != FramePhase::Tweens) {
        return;
    }
    const Ticks scaled = ToTicks(Time::DeltaTime());
    const Ticks unscaled = ToTicks(Time::UnscaledDeltaTime());

    // A tween that a callback makes waits for the next frame.
    for (size_t index = 0, count = _timelines.size(); index < count; ++index) {
        // A callback may add a tween and make the list reallocate, so this holds on to the
        // timeline itself and not to its slot.
        Timeline& timeline = *_timelines[index];
        if (timeline.isPlaying && !timeline.isNested && !timeline.isManual) {
            timeline.Advance(timeline.isUnscaled ? unscaled : scaled);
        }
    }
    // Erasing waits until the loop is done, as it would shift the indices.
    Sweep();
}

void TweenService::OnShutdown() {
    // The list is emptied first, so a tween added during a release does not disturb the loop.
    for (const auto& timeline : std::exchange(_timelines, {})) {
        timeline->Release();
    }
}

void TweenService::Sweep() {
    std::erase_if(_timelines, [](const std::shared_ptr<Timeline>& timeline) {
        if (timeline->isNested) {
            return true;
        }
        if (timeline->IsOver()) {
            timeline->Release();
        }
        return timeline->IsOver();
    });
}

} // namespace engine
