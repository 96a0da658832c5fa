#pragma once

#include "game/Game.h"

namespace game {

/// A pack that the server offers to the user for a while.
class SaleDynamicModel : public virtual Object {
public:
    static void Describe(Type<SaleDynamicModel>& type);

    std::string id;
    std::string in_app;
    int start_time = 0;
    int end_time = 0;
    std::string sale_description;
    bool visible = false;
};

} // namespace game
