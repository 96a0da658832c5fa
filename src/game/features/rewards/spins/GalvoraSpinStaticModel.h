#pragma once

#include "game/base/data/gacha/GachaSpinStaticModel.h"

namespace game {

/// A spin with the park's free launches and requirements.
class GalvoraSpinStaticModel : public GachaSpinStaticModel {
public:
    static void Describe(Type<GalvoraSpinStaticModel>& type);

    std::string associated_free_spin;
    int max_free_spins = 0;
    Array<std::string> requirement_parameters;
    Array<float> requirement_values;
};

} // namespace game
