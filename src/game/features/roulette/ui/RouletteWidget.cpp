/*
 * Turns the wheel until a chosen slice is at the arrow, then celebrates it. The prize is known
 * before the turn, so Spin works out the angle from the slice's place and draws no result itself.
 * The flag _isSpinning is up from the call of Spin until EndSpin; meanwhile RefreshInternal leaves
 * the slices alone and the menu refuses to close.
 */
#include "game/features/roulette/ui/RouletteWidget.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/UIParticles.h"
#include "game/ui/widgets/decorations/CircularLayout.h"

namespace game {

namespace {

constexpr float FullTurn = 360;

// Brings the angle into a single turn, so that -30 becomes 330.
float LocalAngleOf(const Node& node) {
    return Repeat(node.LocalEulerAngles().z, FullTurn);
}

} // namespace

DESCRIBE(RoulettePrizeWidget) {
    FIELDS(_amountLabel, _icon, _background, _gradient, _frame);
}

void RoulettePrizeWidget::RefreshInternal() {
    _amountLabel->SetText(_model->AmountText());
    _amountLabel->SetOutlineColor(_model->FrameColor());
    _icon->SetSprite(_model->Icon());
    _background->SetColor(_model->BaseColor());
    _gradient->SetColor(_model->GradientColor());
    _frame->SetColor(_model->FrameColor());
}

REGISTER(RoulettePrizeWidgetPool);

DESCRIBE(RouletteWidget) {
    PARTS(_prizes);
    FIELDS(_circle, _wheel, _arrowHolder, _prizeParticleHolder, _starParticles, _prizeParticles, _stopAudio,
           rotateClockwise, numLoops, secondsPerLoop, degreesOffsets, wheelAnimationCurve, endRotationDelay);
}

Sequence RouletteWidget::Spin(const std::string& prizeId) {
    const Ref<RoulettePrizeWidget> target =
        _prizes->Widgets().FindOrDefault([&](const auto& slice) { return slice->Model()->ID() == prizeId; });
    // Returns before _isSpinning goes up, because no EndSpin would follow to lower it.
    if (!target) {
        return NewSequence();
    }
    const float direction = rotateClockwise ? -1 : 1;
    const auto loops = static_cast<float>(numLoops);
    // With the arrow at 90 and the slice at 30, counterclockwise gives 60, and 3 loops with an
    // offset of 0 make 1140 degrees. Clockwise gives -60 and so 1020, and turning by -1020 also
    // brings the slice to 90.
    const float toArrow = (LocalAngleOf(*_arrowHolder) - LocalAngleOf(target->GetNode())) * direction;
    const float degrees = Random::Range(degreesOffsets.x, degreesOffsets.y) + toArrow + loops * FullTurn;
    const float seconds = secondsPerLoop * (loops + degrees / FullTurn);
    // Sets an absolute angle, so a turn starts from 0 and not from where the last spin ended.
    const auto turn = [this, direction](float turned) { _wheel->SetLocalEulerAngles({0, 0, direction * turned}); };

    _isSpinning = true;
    return NewSequence()
        .Append(Tweens::Between(*this, 0.0f, degrees, seconds, turn).SetEase(wheelAnimationCurve))
        .AppendCallback({this, [this, target] { Celebrate(target->GetNode()); }})
        .AppendInterval(endRotationDelay)
        .AppendCallback({this, &RouletteWidget::EndSpin});
}

void RouletteWidget::SetActiveStartParticle(bool isActive) {
    isActive ? _starParticles->Play() : _starParticles->Stop();
}

void RouletteWidget::SetActivePrizeParticle(bool isActive) {
    isActive ? _prizeParticles->Play() : _prizeParticles->Stop();
}

void RouletteWidget::InitializeInternal() {
    _isSpinning = false;
    ResetRotation();
}

void RouletteWidget::RefreshInternal() {
    // The tier has moved on already, but the wheel must stop on what it showed.
    if (!_isSpinning) {
        _prizes->ShowWidgets(_model->Rewards());
        _circle->Refresh();
    }
}

// Has to run once the wheel has stopped, because it reads the slice's angle at that moment to
// place the particles.
void RouletteWidget::Celebrate(const Node& slice) {
    _prizeParticleHolder->SetLocalEulerAngles({0, 0, slice.EulerAngles().z + LocalAngleOf(*_arrowHolder)});
    SetActiveStartParticle(true);
    SetActivePrizeParticle(true);
    _stopAudio->Play();
}

void RouletteWidget::EndSpin() {
    SetActiveStartParticle(false);
    SetActivePrizeParticle(false);
    // From here on a refresh may replace the slices; none is asked for here.
    _isSpinning = false;
}

} // namespace game
