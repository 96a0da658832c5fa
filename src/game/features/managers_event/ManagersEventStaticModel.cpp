/*
 * Gives read access to one row of the managers events table without exposing the row's type. Each
 * getter reads straight from the shared record, so nothing is computed or cached here.
 */
#include "game/features/managers_event/ManagersEventStaticModel.h"

#include "game/features/managers_event/ManagersEventGameStaticModel.h"

namespace game {

// The record must not be null. ManagersEventsRepository checks this before it builds a model.
ManagersEventStaticModel::ManagersEventStaticModel(Ref<ManagersEventGameStaticModel> record)
    : _record(std::move(record)) {}

std::string ManagersEventStaticModel::Id() const {
    return _record->id;
}

List<int> ManagersEventStaticModel::PointsPerClient() const {
    return _record->points_per_client_rarity;
}

float ManagersEventStaticModel::SpecialClientBaseProbability() const {
    return _record->special_client_base_probability;
}

std::string ManagersEventStaticModel::FastTicketsInApp() const {
    return _record->fast_tickets_inapp;
}

std::string ManagersEventStaticModel::DoubleGachaponInApp() const {
    return _record->double_gachapon_inapp;
}

} // namespace game
