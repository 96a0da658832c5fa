#pragma once

#include "game/features/boosters/BoosterStaticModel.h"

namespace game {

class GalvoraGameStaticModelProvider;

/// The kinds of bus.
class IBusBoosterRepository : public virtual Object {
public:
    /// In the order of the table.
    virtual List<Ref<BoosterStaticModel>> GetBusBoosterStaticModels() const = 0;
    /// Empty for an id that is no bus's.
    virtual Ref<BoosterStaticModel> GetBusBoosterStaticModel(const std::string& id) const = 0;
};

/// Reads the park's boosters of visitors.
class BusBoosterRepository : public IBusBoosterRepository {
public:
    static void Describe(Type<BusBoosterRepository>& type);

    List<Ref<BoosterStaticModel>> GetBusBoosterStaticModels() const override;
    Ref<BoosterStaticModel> GetBusBoosterStaticModel(const std::string& id) const override;

private:
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
};

} // namespace game
