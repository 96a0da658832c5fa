#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Label;
}

namespace game {

/// Amounts and levels as the player reads them.
struct NumberUtils {
    /// "7.50", "1,235", "123.46M".
    static std::string ToReadableValue(double value);
    static std::string ToReadableValueNoDecimals(double value);
    static std::string ToReadableValueMaximumDecimals(double value, int maxDecimals);

    /// Always with a sign: "+0".
    static std::string ToReadableValueDelta(double value);
    static std::string ToReadableValueNoDecimalsDelta(double value);

    /// "Level 12" and "Lv 12", with the number in a size and a colour of its own.
    static std::string ToReadableLevel(double level);
    static std::string ToReadableLevel(int level, float numberRelativeSize, std::optional<Color> numberColor = {});
    static std::string ToReadableLevelShort(int level, float numberRelativeSize = 1,
                                            std::optional<Color> numberColor = {});
    static std::string ToReadableLevelFormatted(int level, const std::string& format, float numberRelativeSize,
                                                std::optional<Color> numberColor = {});

    /// Makes a label count from one value to another. The label is the tween's target.
    static Tween DOValue(Label& label, const std::function<std::string(double)>& transformMethod, double initialValue,
                         double targetValue, float duration);
    /// The same for a label such as "3/10".
    static Tween DOValueSlash(Label& label, const std::function<std::string(int)>& transformMethod, int initialAmount,
                              int maxAmount, int targetAmount, float duration);
};

/// A fraction as "12.3%": cut off, never rounded up.
std::string ToPercentage(double number, int maxNumberOfDecimals = 0);
std::string ToPercentage(float number, int maxNumberOfDecimals = 0);

/// Rich text in a colour.
std::string Colored(const std::string& text, Color color);

} // namespace game
