#pragma once

#include "game/Game.h"

namespace game {

/// The levels that a video gives a generator, and how often.
class AdsUpgradeLevelsStaticModel : public virtual Object {
public:
    static void Describe(Type<AdsUpgradeLevelsStaticModel>& type);

    static constexpr int INFINITE_MAX_ADS = -1;

    std::string id;
    int cooldown = 0;
    int dailyAds = 0;
    int levelsAmount = 0;
};

} // namespace game
