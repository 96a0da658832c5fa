#include "game/boot/splash/BootScreen.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/ui/animations/UIAnimations.h"

namespace game {
namespace {

constexpr float StepSeconds = 0.2f;
constexpr float DropOffset = -100;

} // namespace

DESCRIBE(BootScreen) {
    FIELDS(_background, _content);
}

Sequence BootScreen::ShowInternal() {
    return NewSequence()
        .AppendCallback({this, [this] { GetNode().SetActive(true); }})
        .Append(Tweens::Fade(*_background, 1, StepSeconds))
        .Append(UIAnimations::ShowVerticalIn(*_content, StepSeconds, DropOffset));
}

Sequence BootScreen::HideInternal() {
    return NewSequence()
        .Append(UIAnimations::HideVerticalOut(*_content, StepSeconds, DropOffset))
        .Append(Tweens::Fade(*_background, 0, StepSeconds))
        .AppendCallback({this, [this] { GetNode().SetActive(false); }});
}

} // namespace game
