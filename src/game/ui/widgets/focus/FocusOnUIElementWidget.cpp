/*
 * Fades in a background and puts a copy of an interface element over it, at the original's
 * position, rotation and size. The widget holds at most one copy: focusing again replaces it, and
 * HideFocus destroys it.
 */
#include "game/ui/widgets/focus/FocusOnUIElementWidget.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/layout/Layout.h"

namespace game {

namespace {

constexpr float FadeSeconds = 0.2f;

} // namespace

DESCRIBE(FocusOnUIElementWidget) {
    INJECT(_container);
    FIELDS(_background, _content);
}

void FocusOnUIElementWidget::FocusOn(Node& element, bool isInOldUIContainer) {
    GetNode().SetActive(true);
    _background->GetNode().SetActive(true);
    _background->SetAlpha(0);
    Tweens::Fade(*_background, 1, FadeSeconds);

    DestroyCopy();
    _elementCopy = Instantiate(element, _content, _container);
    RectTransform& rect = *_elementCopy->GetComponent<RectTransform>();
    // With both anchors at one point the size delta is the full size, whatever the size of the
    // parent.
    rect.SetAnchors(Vec2(0.5f), Vec2(0.5f));
    rect.SetSizeDelta(element.GetComponent<RectTransform>()->Size());
    _elementCopy->SetPosition(element.Position());
    _elementCopy->SetRotation(element.Rotation());
    if (isInOldUIContainer) {
        _elementCopy->SetLocalScale(_elementCopy->LocalScale() * OLD_SCALE_FACTOR);
    }
}

void FocusOnUIElementWidget::HideFocus() {
    _background->GetNode().SetActive(false);
    DestroyCopy();
    GetNode().SetActive(false);
}

void FocusOnUIElementWidget::DestroyCopy() {
    // The member is cleared before the copy is destroyed, so a second call finds nothing to do.
    if (const Ref<Node> copy = std::exchange(_elementCopy, nullptr)) {
        Destroy(*copy);
    }
}

} // namespace game
