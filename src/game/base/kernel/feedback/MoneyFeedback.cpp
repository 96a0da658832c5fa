/*
 * Builds tween sequences that raise and fade a money text. `Show`, `Stay` and `Hide` are steps
 * that fit together in this order, while `ShowAndHide` does it all in one. What `Prepare` does
 * happens at the call itself, but what `Appear` does waits until the sequence runs.
 */
#include "game/base/kernel/feedback/MoneyFeedback.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/feedback/Feedback.h"
#include "game/base/kernel/format/ExtensionsUtil.h"

namespace game {

namespace {

constexpr float RestingHeight = 3;

// Parts of the whole duration.
constexpr float FadeInPart = 0.5f;
constexpr float FadeOutPart = 0.2f;

} // namespace

DESCRIBE(MoneyFeedback) {
    FIELDS(_canvasGroup, _offset);
    OPTIONAL_FIELDS(_label, _background, _audioSource);
}

Sequence MoneyFeedback::Show(double amount, Vec3 point, float duration, bool showBackground, bool playSound) {
    // Without a label there is no amount to write, so the caller gets an empty sequence.
    if (!_label) {
        return NewSequence();
    }
    Prepare(point, showBackground, playSound);
    return NewGameplaySequence()
        .AppendCallback({this, [this, amount, point] { Appear(amount, point); }})
        .Append(Tweens::MoveY(_canvasGroup->GetNode(), RestingHeight, duration).SetEase(Ease::OutBack))
        .Insert(0, Tweens::Fade(*_canvasGroup, 1, duration));
}

// `Show` already ends at this height, so the move just holds the text there for `duration`.
Sequence MoneyFeedback::Stay(float duration) {
    return NewGameplaySequence().Append(
        Tweens::MoveY(_canvasGroup->GetNode(), RestingHeight, duration).SetEase(Ease::Linear));
}

Sequence MoneyFeedback::Hide(float duration) {
    return NewGameplaySequence()
        .Append(Tweens::MoveY(_canvasGroup->GetNode(), RestingHeight, duration))
        .Insert(0, Tweens::Fade(*_canvasGroup, 0, duration));
}

Sequence MoneyFeedback::ShowAndHide(double amount, Vec3 point, Color color, float duration, float upValue,
                                    bool showBackground, bool playSound) {
    Prepare(point, showBackground, playSound);
    const auto appear = [this, amount, point, color] {
        Appear(amount, point);
        _label->SetColor(color);
    };
    // With a duration of 2 the rise takes 2, the fade in runs from 0 to 1 and the fade out from 1
    // to 1.4.
    return NewGameplaySequence()
        .AppendCallback({this, appear})
        .Append(Tweens::MoveY(_canvasGroup->GetNode(), upValue, duration))
        .Insert(0, Tweens::Fade(*_canvasGroup, 1, duration * FadeInPart))
        .Insert(duration * FadeInPart, Tweens::Fade(*_canvasGroup, 0, duration * FadeOutPart));
}

void MoneyFeedback::Prepare(Vec3 point, bool showBackground, bool playSound) {
    _canvasGroup->GetNode().Parent()->SetPosition(point + _offset);
    if (_background) {
        _background->GetNode().SetActive(showBackground);
    }
    if (playSound && _audioSource) {
        _audioSource->Play();
    }
}

void MoneyFeedback::Appear(double amount, Vec3 point) {
    _label->SetText(ToShortUnitWithUnits(amount));
    // The parent already stands here, but an earlier rise may have left this node higher. Setting
    // its own position starts it at the bottom again.
    _canvasGroup->GetNode().SetPosition(point + _offset);
    FaceAwayFromCamera(_canvasGroup->GetNode());
}

} // namespace game
