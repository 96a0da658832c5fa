/*
 * Fades a tab's background and label together between a selected and an unselected pair of
 * colours. Showing and hiding differ only in the pair they hand to TintTo, which adds the steps to
 * the sequence it is given.
 */
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/animations/TweenUIAnimation.h"

namespace game {

/// Shows that a tab is selected by the colours of its background and its label.
class TabButtonColorAnimation : public TweenUIAnimation {
public:
    static void Describe(Type<TabButtonColorAnimation>& type);

protected:
    void AddShowSteps(const Sequence& sequence) override {
        TintTo(sequence, _selectedBackgroundColor, _selectedLabelColor);
    }
    void AddHideSteps(const Sequence& sequence) override {
        TintTo(sequence, _unselectedBackgroundColor, _unselectedLabelColor);
    }

private:
    void TintTo(const Sequence& sequence, Color background, Color label);

    Ref<Image> _tabBackground;
    Ref<Label> _tabLabel;
    Color _selectedBackgroundColor;
    Color _unselectedBackgroundColor;
    Color _selectedLabelColor;
    Color _unselectedLabelColor;
    float _animDuration = 0.1f;
    Ease ease = Ease::InQuad;
};

DESCRIBE(TabButtonColorAnimation) {
    FIELDS(_tabBackground, _tabLabel, _selectedBackgroundColor, _unselectedBackgroundColor, _selectedLabelColor,
           _unselectedLabelColor, _animDuration, ease);
}

void TabButtonColorAnimation::TintTo(const Sequence& sequence, Color background, Color label) {
    // Sets both colours outright once the tweens are over, so the tab ends on the exact target.
    const auto settle = [this, background, label] {
        _tabBackground->SetColor(background);
        _tabLabel->SetColor(label);
    };
    // Join starts the label's tint together with the background's, so the fade takes one
    // _animDuration and not two; the callback is appended and runs after both.
    sequence.Append(Tweens::Tint(*_tabBackground, background, _animDuration).SetEase(ease))
        .Join(Tweens::Tint(*_tabLabel, label, _animDuration).SetEase(ease))
        .AppendCallback({this, settle});
}

} // namespace game
