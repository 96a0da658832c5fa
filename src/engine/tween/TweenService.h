#pragma once

#include "engine/core/Engine.h"
#include "engine/tween/Timeline.h"

namespace engine {

/// Holds the tweens of the run that are not part of a sequence, and moves them once a frame, oldest first.
class TweenService final : public EngineService {
public:
    /// Tweens are also started while the scenes are taken down, after the shutdown.
    ~TweenService() override { OnShutdown(); }

    Tween Add(std::shared_ptr<Timeline> timeline);
    Tween AddValue(const Object& target, ValueTimeline::Getter get, ValueTimeline::Setter set, const TweenValue& end,
                   float seconds, ValueTimeline::Course course = nullptr);

    List<Tween> Where(const std::function<bool(const Timeline&)>& matches) const;

    void OnPhase(FramePhase phase) override;
    void OnShutdown() override;

private:
    void Sweep();

    std::vector<std::shared_ptr<Timeline>> _timelines;
};

} // namespace engine
