/*
 * Ties the beach's parts together: it passes the model and chests on to the animations, shows the
 * win message, and hands out the camera, panel and points' origin. Initialize resets the
 * animations' state, SetData then supplies what they move, and AnimateLevelChests needs both.
 * Dispose stops the message as well as the animations.
 */
#include "game/features/minigames/pirates/views/PiratesGameView.h"

#include "engine/render/Camera.h"
#include "engine/tween/Ease.h"
#include "engine/tween/Tweens.h"
#include "game/features/minigames/pirates/PiratesChestController.h"
#include "game/features/minigames/pirates/PiratesGameModel.h"
#include "game/features/minigames/pirates/ui/PiratesUI.h"
#include "game/features/minigames/pirates/views/PiratesGameAnimations.h"

namespace game {
namespace {

constexpr float WinScaleSeconds = 1;
constexpr float WinHoldSeconds = 2;

} // namespace

DESCRIBE(PiratesGameView) {
    FIELDS(_piratesUI, _animations, _minigameCamera, _winLabel, _originPointsPivot);
}

void PiratesGameView::Initialize() {
    _animations->Initialize();
}

void PiratesGameView::Dispose() {
    _winMessage.Kill();
    _animations->Dispose();
}

void PiratesGameView::SetData(const Ref<IPiratesGameModel>& model, const List<Ref<IPiratesChestController>>& chests) {
    // The message stays invisible at scale zero until ShowWinMessage lets it grow.
    _winLabel->SetLocalScale(Vec3(0));
    _animations->SetData(model, chests);
}

void PiratesGameView::AnimateLevelChests(const Action<>& onComplete, const Action<>& onChestShow) {
    _animations->AnimateLevelChests(onComplete, onChestShow);
}

Sequence PiratesGameView::ShowWinMessage() {
    // Grows for one second, holds for two and shrinks for one, four seconds in all. The sequence
    // is returned so that the caller can wait for it, and kept so that Dispose can kill it.
    _winMessage = NewSequence()
                      .Append(Tweens::Scale(*_winLabel, 1, WinScaleSeconds).SetEase(Ease::OutBack))
                      .AppendInterval(WinHoldSeconds)
                      .Append(Tweens::Scale(*_winLabel, 0, WinScaleSeconds).SetEase(Ease::InBack));
    return _winMessage;
}

void PiratesGameView::PreUnload() {
    _piratesUI->PreUnload();
}

PiratesGameAnimations& PiratesGameView::Animations() const {
    return *_animations;
}

Camera& PiratesGameView::MinigameCamera() const {
    return *_minigameCamera;
}

PiratesUI& PiratesGameView::UI() const {
    return *_piratesUI;
}

Node& PiratesGameView::OriginPointsPivot() const {
    return *_originPointsPivot;
}

} // namespace game
