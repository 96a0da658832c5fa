/*
 * Draws a bonus card in whichever of three states its model reports. Refresh writes the picture,
 * the value and the description, restyling the value wherever the description mentions it, and
 * TickInternal sweeps an optional shine across the card on a repeating timer.
 */
#include "game/features/legendary_rides/ui/SpecialRideBonusWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"

#include <regex>

namespace game {

namespace {

/// Gives every mention of a value the one style, whichever it had.
std::string WithValueInColor(const std::string& description, const std::string& value, Color color) {
    // Punctuation is escaped so that the value matches literally: "x1.5" becomes "x1\.5", whose
    // dot no longer matches any character, and the plus of "+25%" is no longer read as a
    // quantifier.
    const std::string escaped = std::regex_replace(value, std::regex(R"([^\w\s])"), R"(\$&)");
    const std::string bold = R"(<b>\s*)" + escaped + R"(\s*</b>)";
    // Matches the value when it is coloured, coloured and bold, or only bold, with optional spaces
    // inside the tags.
    const std::regex styled(R"(<color=[^>]*>\s*(?:)" + bold + "|" + escaped + R"()\s*</color>|)" + bold);
    // The inner call strips those styles down to the plain value, and the outer one then wraps
    // each occurrence afresh. Without the first step, a value that was already bold would end up
    // with nested tags.
    return Replace(std::regex_replace(description, styled, value), value, Colored("<b>" + value + "</b>", color));
}

} // namespace

/// A bonus's picture, value and effect, over which a shine may pass.
class SpecialRideBonusBaseState : public StateWidget<ISpecialRideBonusUIModel> {
public:
    static void Describe(Type<SpecialRideBonusBaseState>& type) {
        FIELDS(_image, _valueLabel, _descLabel, _valueColor, _shineDuration, _shineDelay);
        OPTIONAL_FIELDS(_shine);
    }

    void Refresh() override {
        _image->SetSprite(_model->BonusIcon());
        _valueLabel->SetText(_model->BonusValue());
        // The model formats this same BonusValue into its description, which is why the exact text
        // can be found there again.
        _descLabel->SetText(WithValueInColor(_model->BonusDesc(), _model->BonusValue(), _valueColor));
    }

protected:
    void TickInternal(float deltaTime) override {
        if (_shine) {
            // One cycle is the sweep plus the pause. With 2 and 1 seconds, the share is 0.5 after
            // 1 second and reaches 1 after 2; from there to 3 it goes up to 1.5, which the clamp
            // below holds at 1, so the shine waits at the end before it starts over.
            const float share = std::fmod(TimeElapsed(), _shineDuration + _shineDelay) / _shineDuration;
            _shine->SetAnchoredPosition(
                {Clamp01(share) * (GetComponent<RectTransform>()->Width() + _shine->Width()), 0});
        }
    }

private:
    Ref<Image> _image;
    Ref<Label> _valueLabel;
    Ref<Label> _descLabel;
    Ref<RectTransform> _shine;
    Color _valueColor = Color::Rgb(0x110B31);
    float _shineDuration = 2; ///< In seconds.
    float _shineDelay = 1;
};
REGISTER(SpecialRideBonusBaseState);

using enum eSpecialRideGrantState;
// The three states differ only in the value they stand for, so a change to the base reaches them
// all.
class SpecialRideBonusObtainedState : public StateFor<SpecialRideBonusBaseState, OBTAINED> {};
class SpecialRideBonusNotObtainedState : public StateFor<SpecialRideBonusBaseState, NOT_OBTAINED> {};
class SpecialRideBonusFormerlyObtainedState : public StateFor<SpecialRideBonusBaseState, FORMERLY_OBTAINED> {};

REGISTER(SpecialRideBonusObtainedState);
REGISTER(SpecialRideBonusNotObtainedState);
REGISTER(SpecialRideBonusFormerlyObtainedState);
REGISTER(SpecialRideBonusWidget);
REGISTER(SpecialRideBonusWidgetsPool);

} // namespace game
