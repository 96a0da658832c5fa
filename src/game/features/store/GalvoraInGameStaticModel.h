#pragma once

#include "game/base/data/store/InGameStaticModel.h"

namespace game {

/// A purchase in game currency that can also give items and currencies of the park.
class GalvoraInGameStaticModel : public InGameStaticModel {
public:
    static void Describe(Type<GalvoraInGameStaticModel>& type);

    std::string item;
    int item_amount = 0;
    std::string icon;
    Array<std::string> currencies;
    Array<int> currencies_amount;
    std::string shop_section;
};

} // namespace game
