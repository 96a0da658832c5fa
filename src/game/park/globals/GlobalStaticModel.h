#pragma once

#include "game/Game.h"

namespace game {

/// A named tuning value. A record may fill any of its fields; a reader takes the one that it expects.
class GlobalStaticModel : public virtual Object {
public:
    static void Describe(Type<GlobalStaticModel>& type);

    std::string id;
    bool boolValue = false;
    float floatValue = 0;
    int intValue = 0;
    std::string stringValue;
    Array<bool> boolValues;
    Array<float> floatValues;
    Array<int> intValues;
    Array<std::string> stringValues;
};

} // namespace game
