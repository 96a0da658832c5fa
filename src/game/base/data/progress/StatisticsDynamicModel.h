#pragma once

#include "game/Game.h"

namespace game {

/// One figure that the server keeps about the user.
class StatisticsDynamicModel : public virtual Object {
public:
    static void Describe(Type<StatisticsDynamicModel>& type);

    int GetIntValue() const { return int_value; }
    float GetFloatValue() const { return float_value; }

    /// The text, or the integer when there is no text.
    std::string GetStringValue() const { return string_value.empty() ? std::to_string(int_value) : string_value; }

    std::string id;
    int int_value = 0;
    std::string string_value;
    float float_value = 0;
};

} // namespace game
