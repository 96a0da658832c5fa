#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "game/ui/animations/TweenUIAnimation.h"

namespace game {

/// Swaps a dot's two images: the old one is scaled to the size of the new one, which then settles at its own.
class PageIndicatorScaleAnimation : public TweenUIAnimation {
public:
    static void Describe(Type<PageIndicatorScaleAnimation>& type);

    void Initialize() override { TrySetDeltaScale(); }

protected:
    void AddShowSteps(const Sequence& sequence) override;
    void AddHideSteps(const Sequence& sequence) override;

private:
    void TrySetDeltaScale();

    /// `sizeRatio` is the size of the new image against the old, and `scaleAtSwap` the old one's scale when they swap.
    Sequence Swap(Ref<Node> from, Ref<Node> to, float sizeRatio, float scaleAtSwap);

    Ref<RectTransform> _selected;
    Ref<RectTransform> _unselected;
    float _animDuration = 0.1f;
    float _scaleTarget = 1.1f;
    Ease _ease = Ease::InQuad;
    float _deltaScale = 0; ///< The size of the selected image against the unselected; 0 has it measured.
};

DESCRIBE(PageIndicatorScaleAnimation) {
    FIELDS(_selected, _unselected, _animDuration, _scaleTarget, _ease, _deltaScale);
}

void PageIndicatorScaleAnimation::AddShowSteps(const Sequence& sequence) {
    TrySetDeltaScale();
    sequence.Append(Swap(_unselected->GetNode(), _selected->GetNode(), _deltaScale, _scaleTarget * _deltaScale));
}

void PageIndicatorScaleAnimation::AddHideSteps(const Sequence& sequence) {
    TrySetDeltaScale();
    sequence.Append(
        Swap(_selected->GetNode(), _unselected->GetNode(), 1 / _deltaScale, 1 / (_scaleTarget * _deltaScale)));
}

void PageIndicatorScaleAnimation::TrySetDeltaScale() {
    if (_deltaScale <= 0 && _unselected->Width() != 0) {
        _deltaScale = _selected->Width() / _unselected->Width();
    }
}

Sequence PageIndicatorScaleAnimation::Swap(Ref<Node> from, Ref<Node> to, float sizeRatio, float scaleAtSwap) {
    const auto begin = [from, to, sizeRatio] {
        if (to->IsActiveSelf() && to->LocalScale() != Vec3(1)) { // An interrupted swap goes on from where it stood.
            from->SetLocalScale(to->LocalScale() * sizeRatio);
        }
        to->SetActive(false);
        from->SetActive(true);
    };
    const auto swap = [from, to, sizeRatio, scaleAtSwap] {
        to->SetActive(true);
        from->SetActive(false);
        to->SetLocalScale(Vec3(scaleAtSwap / sizeRatio));
    };
    const auto settle = [from, to] {
        from->SetLocalScale(Vec3(1));
        to->SetLocalScale(Vec3(1));
    };
    const float halfDuration = _animDuration / 2;
    return NewSequence()
        .AppendCallback({this, begin})
        .Append(Tweens::Scale(*from, scaleAtSwap, halfDuration).SetEase(_ease))
        .AppendCallback({this, swap})
        .Append(Tweens::Scale(*to, 1.0f, halfDuration).SetEase(_ease))
        .AppendCallback({this, settle});
}

} // namespace game
