#pragma once

#include "game/Game.h"

namespace game {

/// Colours and copies.
namespace Tools {

/// A colour as the eye judges it: lightness, green to red, and blue to yellow.
struct CIE_LAB {
    float L = 0;
    float A = 0;
    float B = 0;
};

/// From "RRGGBB", without a hash sign. Throws for any other beginning.
Color HexToRGB(std::string_view text);
std::string ColorToHex(Color color);

/// The sum of the differences of red, green and blue, each from 0 to 255.
int Distance(Color a, Color b);

/// The CIE94 difference, with the weights of the graphic arts.
float ColorDistance(Color a, Color b);
Vec3 RGBToXYZ(Color color);
CIE_LAB XYZToCIE_LAB(Vec3 xyz);

/// A copy of a node or component at a place in the world, which then goes under `parent`.
template <class T>
Ref<T> Instantiate(const Ref<T>& original, const Ref<Node>& parent = nullptr, Vec3 position = {},
                   Quat rotation = NoRotation, bool worlPositionStays = true) {
    const Ref<T> copy = engine::Instantiate(original);
    Ref<Node> node;
    if constexpr (std::is_same_v<T, Node>) {
        node = copy;
    } else {
        node = copy->GetNode();
    }
    node->SetPosition(position);
    node->SetRotation(rotation);
    node->SetParent(parent, worlPositionStays ? Keep::World : Keep::Local);
    return copy;
}

} // namespace Tools

/// A factor of 0 changes nothing, and 1 gives black.
inline namespace ColorExtensions {

Color Darken(Color color, float factor);

/// By its HSV value; the result is opaque.
Color DarkenHSV(Color color, float factor);

} // namespace ColorExtensions

} // namespace game
