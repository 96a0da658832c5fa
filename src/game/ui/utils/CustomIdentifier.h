#pragma once

#include "game/Game.h"

namespace game {

/// Gives a node an id beside its name.
class CustomIdentifier : public Component {
public:
    static void Describe(Type<CustomIdentifier>& type);

    const std::string& Id() const { return _id; }

private:
    std::string _id;
};

} // namespace game
