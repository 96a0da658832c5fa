/*
 * Reads seasons and their rewards out of their templates, and links the two when a season's
 * references are resolved.
 */
#include "game/base/data/seasons/Season.h"

#include "game/base/kernel/format/StringExtensions.h"

namespace game {

namespace {

// The fallback's type is kept out of deduction, so T comes from the list alone and a literal such
// as "none" converts to std::string.
template <class T>
T EntryOr(const List<T>& entries, int index, std::type_identity_t<T> fallback) {
    return entries.HasIndex(index) ? entries[index] : fallback;
}

} // namespace

std::string SeasonReward::GetResourceName(int index) const {
    return EntryOr(_template->resources, index, "none");
}

int SeasonReward::GetResourceAmount(int index) const {
    return EntryOr(_template->amounts, index, 0);
}

std::string SeasonReward::GetItemName(int index) const {
    return EntryOr(_template->items, index, "");
}

int SeasonReward::GetItemAmount(int index) const {
    return EntryOr(_template->item_amounts, index, 0);
}

ESeasonMode Season::Mode() const {
    return ToEnum(_template->mode, ESeasonMode::Synchronous);
}

ESeasonPeriod Season::Period() const {
    return ToEnum(_template->start, ESeasonPeriod::DAILY);
}

std::string Season::GetRankingName(int index) const {
    return EntryOr(_template->ranking_names, index, "");
}

void Season::AddReward(const Ref<ISeasonReward>& reward) {
    if (reward) {
        _rewards.Add(reward);
    }
}

DESCRIBE(SeasonsWarehouse) {
    INJECT(_rewardsWarehouse);
}

bool SeasonsWarehouse::ResolveReferences(ISeason& season) {
    for (const Ref<ISeasonReward>& reward : _rewardsWarehouse->All()) {
        // The prefix may stand anywhere in the id: "gold" matches both "gold_1" and "old_gold".
        // The HasReward check keeps a second resolve from adding duplicates.
        if (Contains(reward->Id(), season.PrizesPrefix()) && !season.HasReward(reward)) {
            season.AddReward(reward);
        }
    }
    return true;
}

} // namespace game
