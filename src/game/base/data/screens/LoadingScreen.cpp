/*
 * Gives loading screens their default behaviour: progress starts at zero, the kernel hears when
 * the cover is complete, and showing or hiding just switches the node.
 */
#include "game/base/data/screens/LoadingScreen.h"

#include "engine/tween/Tweens.h"
#include "game/base/kernel/scenes/Kernel.h"

namespace game {

DESCRIBE(LoadingScreen) {
    INJECT(_kernel);
    FIELDS(progress);
    METHODS(OnInAnimationStart, OnInAnimationFinish, OnOutAnimationStart);
}

REGISTER(DefaultLoadingScreen);

void LoadingScreen::OnInAnimationStart() {
    SetProgress(0);
}

void LoadingScreen::OnInAnimationFinish() {
    _kernel->MarksLoadingScreenAsShown();
}

void LoadingScreen::OnOutAnimationStart() {
    loadingMenu = nullptr;
}

Tween LoadingScreen::Show() {
    return SetActiveInSequence(true);
}

Tween LoadingScreen::Hide() {
    return SetActiveInSequence(false);
}

void LoadingScreen::SetProgress(float newProgress) {
    // Stored first, because overrides of RefreshProgressUI read `progress`.
    progress = newProgress;
    RefreshProgressUI();
}

Tween LoadingScreen::SetActiveInSequence(bool isActive) {
    // The callback runs later, when the node may be gone, so it holds it weakly and checks.
    const Weak<Node> node = GetNode();
    return NewSequence().AppendCallback(Unowned([node, isActive] {
        if (node) {
            node->SetActive(isActive);
        }
    }));
}

} // namespace game
