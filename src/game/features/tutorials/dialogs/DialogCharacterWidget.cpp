/*
 * Moves, fades, tints and scales a character's portrait while a displayer renders the character
 * behind it. Initialize() ties the two together, PlaceAt() sets the starting point, Refresh()
 * brings the portrait in or updates it, and Hide() takes it out. The moves share one sequence, so
 * a new one replaces whatever was still running.
 */
#include "game/features/tutorials/dialogs/DialogCharacterWidget.h"

#include "engine/render/RenderTexture.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/RawImage.h"
#include "game/base/kernel/pools/ObjectPool.h"
#include "game/features/tutorials/dialogs/DialogCharacterDisplayer.h"
#include "game/ui/menus/Menu.h"

namespace game {

namespace {

constexpr float StageSpacing = 100;
constexpr float MoveSeconds = 0.2f;
constexpr float UnfocusedScale = 0.95f;

} // namespace

DESCRIBE(DialogCharacterWidget) {
    FIELDS(_image, _canvasGroup, _rectTransform, _focusColor, _unfocusColor);
}

void DialogCharacterWidget::Initialize(DialogCharacterDisplayer& displayer, int stageIndex) {
    _displayer = displayer;
    // Stages stand side by side along x: index 0 is at 0, index 2 at 200.
    displayer.GetNode().SetLocalPosition({StageSpacing * static_cast<float>(stageIndex), 0, 0});
    // The texture exists only after this call, so it has to precede the line that hands it to the
    // image.
    displayer.Initialize();
    _image->SetTexture(displayer.RenderTexture());
}

void DialogCharacterWidget::PlaceAt(const RectTransform& entryPoint) {
    // Stops an unfinished exit, which would otherwise go on to deactivate the node that is being
    // placed.
    _showSequence.Kill();
    GetNode().SetActive(true);
    _rectTransform->SetAnchoredPosition(entryPoint.AnchoredPosition());
    _canvasGroup->SetAlpha(0);
}

void DialogCharacterWidget::Refresh(const DialogCharacterData& data, const RectTransform& alignmentPoint) {
    // A negative x scale mirrors the portrait: flipped and unfocused gives (-0.95, 0.95, 0.95),
    // flipped with focus (-1, 1, 1).
    const float scale = data.focus ? 1 : UnfocusedScale;
    MoveAndFade(alignmentPoint.AnchoredPosition() + data.offset, 1)
        .Join(Tweens::Tint(*_image, data.focus ? _focusColor : _unfocusColor, MoveSeconds))
        .Join(Tweens::Scale(GetNode(), Vec3(data.flipped ? -scale : scale, scale, scale), MoveSeconds));
    if (data.focus) {
        GetNode().SetAsLastSibling();
    } else {
        GetNode().SetAsFirstSibling();
    }
    _displayer->Show(data);
    _currentData = data;
}

void DialogCharacterWidget::Hide(const RectTransform& exitPoint, const Action<>& onComplete) {
    // Runs after the fade, so that the character stays in the picture until the portrait is
    // invisible.
    const auto leave = [this] {
        _displayer->Hide();
        GetNode().SetActive(false);
    };
    MoveAndFade(exitPoint.AnchoredPosition(), 0).AppendCallback({this, leave}).AppendCallback(onComplete);
}

void DialogCharacterWidget::Dispose(ObjectPool& displayersPool) {
    // Emptying `_displayer` first makes a second call do nothing, so the same node is not freed to
    // the pool twice.
    if (const Ref<DialogCharacterDisplayer> displayer = std::exchange(_displayer, nullptr)) {
        displayer->Hide();
        displayersPool.Free(displayer->GetNode());
    }
}

Sequence DialogCharacterWidget::MoveAndFade(Vec2 position, float alpha) {
    _showSequence.Kill();
    _showSequence = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    return _showSequence.Append(Tweens::AnchoredMove(*_rectTransform, position, MoveSeconds))
        .Join(Tweens::Fade(*_canvasGroup, alpha, MoveSeconds));
}

} // namespace game
