/*
 * Shows and hides a boot window in two steps that run one after the other. The background fades in
 * before the content drops into place, and hiding plays the same steps backwards. The button leads
 * to a restart of the game.
 */
#include "game/boot/splash/BootScreen.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/ui/animations/UIAnimations.h"

namespace game {
namespace {

constexpr float StepSeconds = 0.2f;
constexpr float DropOffset = -100;

} // namespace

DESCRIBE(BootScreen) {
    INJECT(_restartManager);
    FIELDS(_background, _content);
    METHODS(OnTryAgainClicked);
}

Sequence BootScreen::ShowInternal() {
    return NewSequence()
        .AppendCallback({this, [this] { GetNode().SetActive(true); }})
        .Append(Tweens::Fade(*_background, 1, StepSeconds))
        .Append(UIAnimations::ShowVerticalIn(*_content, StepSeconds, DropOffset));
}

Sequence BootScreen::HideInternal() {
    // The node is switched off last: done earlier, the window would vanish before either step
    // could be seen.
    return NewSequence()
        .Append(UIAnimations::HideVerticalOut(*_content, StepSeconds, DropOffset))
        .Append(Tweens::Fade(*_background, 0, StepSeconds))
        .AppendCallback({this, [this] { GetNode().SetActive(false); }});
}

void BootScreen::OnTryAgainClicked() {
    Hide();
    _restartManager->Restart();
}

} // namespace game
