/*
 * Fades, tints and slides the title tab of a message box, and puts its arrow in place. `Show` sets
 * the text and the arrow at once, then runs the fade, both tints and the move together; `Hide`
 * fades out and afterwards switches the arrow off. Both begin with `Restart`, because they share
 * one sequence. `Initialize` has to come first, since it fetches the canvas group that they
 * animate.
 */
#include "game/features/tutorials/dialogs/DialogTitleWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/ui/menus/Menu.h"

namespace game {

namespace {

constexpr float ShowSeconds = 0.25f;
constexpr float TintSeconds = 0.2f;
constexpr float HideSeconds = 0.2f;
constexpr float TabInset = 45;
constexpr float ArrowInset = 100;

/// Where the tab and the arrow hang for an alignment.
struct Placement {
    float tabAnchor;
    float tabX;
    Vec2 arrowPivot;
    Vec2 arrowAnchor;
    float arrowX;
};

// The arrow goes to the side of the alignment and the tab to the other. For `Left`, tab anchor 1
// is the right edge and x is -45, which moves it inwards; arrow anchor 0 is the left edge, and x
// is 100, inwards again. `Right` mirrors both.
Placement PlacementFor(DialogTitleData::eAlignment alignment) {
    switch (alignment) {
    case DialogTitleData::eAlignment::Left:
        return {.tabAnchor = 1, .tabX = -TabInset, .arrowPivot{0, 0.5f}, .arrowAnchor{0, 1}, .arrowX = ArrowInset};
    case DialogTitleData::eAlignment::Right:
        return {.tabAnchor = 0, .tabX = TabInset, .arrowPivot{1, 0.5f}, .arrowAnchor{1, 1}, .arrowX = -ArrowInset};
    default:
        // The arrow's zeros have no visible effect for `Center`, because `PlaceArrow` switches the
        // arrow off.
        return {.tabAnchor = 0.5f, .tabX = 0, .arrowPivot{0, 0}, .arrowAnchor{0, 0}, .arrowX = 0};
    }
}

} // namespace

DESCRIBE(DialogTitleWidget) {
    INJECT(_colorLibrary);
    FIELDS(_titleRect, _titleLabel, _arrowRect, _backgroundImage);
}

void DialogTitleWidget::Initialize() {
    _canvasGroup = GetComponent<CanvasGroup>();
    _canvasGroup->SetAlpha(0);
}

void DialogTitleWidget::Dispose() {
    _showSequence.Kill();
    // A null canvas group also marks the widget as not ready: `Show` then only sets the text, and
    // `Hide` does nothing.
    _canvasGroup = nullptr;
}

void DialogTitleWidget::Show(const DialogTitleData& titleData) {
    _titleLabel->SetText(titleData.Title());
    if (!_canvasGroup) {
        return;
    }
    const auto colorOf = [&](const char* format) {
        // The code fills the placeholder of the format, so a code of "red" looks up
        // "dialog_border_red" for the background and "dialog_title_red" for the label.
        return _colorLibrary->GetAssociatedColor(Format(format, titleData.colorCode));
    };
    PlaceArrow(titleData.alignment);
    Restart()
        .Append(Tweens::Fade(*_canvasGroup, 1, ShowSeconds))
        .Join(Tweens::Tint(*_backgroundImage, colorOf(COLOR_BACKGROUND_FORMAT), TintSeconds))
        .Join(Tweens::Tint(*_titleLabel, colorOf(COLOR_TITLE_FORMAT), TintSeconds))
        .Join(MoveTab(titleData.alignment));
}

void DialogTitleWidget::Hide() {
    if (_canvasGroup) {
        const auto hideArrow = [this] { _arrowRect->GetNode().SetActive(false); };
        Restart().Append(Tweens::Fade(*_canvasGroup, 0, HideSeconds)).AppendCallback({this, hideArrow});
    }
}

Sequence DialogTitleWidget::Restart() {
    // The old sequence has to end here. A hide that went on would finish by switching off the
    // arrow which a new `Show` has just placed.
    _showSequence.Kill();
    _showSequence = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    return _showSequence;
}

Tween DialogTitleWidget::MoveTab(DialogTitleData::eAlignment alignment) {
    const Placement placement = PlacementFor(alignment);
    RectTransform& tab = *_titleRect;
    // Packs two numbers into one vector, so that a single tween moves both: the first is the
    // pivot's x, which `place` also uses as the anchor, and the second is the anchored x. From
    // `Left` to `Right` it runs from (1, -45) to (0, 45) and passes (0.5, 0), the centred
    // placement.
    const auto anchorAndX = [&tab] { return Vec2(tab.Pivot().x, tab.AnchoredPosition().x); };
    const auto place = [&tab](Vec2 value) {
        // The height is read before pivot and anchors change, and written back at the end, so only
        // the horizontal place moves.
        const float y = tab.AnchoredPosition().y;
        tab.SetPivot({value.x, 0.5f});
        tab.SetAnchors({value.x, 1}, {value.x, 1});
        tab.SetAnchoredPosition({value.y, y});
    };
    return Tweens::To(tab, anchorAndX, place, Vec2(placement.tabAnchor, placement.tabX), ShowSeconds);
}

void DialogTitleWidget::PlaceArrow(DialogTitleData::eAlignment alignment) {
    const Placement placement = PlacementFor(alignment);
    const float y = _arrowRect->AnchoredPosition().y;
    _arrowRect->GetNode().SetActive(alignment != DialogTitleData::eAlignment::Center);
    _arrowRect->SetPivot(placement.arrowPivot);
    _arrowRect->SetAnchors(placement.arrowAnchor, placement.arrowAnchor);
    _arrowRect->SetAnchoredPosition({placement.arrowX, y});
}

} // namespace game
