#pragma once

#include "game/Game.h"

namespace game {

/// How many offers a draft holds, and when and at what price they change.
class GalvoraDraftConfigurationStaticModel : public virtual Object {
public:
    static void Describe(Type<GalvoraDraftConfigurationStaticModel>& type);

    std::string id;
    int draftAmount = 0;
    int draftRollEveryHours = 0;
    int reshufflePrice = 0;
    std::string reshuffleCurrency;
};

} // namespace game
