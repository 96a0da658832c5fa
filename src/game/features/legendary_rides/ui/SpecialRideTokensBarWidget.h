#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Slider;
class Sprite;
} // namespace engine

namespace game {

class ISpecialRideUIModel;

/// The tokens that a legendary ride has towards its next level, beside their icon.
class SpecialRideTokensBarWidget : public BaseWidget {
public:
    static void Describe(Type<SpecialRideTokensBarWidget>& type);

    /// Its icon, and its progress or the maxed look.
    void Show(const ISpecialRideUIModel& ride);

    void SetIcon(const Ref<Sprite>& icon);
    void SetAsMaxed();
    void SetProgress(int currentAmount, int maxAmount);
    Sequence SetProgressAnimated(int initialAmount, int targetAmount, int maxAmount, float duration);

private:
    Ref<Image> _tokenIcon;
    Ref<Label> _progressLabel;
    Ref<Slider> _slider;
};

} // namespace game
