#pragma once

#include "game/Game.h"

namespace game {

class IGachaponStaticModel;
class MarketGameStaticModel;

/// The table of machines.
class IGachaponStaticModelsRepository : public virtual Object {
public:
    /// A machine that the table lacks has no tickets and no spins.
    virtual Ref<IGachaponStaticModel> GetStaticModel(const std::string& id) const = 0;
};

class GachaponStaticModelsRepository : public IGachaponStaticModelsRepository {
public:
    static void Describe(Type<GachaponStaticModelsRepository>& type);

    Ref<IGachaponStaticModel> GetStaticModel(const std::string& id) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
