#pragma once

#include "game/base/data/store/InAppStaticModel.h"

namespace game {

/// A store pack that can also hold currencies of the park.
class GalvoraInAppStaticModel : public InAppStaticModel {
public:
    static void Describe(Type<GalvoraInAppStaticModel>& type);

    List<std::string> currencies;
    List<double> currencies_amount;
    float discount = 0;
};

} // namespace game
