#pragma once

#include "game/park/construction/ConstructionTimePersistentData.h"

namespace game {

class IConstructionTimeDataProvider;

/// Moves the rides' constructions to and from the save.
class IConstructionTimePersistenceService : public virtual Object {
public:
    virtual Ref<ConstructionTimePersistentData> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<ConstructionTimePersistentData>& record) = 0;
    virtual std::optional<ConstructionTimeGeneratorPersistentData>
    TryGetGeneratorPersistentData(const std::string& islandId, const std::string& zone) const = 0;
};

/// Saves the live rides. The loaded record serves only while the save rebuilds them.
class ConstructionTimePersistenceService : public IConstructionTimePersistenceService {
public:
    static void Describe(Type<ConstructionTimePersistenceService>& type);

    Ref<ConstructionTimePersistentData> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<ConstructionTimePersistentData>& record) override;

    std::optional<ConstructionTimeGeneratorPersistentData>
    TryGetGeneratorPersistentData(const std::string& islandId, const std::string& zone) const override;

private:
    Inject<IConstructionTimeDataProvider> _dataProvider;
    Ref<ConstructionTimePersistentData> _loadedData;
};

} // namespace game
