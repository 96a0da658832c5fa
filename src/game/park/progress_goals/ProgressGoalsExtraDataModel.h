#pragma once

#include "game/park/progress_goals/eVideoType.h"

namespace game {

/// Whether time was spent on the event island.
enum class ePlayTimeMode { MAIN, EVENT };
ENUM_NAMES(ePlayTimeMode, MAIN, EVENT);

/// How the player has played since the last report. Times are in seconds.
struct PlayFigures {
    static void Describe(Type<PlayFigures>& type);

    double playtime = 0;
    int sessions = 0;
    int timeTravelUsed = 0;
    int draftBoostersUsed = 0;
    int commonGachaOpen = 0;
    int epicGachaOpen = 0;
    int rareGachaOpen = 0;
    int legendaryGachaOpen = 0;
    int noAdsTemp2h = 0;
    int noAdsTemp24h = 0;
    Map<std::string, int> ridesLevel;
    Map<ePlayTimeMode, double> playtimeMode;
    Map<std::string, int> premiumResearchLevel;
    Map<eVideoType, int> videoRewardId;
    Map<eVideoType, int> videoRewardIdEvent;
    Map<std::string, int> itemId;
    Map<std::string, int> tokenRidesLevel;
    Map<std::string, double> tokenRidesTime;
    Map<std::string, double> moneyEarnedId;
    Map<std::string, int> premiumSpentId;
};

/// A hired manager, in a report.
struct ManagerGoalsModel {
    static void Describe(Type<ManagerGoalsModel>& type);

    int rarity = 0;
    int tier = 0;
    int level = 0;
};

/// What goes with a progress goal: the figures, and the managers as they are at that moment.
struct ProgressGoalsExtraDataModel : PlayFigures {
    static void Describe(Type<ProgressGoalsExtraDataModel>& type);

    ProgressGoalsExtraDataModel() { sessions = 1; }

    Map<std::string, ManagerGoalsModel> managers;
    Map<int, int> managerFragments; ///< By rarity.
    Map<std::string, std::string> ridesManagersAssigned;
};

/// How the player has played one rotating event.
struct ProgressGoalsEventsExtraDataModel {
    static void Describe(Type<ProgressGoalsEventsExtraDataModel>& type);

    int startTimestamp = 0;
    int eventSeenTimestamp = 0;
    int enterTimestamp = 0;
    int eventNumberForPlayer = 0; ///< The only one that outlasts the event.
    int eventStarLevel = 0;
    int eventStarPremium = 0;
    Map<std::string, float> eventRewardPlayTime;
    Map<std::string, double> moneyEarned;
    float playtime = 0;
    float playtimeX2 = 0;
    std::string eventType;
    std::string eventVariant; ///< The token entity that the event's prize levels.
    int premiumStart = 0;
    int premiumEnd = 0;
    double totalUsdStart = 0;
    double totalPurchasesStart = 0;
    Map<std::string, double> purchases;
    double purchaseUsd = 0;
    Map<std::string, double> premiumEarned;
    Map<std::string, double> premiumSpent;
    bool isPayer = false;
    bool payerConverted = false;
    bool isNoAds = false;
    bool noAdsConverted = false;
    int prizeTokensStart = 0;
    int prizeTokensEnd = 0;
    int prizeLevelStart = 0;
    int prizeLevelEnd = 0;
    int tokensEarned = 0;
    Map<eVideoType, double> videoRewardIdEvent;
    int currentIsland = 0;
    int currentEvolution = 0;
    Map<std::string, int> itemsUsed;
    Map<std::string, int> ridesLevel;
    std::string eventId;
    std::string islandId;
};

/// The figures in the save.
class ProgressGoalsExtraDataPersistentModel : public PlayFigures, public virtual Object {
public:
    explicit ProgressGoalsExtraDataPersistentModel(const PlayFigures& figures = {}) : PlayFigures(figures) {}
};

/// The event's figures in the save.
class ProgressGoalsEventExtraDataPersistentModel : public ProgressGoalsEventsExtraDataModel, public virtual Object {
public:
    explicit ProgressGoalsEventExtraDataPersistentModel(const ProgressGoalsEventsExtraDataModel& figures = {})
        : ProgressGoalsEventsExtraDataModel(figures) {}
};

} // namespace game
