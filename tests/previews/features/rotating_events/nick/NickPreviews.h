#pragma once

#include "game/features/rotating_events/nick/NickMenuUIModel.h"

// Models that show these menus and widgets without a park.

namespace game {

/// Previews the menu without a server.
class TestNickMenuUIModel : public INickMenuUIModel {
public:
    static void Describe(Type<TestNickMenuUIModel>& type);

    Array<std::string> InvalidNicks() const override { return invalidNicks; }

    Array<std::string> invalidNicks;
};

} // namespace game
