/*
 * Converts colours to and from hex text, measures how far apart two are, and darkens them. The
 * perceptual distance takes each colour from RGB through XYZ to CIE L*a*b* first.
 */
#include "game/base/kernel/utils/Tools.h"

namespace game {

namespace {

constexpr size_t HexDigits = 6;

/// The white of daylight (D65).
const Vec3 ReferenceWhite{95.047f, 100, 108.883f};

// Undoes the sRGB gamma, which is a straight line near black.
float Linear(float channel) {
    return channel > 0.04045f ? std::pow((channel + 0.055f) / 1.055f, 2.4f) : channel / 12.92f;
}

float Perceived(float ratio) {
    return ratio > 0.008856f ? std::cbrt(ratio) : 7.787f * ratio + 16.0f / 116;
}

} // namespace

Color Tools::HexToRGB(std::string_view text) {
    const std::optional<Color> color = Color::Parse("#" + std::string(text.substr(0, HexDigits)));
    // Text after six digits is ignored, but a shorter text is refused even if it parses.
    if (!color || text.size() < HexDigits) {
        throw Error("\"{}\" is not a colour", text);
    }
    return *color;
}

std::string Tools::ColorToHex(Color color) {
    return color.ToHex().substr(0, HexDigits);
}

int Tools::Distance(Color a, Color b) {
    // Alpha is left out; black against white gives 765.
    const Color gap = (a - b) * 255;
    return ToInt(std::abs(gap.r)) + ToInt(std::abs(gap.g)) + ToInt(std::abs(gap.b));
}

float Tools::ColorDistance(Color a, Color b) {
    const CIE_LAB first = XYZToCIE_LAB(RGBToXYZ(a));
    const CIE_LAB second = XYZToCIE_LAB(RGBToXYZ(b));
    // Only the first colour's chroma sets the weights, so swapping the arguments can change the
    // result.
    const float chroma = std::hypot(first.A, first.B);
    const float chromaGap = chroma - std::hypot(second.A, second.B);
    const float colorGap = std::hypot(first.A - second.A, first.B - second.B);
    // Rounding can push the difference just below zero, and the root would then be NaN.
    const float hueGap = std::sqrt(std::max(colorGap * colorGap - chromaGap * chromaGap, 0.0f));
    return std::hypot(first.L - second.L, chromaGap / (1 + 0.045f * chroma), hueGap / (1 + 0.015f * chroma));
}

Vec3 Tools::RGBToXYZ(Color color) {
    const Vec3 light = Vec3(Linear(color.r), Linear(color.g), Linear(color.b)) * 100.0f;
    return {glm::dot(light, Vec3(0.4124f, 0.3576f, 0.1805f)), glm::dot(light, Vec3(0.2126f, 0.7152f, 0.0722f)),
            glm::dot(light, Vec3(0.0193f, 0.1192f, 0.9505f))};
}

Tools::CIE_LAB Tools::XYZToCIE_LAB(Vec3 xyz) {
    const Vec3 ratio = xyz / ReferenceWhite;
    const float y = Perceived(ratio.y);
    return {116 * y - 16, 500 * (Perceived(ratio.x) - y), 200 * (y - Perceived(ratio.z))};
}

Color ColorExtensions::Darken(Color color, float factor) {
    // The multiplication scales alpha too, so it is put back.
    return (color * (1 - Clamp01(factor))).WithAlpha(color.a);
}

/// Scaling the value scales all three channels alike.
Color ColorExtensions::DarkenHSV(Color color, float factor) {
    return Darken(color, factor).WithAlpha(1);
}

} // namespace game
