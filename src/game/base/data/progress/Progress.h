/*
 * Wraps a progress record as a model with an id, and declares the warehouse for such models.
 */
#pragma once

#include "game/base/data/progress/ProgressDynamicModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

/// The user's progress on one track.
class Progress : public IModel {
public:
    explicit Progress(Ref<ProgressDynamicModel> data) : Data(std::move(data)) {}

    std::string Id() const override { return Data->id; }
    // The id lives only in the record, so the new id shows to whoever else holds that record.
    void SetId(const std::string& id) override { Data->id = id; }

    Ref<ProgressDynamicModel> Data;
};

class ProgressWarehouse : public DataWarehouse<Progress> {};

} // namespace game
