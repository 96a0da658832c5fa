/*
 * Fades the flats and canvas groups beneath the view, in at the start and out before unloading.
 */
#include "game/features/minigames/pachinko/PachinkoGameView.h"

#include "engine/render/flat/WorldFlat.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"

namespace game {
namespace {

constexpr float FadeOutSeconds = 0.2f;
constexpr float FadeOutDelaySeconds = 0.05f;

} // namespace

DESCRIBE(PachinkoGameView) {
    FIELDS(originPointsPivot);
}

void PachinkoGameView::Initialize() {
    // A fade without length or delay, to bring everything to full alpha.
    DoFadeAnimation(1, 0, 0);
}

void PachinkoGameView::PreUnload() {
    DoFadeAnimation(0, FadeOutSeconds, FadeOutDelaySeconds);
}

void PachinkoGameView::Dispose() {
    for (const Tween& fade : std::exchange(_fadeTweens, {})) {
        // Completed, not killed, so that a fade cut short still ends at its target alpha.
        fade.Complete();
    }
}

Node& PachinkoGameView::OriginPointsPivot() const {
    return *originPointsPivot;
}

void PachinkoGameView::DoFadeAnimation(float alpha, float duration, float delay) {
    // Inactive nodes are included, or one switched on later would show with an outdated alpha.
    for (const Ref<WorldFlat>& flat : GetNode().GetComponentsInChildren<WorldFlat>(Inactive::Include)) {
        const auto get = [flat] { return flat->GetColor().a; };
        // The colour is read anew at each step, so a tint changed during the fade survives.
        const auto set = [flat](float shown) { flat->SetColor(flat->GetColor().WithAlpha(shown)); };
        _fadeTweens.Add(Tweens::To(*flat, get, set, alpha, duration).SetDelay(delay));
    }
    for (const Ref<CanvasGroup>& group : GetNode().GetComponentsInChildren<CanvasGroup>(Inactive::Include)) {
        _fadeTweens.Add(Tweens::Fade(*group, alpha, duration).SetDelay(delay));
    }
}

} // namespace game
