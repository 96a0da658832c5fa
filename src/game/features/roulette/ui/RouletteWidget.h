/*
 * Declares the view of a roulette wheel and of the slices drawn on it. Both are bound to models:
 * the wheel shows an IUIRouletteModel, and its pool pairs slice widgets with the reward models. A
 * spin is handed back to the caller as a Sequence, and the wheel's state can be read through
 * IsSpinning meanwhile.
 */
#pragma once

#include "engine/tween/Curve.h"
#include "engine/tween/Tween.h"
#include "game/features/roulette/ui/UIRouletteModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class AudioPlayer;
class Image;
class Label;
class UIParticles;
} // namespace engine

namespace game {

class CircularLayout;

/// One slice of the wheel.
class RoulettePrizeWidget : public BaseWidgetOf<IUIRouletteRewardModel> {
public:
    static void Describe(Type<RoulettePrizeWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _amountLabel;
    Ref<Image> _icon;
    Ref<Image> _background;
    Ref<Image> _gradient;
    Ref<Image> _frame;
};

// Fixes the widget and model types of the pool, so that the wheel can hold it as one plain type.
class RoulettePrizeWidgetPool : public WidgetPool<RoulettePrizeWidget, IUIRouletteRewardModel> {};

/// The wheel, with its arrow and its sparks.
class RouletteWidget : public BaseWidgetOf<IUIRouletteModel> {
public:
    static void Describe(Type<RouletteWidget>& type);

    /// Stops with that prize under the arrow.
    Sequence Spin(const std::string& prizeId);
    bool IsSpinning() const { return _isSpinning; }
    // Sets the angle at once, without a tween, and leaves _isSpinning as it is. _wheel must be
    // bound by then.
    void ResetRotation() { _wheel->SetLocalRotation(NoRotation); }
    void SetActiveStartParticle(bool isActive);
    void SetActivePrizeParticle(bool isActive);

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    void Celebrate(const Node& slice);
    void EndSpin();

    Ref<RoulettePrizeWidgetPool> _prizes;
    Ref<CircularLayout> _circle;
    Ref<Node> _wheel;
    Ref<Node> _arrowHolder;
    Ref<Node> _prizeParticleHolder;
    Ref<UIParticles> _starParticles;
    Ref<UIParticles> _prizeParticles;
    Ref<AudioPlayer> _stopAudio;
    bool rotateClockwise = false;
    int numLoops = 3;
    float secondsPerLoop = 1;
    // The default of zero allows no deviation from the middle.
    Vec2 degreesOffsets{0}; ///< How far off a slice's middle it may stop.
    Curve wheelAnimationCurve;
    float endRotationDelay = 0;

    // Starts false, so a new wheel reports that it is at rest.
    bool _isSpinning = false;
};

} // namespace game
