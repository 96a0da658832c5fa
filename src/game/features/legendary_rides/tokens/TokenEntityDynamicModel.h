#pragma once

#include "game/Game.h"

namespace game {

/// What the player owns of a token entity. The server keeps it.
class TokenEntityDynamicModel : public virtual Object {
public:
    static void Describe(Type<TokenEntityDynamicModel>& type);

    std::string templateId;
    int level = 0;
    int tokens = 0;
};

} // namespace game
