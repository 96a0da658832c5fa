// Not built yet: what the menus show of the world map and of prestige.

#include "game/features/world_map/ui/WorldMapParts.h"

#include "game/ui/UIServices.h"

namespace game {

namespace {

class PendingWorldMapUIService : public IWorldMapUIService {
public:
    float GetLastEvolutionProgress(const std::string& islandId) const override { return 0; }
};

class PendingStellarPrestigeUIService : public IStellarPrestigeUIService {
public:
    bool ShouldShowPrestigeAlert() const override { return false; }
};

} // namespace

BIND_UI_SERVICE(IWorldMapUIService, PendingWorldMapUIService);
BIND_UI_SERVICE(IStellarPrestigeUIService, PendingStellarPrestigeUIService);

REGISTER(BrandBonusWidget);
REGISTER(WorldMapInaugurateMoneyProgressBar);

double WorldMapInaugurateEvolutionProgressBarUIModel::CurrentAmount() const {
    return 0;
}

double WorldMapInaugurateEvolutionProgressBarUIModel::MaxAmount() const {
    return 1;
}

} // namespace game
