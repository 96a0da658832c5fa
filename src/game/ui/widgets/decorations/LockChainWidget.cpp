/*
 * Slides chains and a padlock in or out over a fading background. Showing and hiding each build a
 * sequence that waits out the delay and then starts the slides from callbacks, so the slides' own
 * time is not part of the sequence that the caller gets. The _isShowing flag changes as soon as a
 * call is accepted, so a repeated call returns an empty sequence even while the first is still in
 * its delay.
 */
#include "game/ui/widgets/decorations/LockChainWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "game/ui/animations/UIAnimations.h"

namespace game {

namespace {

constexpr float SlideDistance = 100;
constexpr float HideSlowness = 1.75f;
constexpr float PadlockDelaySeconds = 0.1f;

// Names are matched without regard to case, so Red and red both give 0xFF0000; other text goes to
// Color::Parse, and an empty result means that it is no colour.
std::optional<Color> ParseHtmlColor(const std::string& text) {
    static const Map<std::string, uint32_t> named{
        {"red", 0xFF0000},     {"cyan", 0x00FFFF},    {"aqua", 0x00FFFF},   {"blue", 0x0000FF},  {"navy", 0x000080},
        {"purple", 0x800080},  {"yellow", 0xFFFF00},  {"lime", 0x00FF00},   {"green", 0x008000}, {"olive", 0x808000},
        {"fuchsia", 0xFF00FF}, {"magenta", 0xFF00FF}, {"white", 0xFFFFFF},  {"grey", 0x808080},  {"black", 0x000000},
        {"silver", 0xC0C0C0},  {"orange", 0xFFA500},  {"maroon", 0x800000}, {"brown", 0xA52A2A}, {"teal", 0x008080}};
    const uint32_t* rgb = named.Find(ToLower(text));
    return rgb ? Color::Rgb(*rgb) : Color::Parse(text);
}

} // namespace

DESCRIBE(LockChainWidget) {
    FIELDS(_background, _backgroundFadeGroup, _leftChainFadeGroup, _rightChainFadeGroup, _lockChainFadeGroup);
}

Sequence LockChainWidget::ShowAnimated(float delay, float duration) {
    if (std::exchange(_isShowing, true)) {
        return {};
    }
    _sequence = NewSequence().SetLink(*this).AppendInterval(delay);
    return _sequence.AppendCallback({this, [this, duration] { SlideIn(duration); }});
}

Sequence LockChainWidget::HideAnimated(float delay, float duration) {
    if (!std::exchange(_isShowing, false)) {
        return {};
    }
    // A duration of 0.3 becomes 0.525 seconds.
    const float seconds = duration * HideSlowness;
    _sequence = NewSequence().SetLink(*this).AppendInterval(delay);
    return _sequence.AppendCallback({this, [this, seconds] { SlideChainsOut(seconds); }})
        .AppendInterval(PadlockDelaySeconds)
        .AppendCallback({this, [this, seconds] { SlidePadlockOut(seconds); }});
}

Sequence LockChainWidget::ForceHide(float delay, float duration) {
    // Raising the flag first gets past the guard in HideAnimated, which lowers it again.
    _isShowing = true;
    return HideAnimated(delay, duration);
}

void LockChainWidget::SetBackgroundColor(const std::string& colorHex) {
    if (const std::optional<Color> color = ParseHtmlColor(colorHex)) {
        _background->SetColor(color->WithAlpha(_background->Alpha()));
    }
}

void LockChainWidget::SlideIn(float duration) {
    UIAnimations::ShowVerticalIn(*_lockChainFadeGroup, duration, SlideDistance, Ease::InOutBack);
    // The two chains get opposite distances, so they move as mirror images; SlideChainsOut does
    // likewise.
    UIAnimations::ShowHorizontalIn(*_leftChainFadeGroup, duration, SlideDistance, Ease::InOutBack);
    UIAnimations::ShowHorizontalIn(*_rightChainFadeGroup, duration, -SlideDistance, Ease::InOutBack);
    UIAnimations::ShowGroupFadeIn(*_backgroundFadeGroup, duration);
}

void LockChainWidget::SlideChainsOut(float duration) {
    UIAnimations::HideHorizontalOut(*_leftChainFadeGroup, duration, -SlideDistance, false, Ease::InOutBack);
    UIAnimations::HideHorizontalOut(*_rightChainFadeGroup, duration, SlideDistance, false, Ease::InOutBack);
}

void LockChainWidget::SlidePadlockOut(float duration) {
    UIAnimations::HideVerticalOut(*_lockChainFadeGroup, duration, -SlideDistance, false, Ease::InOutBack);
    UIAnimations::HideGroupFadeOut(*_backgroundFadeGroup, duration);
}

} // namespace game
