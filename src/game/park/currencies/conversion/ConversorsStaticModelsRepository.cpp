/*
 * Finds rows of the conversors table and hands them out behind the IConversorStaticModel
 * interface. A row is found either by its key or by a scan for its pair of resources, then wrapped
 * in a new adapter that forwards to it. Both lookups log a miss and return null, so callers have
 * to check the answer.
 */
#include "game/park/currencies/conversion/ConversorsStaticModelsRepository.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/currencies/conversion/ConversorGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

/// A row of the table, seen as a conversion table.
class ConversorStaticModel : public IConversorStaticModel {
public:
    explicit ConversorStaticModel(const Ref<ConversorGameStaticModel>& record) : _record(record) {}

    const std::string& Id() const override { return _record->id; }
    const std::string& SinkResourceId() const override { return _record->sink_resource_id; }
    const std::string& EarnResourceId() const override { return _record->earn_resource_id; }
    // Returns a reference into the row and not a copy. The adapter holds the row through _record,
    // so keep the adapter while using the list.
    const List<int>& EarnAmountIntervals() const override { return _record->earn_amount_intervals; }
    const List<int>& SinkResourcePerAmountIntervals() const override {
        return _record->sink_resource_per_amount_intervals;
    }

private:
    Ref<ConversorGameStaticModel> _record;
};

} // namespace

DESCRIBE(ConversorsStaticModelsRepository) {
    INJECT(_staticModel);
}

Ref<IConversorStaticModel> ConversorsStaticModelsRepository::GetStaticModel(const std::string& id) const {
    if (const Ref<ConversorGameStaticModel> record = _staticModel->conversors.GetOr(id)) {
        return New<ConversorStaticModel>(record);
    }
    Debug::LogError("Static model not found for conversor " + id);
    return nullptr;
}

Ref<IConversorStaticModel> ConversorsStaticModelsRepository::GetStaticModel(const std::string& sinkId,
                                                                            const std::string& earnId) const {
    // The table is keyed by conversor id, so a pair needs a scan. If two rows had the same pair,
    // the first one reached would be used.
    for (const auto& [id, record] : _staticModel->conversors) {
        // The direction counts: a row that sells B for A does not answer a request to sell A for
        // B.
        if (record->sink_resource_id == sinkId && record->earn_resource_id == earnId) {
            return New<ConversorStaticModel>(record);
        }
    }
    Debug::LogError("Static model not found for conversor earn resoruce " + earnId + " sink resource " + sinkId);
    return nullptr;
}

} // namespace game
