/*
 * Wraps a machine's data record and picks the spin for a given number of launches.
 */
#include "game/features/gachapon/GachaponStaticModel.h"

#include "game/features/gachapon/GachaponGameStaticModel.h"

namespace game {

GachaponStaticModel::GachaponStaticModel(Ref<GachaponGameStaticModel> record) : _record(std::move(record)) {}

int GachaponStaticModel::Cost() const {
    return _record->cost;
}

int GachaponStaticModel::GachaponTicketsAmountGenerated() const {
    return _record->gachapon_tickets_amount_generated;
}

float GachaponStaticModel::GachaponTicketsGenerationIntervalSeconds() const {
    return _record->gachapon_tickets_generation_interval_seconds;
}

int GachaponStaticModel::MaxGachaponTicketsAmount() const {
    return _record->max_gachapon_tickets_amount;
}

std::string GachaponStaticModel::GetSpinId(int gachaponLaunchedCount) const {
    // The first limit not below the count wins, so the limits should ascend. With limits 0 and 2
    // and forced spins A and B, count 0 gives A, counts 1 and 2 give B, and count 3 falls back to
    // spinId.
    const int position =
        _record->index_forced_gacha_ids.FindIndex([&](int lastCount) { return lastCount >= gachaponLaunchedCount; });
    if (position < 0) {
        return _record->spinId;
    }
    const List<std::string>& forced = _record->forced_gacha_ids;
    // With fewer spins than limits, the last spin serves the remaining positions.
    return forced.IsEmpty() ? "" : forced[std::min(position, forced.Count() - 1)];
}

} // namespace game
