#pragma once

#include "game/base/data/chests/ChestDynamicModel.h"
#include "game/base/data/chests/ChestStaticModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"

namespace game {

/// A chest that the user holds, joined with its template.
class ChestModel : public virtual Object {
public:
    void Init(const Ref<ChestDynamicModel>& newData, const Ref<ChestStaticModel>& newTemplate) {
        Data = newData;
        Template = newTemplate;
    }

    Ref<ChestDynamicModel> Data;
    Ref<ChestStaticModel> Template;
};

using ChestFactory = Factory<ChestModel>;

class ChestWarehouse : public DataWarehouse<ChestModel> {};

} // namespace game
