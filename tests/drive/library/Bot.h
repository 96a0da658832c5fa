#pragma once

#include "drive/library/Errands.h"
#include "engine/core/Map.h"

namespace drive {

/// The bot's stay in one evolution of one island. Times are seconds of play since the bot began.
struct Stage {
    std::string island;
    int evolution = 0;
    double start = 0;
    double end = 0;
    double longestLull = 0; ///< With nothing to buy or claim.
    int purchases = 0;
    int misses = 0; ///< Purchases whose button it did not reach.
    int mostVisitors = 0;
    engine::Map<std::string, double> ridesOpenedAt;
};

/// A simple player, who measures the economy's rhythm. It claims whatever is ready, hires managers, works orders,
/// buys the cheapest thing with a weakness for new rides and for what the quests ask, and saves up once the next
/// evolution or island is near. It reads the park's numbers directly but acts by touches, spends no gems, watches no
/// videos and is never away.
class Bot {
public:
    explicit Bot(Driver& driver) : _driver(driver), _hands(driver) {}

    /// Plays until the condition holds. False when it still does not after that long.
    bool PlayUntil(const std::function<bool()>& condition, double mostSeconds);
    void Play(double seconds);

    double SecondsPlayed() const;
    std::optional<double> FirstPurchaseAt() const { return _firstPurchaseAt; }
    const engine::List<Stage>& Stages() const { return _stages; }

    /// What stands between the player and the next stage, for the message of a run that has got stuck.
    static std::string DescribePark();

private:
    void TakeTurn();
    void UpdateStage();
    bool Claim();
    bool RunErrand();
    bool MoveOn();
    void Shop();
    void EndLull();

    Driver& _driver;
    BotHands _hands;
    engine::List<Errand> _errands = FreeErrands();
    engine::Map<std::string, double> _errandsPutOffUntil;
    std::optional<double> _startTime;
    std::optional<double> _firstPurchaseAt;
    double _lullStart = 0;
    std::string _lastZone;
    engine::List<Stage> _stages;
};

} // namespace drive
