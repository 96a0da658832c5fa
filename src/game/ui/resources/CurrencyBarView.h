#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
class RectTransform;
class Sprite;
} // namespace engine

namespace game {

/// A bar with one amount and its icon, in the currency's colour.
class CurrencyBarView : public Component {
public:
    static void Describe(Type<CurrencyBarView>& type);

    void SetData(const std::string& amount, const Ref<Sprite>& sprite, Color color);
    void SetAmount(const std::string& amount, std::optional<Color> color = {});

    /// In its own coordinates.
    Vec2 GetViewPositionCenter() const;

private:
    Ref<Image> _currencyArea;
    Ref<Image> _currencyIcon;
    Ref<Label> _currencyLabel;
    Ref<RectTransform> rectTransform;
};

} // namespace game
