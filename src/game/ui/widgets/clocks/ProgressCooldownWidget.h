#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// A dial that fills as a wait passes, beside the time that is left; at the end it says that the thing is ready.
class ProgressCooldownWidget : public Component {
public:
    static void Describe(Type<ProgressCooldownWidget>& type);

    void SetVisible(bool visible) { GetNode().SetActive(visible); }

    /// Does nothing while it is not on screen.
    void SetRemainingSeconds(int remainingSeconds, int maxTime);

private:
    Ref<Label> _cooldownLabel;
    Ref<Image> _background;
    Ref<Image> _progressIcon;
    Color _readyColor;
    Color _cooldownColor;
};

} // namespace game
