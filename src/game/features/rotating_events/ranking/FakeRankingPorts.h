// What the rankings against made-up rivals need of the rest of the game.
#pragma once

#include "engine/tween/Curve.h"
#include "game/base/kernel/collections/Range.h"

namespace game {

struct FakeRankingConstants {
    static constexpr const char* DEFAULT_SETTINGS = "default";
};

/// Which rivals fill a ranking.
class IFakeRankingStaticModel : public virtual Object {
public:
    /// With the player.
    virtual int RankingSize() const = 0;
    virtual List<Range<int>> DifficultyRanges() const = 0;

    /// The kinds of rivals, in order. A factor outside all ranges counts as in the last.
    virtual List<std::string> GetBotsByDifficulty(int difficultyFactor) const = 0;

    /// The place in the list of rivals at which this kind ends.
    virtual int GetBotsAmountByDifficulty(const std::string& botId, int difficultyFactor) const = 0;
};

/// A kind of rival.
class IFakeRankingBotStaticModel : public virtual Object {
public:
    virtual Range<float> Multiplier() const = 0;
    virtual double AverageFinalScore() const = 0;
    virtual Range<int> DelayToUpdateInSeconds() const = 0;
};

/// Reads the rankings' tables. An id that is not there gives nothing.
class IFakeRankingRepository : public virtual Object {
public:
    virtual Ref<IFakeRankingBotStaticModel> GetBotStaticModel(const std::string& id) const = 0;
    virtual Ref<IFakeRankingStaticModel> GetRankingStaticModel(const std::string& id) const = 0;
};

/// Names the entries.
class IFakeRankingNickService : public virtual Object {
public:
    virtual std::string GetUserNick() const = 0;

    /// Like "Ana#0042". A name repeats only when there are too few.
    virtual List<std::string> GetFakeNicks(int amount) const = 0;
};

/// The score that a kind of rival earns by itself as the event goes by.
class IFakeRankingSettingsService : public virtual Object {
public:
    virtual double GetAverageScoreForBot(const std::string& botId, float rotatingEventPercentTime) const = 0;
    virtual double GetAverageScoreForBotNow(const std::string& botId) const = 0;
};

/// Hears what happens to a ranking.
class IFakeRankingEventsEmitter : public virtual Object {
public:
    virtual void OnRankingCreated(const std::string& id) = 0;
    virtual void OnRankingDeleted(const std::string& id) = 0;
    virtual void OnRankingUpdated(const std::string& id) = 0;
};

/// The rivals' names, and how each kind spreads its score over the event.
class FakeRankingSettings : public virtual Object {
public:
    struct BotSetting {
        static void Describe(Type<BotSetting>& type);

        std::string id;
        Curve curve; ///< The share of its final score, by the share of the event that has passed.
    };

    static void Describe(Type<FakeRankingSettings>& type);

    /// That of the kind, or else the "default" one.
    BotSetting FindBotSetting(const std::string& botId) const;

    List<BotSetting> bots;
    std::string names; ///< Separated by commas.
};

/// Binds the services above.
struct FakeRankingServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
