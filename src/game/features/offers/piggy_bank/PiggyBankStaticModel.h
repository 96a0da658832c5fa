/*
 * Holds the rules of a piggy bank as plain data and hands them out through the read-only
 * interface. Some of the lists belong together by index and must keep the same order.
 */
#pragma once

#include "game/features/offers/piggy_bank/IPiggyBankStaticModel.h"

namespace game {

/// How a piggy bank fills, how long it is on offer, and what it costs.
class PiggyBankStaticModel : public IPiggyBankStaticModel {
public:
    static void Describe(Type<PiggyBankStaticModel>& type);

    const List<int>& Multipliers() const override { return multipliers; }
    int PrizePerVideo() const override { return prize_per_video; }
    int CooldownHours() const override { return cooldown_hours; }
    const List<int>& ExtraByLevel() const override { return extra_by_level; }
    const List<std::string>& GoalParameter() const override { return goal_parameter; }
    const List<double>& GoalValue() const override { return goal_value; }
    const List<std::string>& InApps() const override { return inapps; }
    int MaximumAmount() const override { return maximum_amount; }
    int MinimumAmount() const override { return minimum_amount; }
    int ValidityHours() const override { return validity_hours; }

    std::string id;
    int minimum_amount = 0;
    int maximum_amount = 0;
    // Indexed by level; its length sets the highest level.
    Array<int> extra_by_level;
    int validity_hours = 0;
    int cooldown_hours = 0;
    // Entry i multiplies the amount for the pack sold as entry i of `inapps`.
    Array<int> multipliers;
    Array<std::string> inapps;
    int prize_per_video = 0;
    // Compared with the value at the same index of `goal_value`; the shorter list sets how many
    // goals count.
    Array<std::string> goal_parameter;
    Array<double> goal_value;
};

} // namespace game
