#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
class Slider;
class Sprite;
} // namespace engine

namespace game {

/// The tokens collected towards a level. It changes its colours once they suffice, at a value of 1.
class TokensProgressSlider : public Component {
public:
    static void Describe(Type<TokensProgressSlider>& type);

    /// Finds the labels that it colours.
    void Initialize();

    void SetData(const std::string& text, float value);
    void SetValue(float value);
    void SetLabel(const std::string& text);
    void SetTokenIcon(const Ref<Sprite>& icon);

    const Ref<engine::Slider>& Slider() const { return _slider; }

private:
    Ref<engine::Slider> _slider;
    Ref<Label> _label;
    Ref<Image> _fillImage;
    Ref<Image> _iconImage;
    Color _BarColor;
    Color _fullBarColor;
    Color _labelColor;
    Color _fullLabelColor;
    List<Ref<Label>> _labels;
};

} // namespace game
