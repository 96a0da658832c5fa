/*
 * Wraps an arena's static data as a model with read access to its rating limits and reward, and
 * defines the warehouse for such models.
 */
#pragma once

#include "game/base/data/arenas/ArenaStaticModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

/// A band of ratings in which players meet.
class Arena : public IModel {
public:
    explicit Arena(Ref<ArenaStaticModel> staticModel) : Template(std::move(staticModel)) {}

    std::string Id() const override { return Template->id; }
    // Writes into the static model itself, so others that hold the same one see the new id.
    void SetId(const std::string& id) override { Template->id = id; }
    int MinElo() const { return Template->min_elo; }
    int MaxElo() const { return Template->max_elo; }
    const std::string& GachaOnWinId() const { return Template->gacha_on_win; }

    Ref<ArenaStaticModel> Template;
};

class ArenasWarehouse : public DataWarehouse<Arena> {};

} // namespace game
