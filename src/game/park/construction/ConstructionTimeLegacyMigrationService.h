#pragma once

#include "game/Game.h"
#include "game/park/generators/model/GeneratorModelBase.h"

namespace game {

class MarketSystem;

/// Keeps a park that is older than the constructions from being blocked by those that it has long passed.
class IConstructionTimeLegacyMigrationService : public virtual Object {
public:
    virtual void TryRunLegacyBackfill() = 0;
};

/// Learns from the statistics how far each ride has ever come.
class ConstructionTimeLegacyMigrationService : public IConstructionTimeLegacyMigrationService {
public:
    static void Describe(Type<ConstructionTimeLegacyMigrationService>& type);

    void TryRunLegacyBackfill() override;

private:
    static void Backfill(GeneratorModelBase& ride, const std::string& zone, const std::string& evolutionId,
                         const Map<std::string, double>& statistics);

    Inject<MarketSystem> _marketSystem;
    bool _hasRun = false;
};

} // namespace game
