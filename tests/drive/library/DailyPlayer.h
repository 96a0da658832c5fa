#pragma once

#include "drive/library/Bot.h"

namespace drive {

/// One day of the daily player's diary. What is held is as of its end.
struct Day {
    std::string stage;
    engine::List<std::string> gains; ///< Rides, stages, managers and event prizes that were new that day.
    engine::List<std::string> tracksFinished;
    engine::List<int> purchases; ///< In each of its visits.
    int gemsEarned = 0;
    int gemsSpent = 0;
    int gems = 0;
    int passPoints = 0;
    double carnivalPoints = 0;
    double duckPoints = 0;
};

/// A bot that lives as players do: four visits of five minutes a day, with videos and earned gems, never paying. It
/// follows the carnival from its second island on and the ducks from its first evolution, each until it has finished
/// their track once, and the carnival for all of the first week. Start it in the morning.
class DailyPlayer {
public:
    static constexpr double VisitSeconds = 300;

    explicit DailyPlayer(Driver& driver) : _driver(driver), _bot(driver, Errands()) {}

    /// Ends with the night's absence.
    const Day& LiveADay();

    const engine::List<Day>& Days() const { return _days; }
    const Bot& Player() const { return _bot; }
    bool HasFinished(const std::string& track) const;

private:
    engine::List<Errand> Errands();
    void Visit();
    void KeepDiary();
    void NoteGain(const std::string& gain);
    void NoteTrack(const std::string& track, bool isFinished);
    double SecondsIntoVisit() const;

    Driver& _driver;
    Bot _bot;
    engine::List<Day> _days;
    engine::List<std::string> _everGained;
    std::optional<int> _lastGems;
    double _visitStart = 0;
    std::string _islandOfArrival;
    bool _hasPlayedDucksThisVisit = false;
};

} // namespace drive
