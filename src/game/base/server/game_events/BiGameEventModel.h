#pragma once

#include "game/Game.h"

namespace game {

/// One thing that happened in the game, with the player's situation, on its way to our own server.
class BiGameEventModel : public virtual Object {
public:
    /// A parameter may be null.
    using Params = Array<std::optional<std::string>>;

    static void Describe(Type<BiGameEventModel>& type);

    bool IsResourceEvent() const { return event_name == "sink" || event_name == "earn"; }
    bool IsInGoalTimeEvent() const { return event_name == "ingoal_time"; }
    bool IsMultipleObjective() const { return event_name == "multiple_objective"; }
    bool IsMergeable() const { return IsResourceEvent() || IsInGoalTimeEvent() || IsMultipleObjective(); }
    bool IsMergeableData() const { return IsMergeable(); }

    /// True for two mergeable records that differ only in their values and their moment.
    bool CanBeMerged(const BiGameEventModel& other) const;
    /// Adds the other's values to these, as far as both have some.
    void Merge(const BiGameEventModel& other);

    std::string event_name;
    int event_time = 0;
    Array<double> event_values;
    Params event_params;
    std::optional<std::string> custom_event_data;
    std::string current_goal;
    Array<std::string> current_subgoals;
    bool noads = false;
    int ads_viewed = 0;
    Array<std::string> player_tags;
    Map<std::string, double> current_resources;

    /// Part of the batch that was last handed to a call.
    bool SendFlagActive = false;
};

/// The player's situation, which the park supplies for the records and the calls that carry them.
class IBiGameEventModelProvider : public virtual Object {
public:
    virtual std::string GetCurrentGoal() = 0;
    virtual List<std::string> GetCurrentSubGoals() = 0;
    virtual bool GetNoAds() = 0;
    virtual int GetAdsViewed() = 0;
    virtual List<std::string> GetPlayerTags() = 0;
    virtual int GetVariant() = 0;
    virtual Map<std::string, double> GetCurrentResources() = 0;

    /// A new record with the situation filled in.
    virtual Ref<BiGameEventModel> CreateDataModelBase() = 0;
    virtual bool ShouldStoreUniqueEvent(const std::string& name) = 0;
};

} // namespace game
