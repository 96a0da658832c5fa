#pragma once

#include "drive/library/Errands.h"
#include "drive/library/IncomeMeter.h"

namespace drive {

/// The bot's stay in one evolution of one island. Times are seconds since the bot began.
struct Stage {
    std::string island;
    int evolution = 0;
    double start = 0;
    double end = 0;
    double longestLull = 0; ///< With nothing to buy or claim.
    int purchases = 0;
    int misses = 0; ///< Purchases whose button it did not reach.
    int mostVisitors = 0;
    Income income;
    engine::Map<std::string, double> ridesOpenedAt;
};

/// A menu or an ad that the bot found in its way.
struct Interruption {
    static constexpr const char* Ad = "Ad";

    std::string name;
    double time = 0;
};

/// A simple player, who measures the economy. It claims whatever is ready, runs its errands, buys what adds the most
/// income for its price, with a weakness for what the quests ask, and saves up once nothing would bring the next
/// evolution or island nearer. It reads the park's numbers directly but acts by touches. With the usual errands it
/// spends no gems and watches no videos. With GALVORA_PICTURES=folder it writes a picture of every interruption.
class Bot {
public:
    explicit Bot(Driver& driver, engine::List<Errand> errands = FreeErrands())
        : _driver(driver), _hands(driver), _errands(std::move(errands)) {}

    /// Plays until the condition holds. False when it still does not after that long.
    bool PlayUntil(const std::function<bool()>& condition, double mostSeconds);
    void Play(double seconds);

    double SecondsPlayed() const;
    std::optional<double> FirstPurchaseAt() const { return _firstPurchaseAt; }
    /// In the order in which they began. An event's island is one stage, however often it is visited.
    const engine::List<Stage>& Stages() const { return _stages; }
    const engine::List<Interruption>& Interruptions() const { return _interruptions; }
    /// How often each errand has come to nothing.
    const engine::Map<std::string, int>& FailedErrands() const { return _failedErrands; }

    /// What stands between the player and the next stage, for the message of a run that has got stuck.
    static std::string DescribePark();

private:
    void TakeTurn();
    bool ClearTheWay();
    void TakePicture(const Interruption& interruption);
    Stage& CurrentStage();
    void UpdateStage();
    bool Claim();
    bool RunErrand(bool isUrgent);
    bool MoveOn();
    void Shop();
    void EndLull();

    Driver& _driver;
    BotHands _hands;
    IncomeMeter _meter;
    engine::List<Errand> _errands;
    engine::Map<std::string, double> _errandsPutOffUntil;
    engine::Map<std::string, int> _failedErrands;
    std::optional<double> _startTime;
    std::optional<double> _firstPurchaseAt;
    double _nextLookAtErrands = 0;
    double _lullStart = 0;
    std::string _lastZone;
    std::string _lastInterruption;
    engine::List<Stage> _stages;
    engine::List<Interruption> _interruptions;
};

} // namespace drive
