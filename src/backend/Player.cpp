/*
 * Changes one player's state in memory and remembers which dynamic records and members were
 * touched. Edits go through `EditRecord` or `EditWhole`, which note the name before handing out
 * the reference; `EditedDynamicData` later collects the current values under those names for the
 * reply.
 */
#include "backend/Player.h"

#include "backend/storage/Changes.h"
#include "engine/core/calendar/Moments.h"

#include <utility>

namespace backend {

void Player::Earn(const std::string& resource, int amount) {
    Require(Holds(resource), Code::UserUnknownResource, "the server does not hold that resource");
    Require(amount >= 0, Code::BadParameters, "the amount is negative");
    // Only the balance is capped here; the statistic is given the full amount. With 2147483600
    // stored, earning 100 leaves 2147483647 and still counts 100 as earned.
    EditProfile().GetOrAdd("resources").Set(resource, CappedSum(AmountOf(resource), amount));
    AddToStatistic("EARNED_" + resource, amount);
}

void Player::Spend(const std::string& resource, int amount, Code whenUncovered) {
    Require(amount >= 0, Code::BadParameters, "the amount is negative");
    Require(amount <= AmountOf(resource), whenUncovered, "the player cannot pay that");
    if (amount > 0) {
        EditProfile().GetOrAdd("resources").Set(resource, AmountOf(resource) - amount);
        AddToStatistic("SPENT_" + resource, amount);
    }
}

Json& Player::EditRecord(const std::string& table, const std::string& id) {
    _editedRecords.Add({table, id});
    return _state.GetOrAdd("dynamicData").GetOrAdd(table).GetOrAdd(id);
}

void Player::RemoveRecord(const std::string& table, const std::string& id) {
    // Without this, `EditedDynamicData` would look up a record that is gone.
    _editedRecords.RemoveAll([&](const auto& edited) { return edited == std::pair(table, id); });
    _state.GetOrAdd("dynamicData").GetOrAdd(table).Remove(id);
}

Json& Player::EditWhole(const std::string& member) {
    _editedMembers.Add(member);
    return _state.GetOrAdd("dynamicData").GetOrAdd(member);
}

void Player::AddToStatistic(const std::string& id, int amount) {
    Json& statistic = EditRecord("statistics", id);
    const int value = CappedSum(IntOf(statistic["int_value"]), amount);
    statistic = Json::MakeObject({{"id", id}, {"int_value", value}, {"string_value", ""}, {"float_value", 0.0}});
}

void Player::TakeBack(const Json& changes) {
    // Undoing comes first because the loop marks only records that still exist afterwards. A
    // change at dynamicData, statistics, EARNED_gems, int_value marks the record EARNED_gems of
    // statistics.
    Undo(changes, _state);
    for (const Json& change : changes.Items()) {
        const List<Json>& path = change["path"].Items();
        if (path.Count() > 2 && path[0] == "dynamicData" && DynamicData()[TextOf(path[1])].Has(TextOf(path[2]))) {
            _editedRecords.Add({TextOf(path[1]), TextOf(path[2])});
        }
    }
}

void Player::SetMomentsBack(int seconds) {
    _state = moments::SetBack(_state, seconds);
}

Json Player::EditedDynamicData() const {
    Json edited = Json::MakeObject();
    for (const auto& [table, id] : _editedRecords) {
        edited.GetOrAdd(table).Set(id, DynamicData()[table][id]);
    }
    // Whole members come last, so they replace a table of the same name that was gathered record
    // by record.
    for (const std::string& member : _editedMembers) {
        edited.Set(member, DynamicData()[member]);
    }
    return edited;
}

int CappedSum(int stored, int added) {
    constexpr int64_t Most = std::numeric_limits<int>::max();
    // Widened before adding, as an int would overflow: 2147483647 + 1 becomes 2147483648 and is
    // cut back to 2147483647.
    return static_cast<int>(std::min(int64_t{stored} + added, Most));
}

} // namespace backend
