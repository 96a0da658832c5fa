/*
 * Defines seasons and season rewards as interfaces, with implementations that read a shared
 * template on each call. AssociateWith has to supply the template before the other template-backed
 * methods are used. Seasons also hold a list of rewards, which SeasonsWarehouse fills from the
 * rewards warehouse. SeasonSystem then uses the period, pre-season and reward conditions to work
 * out times and prizes.
 */
#pragma once

#include "game/base/data/seasons/SeasonStaticModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

// The names match the text in a template's `mode`, so renaming a value here means changing the
// data too.
enum class ESeasonMode { Synchronous, Asynchronous };
ENUM_NAMES(ESeasonMode, Synchronous, Asynchronous);

// Matched against a template's `start`, which names a period and not a date.
enum class ESeasonPeriod { DAILY, WEEKLY, MONTHLY };
ENUM_NAMES(ESeasonPeriod, DAILY, WEEKLY, MONTHLY);

/// A reward of a season, and who earns it.
class ISeasonReward : public IModel {
public:
    virtual void AssociateWith(const Ref<SeasonRewardStaticModel>& staticModel) = 0;

    // Looked at only when the reward has neither a rating range nor a position. Below 1 it earns
    // nothing.
    virtual int Percentage() const = 0;
    // Counted from 1 and includes all places above it: 3 pays the first three entries. Below 1 it
    // is unused.
    virtual int Position() const = 0;
    // The lowest rating that earns the reward. A value in either bound makes the rating the only
    // test.
    virtual int MinElo() const = 0;
    // Not included in the range: 1000 to 1200 takes 1000 and 1199, but not 1200.
    virtual int MaxElo() const = 0;
    virtual std::string Rank() const = 0;
    virtual std::string GachaId() const = 0;

    // An index beyond the reward's contents gives "none" for a resource, and otherwise 0 or an empty text.
    virtual std::string GetResourceName(int index) const = 0;
    virtual int GetResourceAmount(int index) const = 0;
    virtual std::string GetItemName(int index) const = 0;
    virtual int GetItemAmount(int index) const = 0;
};

/// A ranking season with its rewards.
class ISeason : public IModel {
public:
    virtual void AssociateWith(const Ref<SeasonStaticModel>& staticModel) = 0;

    virtual ESeasonMode Mode() const = 0;
    virtual ESeasonPeriod Period() const = 0;
    virtual bool ReduceEloOnRestart() const = 0;
    // An empty prefix needs care, since every id contains an empty text.
    virtual std::string PrizesPrefix() const = 0;
    virtual std::string MessagesLanguageKey() const = 0;
    virtual bool DeleteRankingOnRestart() const = 0;
    virtual int RestartBaseElo() const = 0;
    virtual float RestartEloFactor() const = 0;
    virtual int RankingsCount() const = 0;
    // Seconds cut from the start of the period. With 3600, a daily season starts at 01:00 and
    // still ends at midnight.
    virtual int PreSeasonDuration() const = 0;
    // Gives an empty text beyond the last name; SeasonSystem skips empty names.
    virtual std::string GetRankingName(int index) const = 0;
    virtual bool IsWeekDayIgnored(int dayIndex) const = 0;

    // The order matters, because the first reward whose condition holds is the one paid.
    virtual const List<Ref<ISeasonReward>>& Rewards() const = 0;
    // Ignores null but does not look for duplicates; callers check HasReward first.
    virtual void AddReward(const Ref<ISeasonReward>& reward) = 0;
    bool HasReward(const Ref<ISeasonReward>& reward) const { return Rewards().Contains(reward); }
    int RewardCount() const { return Rewards().Count(); }
};

/// A reward that reads its template.
class SeasonReward : public ISeasonReward {
public:
    void AssociateWith(const Ref<SeasonRewardStaticModel>& staticModel) override { _template = staticModel; }

    std::string Id() const override { return _template->id; }
    // Writes into the template itself, so whoever else holds that template sees the new id.
    void SetId(const std::string& id) override { _template->id = id; }
    int Percentage() const override { return _template->percent; }
    int Position() const override { return _template->position; }
    int MinElo() const override { return _template->min_elo; }
    int MaxElo() const override { return _template->max_elo; }
    std::string Rank() const override { return _template->rank; }
    std::string GachaId() const override { return _template->gacha; }
    std::string GetResourceName(int index) const override;
    int GetResourceAmount(int index) const override;
    std::string GetItemName(int index) const override;
    int GetItemAmount(int index) const override;

private:
    // Null until AssociateWith is called, and the getters do not check for that.
    Ref<SeasonRewardStaticModel> _template;
};

/// A season that reads its template.
class Season : public ISeason {
public:
    void AssociateWith(const Ref<SeasonStaticModel>& staticModel) override { _template = staticModel; }

    std::string Id() const override { return _template->id; }
    void SetId(const std::string& id) override { _template->id = id; }
    ESeasonMode Mode() const override;
    ESeasonPeriod Period() const override;
    bool ReduceEloOnRestart() const override { return _template->elo_reduction; }
    std::string PrizesPrefix() const override { return _template->prizes_prefix; }
    std::string MessagesLanguageKey() const override { return _template->language_key; }
    bool DeleteRankingOnRestart() const override { return _template->delete_ranking; }
    int RestartBaseElo() const override { return _template->elo_base; }
    float RestartEloFactor() const override { return _template->elo_reduce; }
    int RankingsCount() const override { return _template->ranking_names.Count(); }
    int PreSeasonDuration() const override { return _template->pre_season_duration; }
    std::string GetRankingName(int index) const override;
    bool IsWeekDayIgnored(int dayIndex) const override { return _template->ignore_week_days.Contains(dayIndex); }

    const List<Ref<ISeasonReward>>& Rewards() const override { return _rewards; }
    void AddReward(const Ref<ISeasonReward>& reward) override;

private:
    Ref<SeasonStaticModel> _template;
    // Belongs to the season and not to the template, so associating another template leaves the
    // list as it is.
    List<Ref<ISeasonReward>> _rewards;
};

using SeasonFactory = Factory<Season>;
using SeasonRewardFactory = Factory<SeasonReward>;

// Adds nothing to its base, but gives the container a concrete type to bind as the rewards
// warehouse.
class SeasonRewardsWarehouse : public DataWarehouse<ISeasonReward> {};

/// Gives each season the rewards whose ids contain its prefix.
class SeasonsWarehouse : public DataWarehouse<ISeason> {
public:
    static void Describe(Type<SeasonsWarehouse>& type);

    using DataWarehouse::ResolveReferences;
    // Declaring this overload would hide the base's others of the same name, hence the
    // using-declaration.
    bool ResolveReferences(ISeason& season) override;

private:
    // Has to hold its rewards before a season is resolved, since they are read at that moment.
    Inject<IWarehouse<ISeasonReward>> _rewardsWarehouse;
};

} // namespace game
