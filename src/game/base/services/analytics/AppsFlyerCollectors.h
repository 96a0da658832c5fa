#pragma once

#include "game/Game.h"

namespace game {

class IGameDynamicModel;
class UserModel;

/// Tells the attribution service which groups the player belongs to.
class IAppsFlyerPlayerTagCollector : public virtual Object {
public:
    virtual std::string GetPlayerTag1() const = 0;
    virtual std::string GetPlayerTag2() const = 0;
    virtual std::string GetPlayerTag3() const = 0;
    virtual std::string GetPlayerTag4() const = 0;
};

/// Tells the attribution service how far the player has come.
class IAppsFlyerProgressCollector : public virtual Object {
public:
    virtual std::string GetCurrentGoal() const = 0;
};

/// Tells the attribution service what the player has bought, earned and watched.
class IAppsFlyerStatisticsCollector : public virtual Object {
public:
    virtual float GetFirstVersion() const = 0;
    virtual int GetTotalPurchases() const = 0;
    virtual int GetTotalSessions() const = 0;
    virtual int GetBoughtGems() const = 0;
    virtual int GetEarnedGems() const = 0;
    virtual int GetSpentGems() const = 0;
    virtual int GetAdsViewed() const = 0;
    virtual float GetTotalUsd() const = 0;
};

/// Reads the server's statistics of the player. A missing one counts as 0.
class AppsFlyerStatisticsCollector : public IAppsFlyerStatisticsCollector {
public:
    static void Describe(Type<AppsFlyerStatisticsCollector>& type);

    float GetFirstVersion() const override { return GetFloatStat("FIRST_CLIENT_VERSION"); }
    int GetTotalPurchases() const override { return GetIntStat("TOTAL_PURCHASES"); }
    int GetTotalSessions() const override { return GetIntStat("NUM_SESSIONS"); }
    int GetBoughtGems() const override { return GetIntStat("BOUGHT_gems"); }
    int GetEarnedGems() const override { return GetIntStat("EARNED_gems"); }
    int GetSpentGems() const override { return GetIntStat("SPENT_gems"); }
    int GetAdsViewed() const override { return GetIntStat("VIEWED_ADS"); }
    float GetTotalUsd() const override { return GetFloatStat("TOTAL_USD"); }
    std::string GetStringStat(const std::string& id, const std::string& defaultValue = {}) const;

private:
    int GetIntStat(const std::string& id) const;
    float GetFloatStat(const std::string& id) const;

    Inject<IGameDynamicModel> _dynamicModel;
};

/// The usual tags: only the player's A/B test and variant.
class AppsFlyerPlayerTagCollector : public IAppsFlyerPlayerTagCollector {
public:
    static void Describe(Type<AppsFlyerPlayerTagCollector>& type);

    std::string GetPlayerTag1() const override;
    std::string GetPlayerTag2() const override { return {}; }
    std::string GetPlayerTag3() const override { return {}; }
    std::string GetPlayerTag4() const override { return {}; }

private:
    Inject<UserModel> _userModel;
};

} // namespace game
