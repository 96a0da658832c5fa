/*
 * Turns rows of the park's booster table into read-only models. A lookup by id or a request for
 * the full list wraps the rows afresh each time, so the repository itself keeps no cache.
 */
#include "game/features/orders/boosters/OrderBoostersRepository.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/orders/OrderBoosterGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// A row of the table.
class OrderBoosterStaticModel : public IOrderBoosterStaticModel {
public:
    // Holds the row itself and copies no values out of it; the getters read it at each call, so
    // the row must not be null.
    explicit OrderBoosterStaticModel(const Ref<OrderBoosterGameStaticModel>& row) : _row(row) {}

    std::string Id() const override { return _row->id; }
    float Duration() const override { return _row->duration; }
    double Cost() const override { return _row->cost; }
    std::string Type() const override { return _row->type; }
    float Value() const override { return _row->value; }
    float BlockValue() const override { return _row->block_value; }

private:
    Ref<OrderBoosterGameStaticModel> _row;
};

DESCRIBE(OrderBoostersRepository) {
    INJECT(_staticModel);
}

Ref<IOrderBoosterStaticModel> OrderBoostersRepository::GetBoosterStaticModel(const std::string& id) const {
    const Ref<OrderBoosterGameStaticModel> row = _staticModel->orderBoosters.GetOr(id);
    // Callers must check for null. CreateBooster relies on this to refuse an unknown id, and each
    // failed lookup writes its own error to the log.
    if (!row) {
        Debug::LogError("Error trying to get order booster with id " + id);
        return nullptr;
    }
    // Two lookups of the same id give two different objects, so compare models by Id and not by
    // reference.
    return New<OrderBoosterStaticModel>(row);
}

List<Ref<IOrderBoosterStaticModel>> OrderBoostersRepository::GetBoosterStaticModels() const {
    // An empty table gives an empty list, not null.
    List<Ref<IOrderBoosterStaticModel>> boosters;
    for (const Ref<OrderBoosterGameStaticModel>& row : _staticModel->orderBoosters.Values()) {
        boosters.Add(New<OrderBoosterStaticModel>(row));
    }
    return boosters;
}

} // namespace game
