#pragma once

#include "game/base/data/items/ItemStaticModel.h"

namespace game {

/// An item with the park's icons and the time that it stands for.
class GalvoraItemStaticModel : public ItemStaticModel {
public:
    static void Describe(Type<GalvoraItemStaticModel>& type);

    int consumptionValue = 0;
    std::string iconName;
    std::string smallIconName;
    int timeAmount = 0; ///< In seconds.
};

} // namespace game
