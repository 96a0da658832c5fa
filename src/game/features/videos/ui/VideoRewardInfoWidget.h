#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Animator;
class CanvasGroup;
class Label;
}

namespace game {

/// Announces the gems that an advertisement has brought.
class VideoRewardInfoWidget : public BaseWidget {
public:
    static void Describe(Type<VideoRewardInfoWidget>& type);

    static constexpr float SHOW_DELAY = 1; ///< Seconds.
    static constexpr float HIDE_DELAY = 1; ///< Seconds.

    Sequence Show(int gemsAmount);
    Sequence Hide();
    /// Where the gem takes off.
    Node& GemIcon() const;

protected:
    void InitializeInternal() override;

private:
    Ref<Label> _gemsAmount;
    Ref<CanvasGroup> _gemIcon;
    Ref<Animator> _animator;
    Sequence _sequence;
};

} // namespace game
