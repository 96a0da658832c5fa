#pragma once

#include "game/base/data/progress/StatisticsDynamicModel.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

/// One of the figures that the server keeps about the user, over the very record that the server sent.
class Statistic : public IModel {
public:
    using Factory = engine::Factory<Statistic>;

    explicit Statistic(Ref<StatisticsDynamicModel> data) : Data(std::move(data)), _id(Data->id) {}

    std::string Id() const override { return _id; }
    void SetId(const std::string& id) override { _id = id; }

    Ref<StatisticsDynamicModel> Data;

private:
    std::string _id;
};

} // namespace game
