#pragma once

#include "drive/library/Driver.h"

#include <random>
#include <set>

namespace support {

/// Plays without a plan: taps, holds, drags, back keys and absences. Now and then it is given money, so that it also
/// comes to the later menus, evolutions and islands.
class RandomPlayer {
public:
    explicit RandomPlayer(unsigned seed) : _chance(seed) {}

    /// Makes one input, and lets a moment pass.
    void Act(drive::Driver& game);

    /// Notes which menus are open, as `Act` does after each input.
    void LookAround(const drive::Driver& game);

    /// Leaves whatever is open as a player would. False when the park does not take taps again within some minutes.
    bool ReturnToPark(drive::Driver& game);

    /// What keeps the player from the park; empty when nothing does.
    static std::string Obstacle(const drive::Driver& game);

    /// From the park, it sometimes gets the next evolution or island for free, or travels to an island that it owns.
    void MaybeMoveOn();

    /// The last inputs, for the message of a failure.
    std::string RecentInputs() const;

    /// How far it has come, and which menus it has never seen.
    std::string Summary() const;
    engine::List<std::string> MenusNeverSeen() const;

private:
    int Below(int bound) { return static_cast<int>(_chance() % bound); }
    engine::Vec2 AnyPoint();

    void MakeInput(drive::Driver& game);
    void TouchOneOf(drive::Driver& game, const engine::List<drive::Target>& targets);
    engine::List<drive::Target> LeastTouched(const engine::List<drive::Target>& targets);
    double SecondsUntilShortlyBeforeADeadline();
    void ReceiveGift();
    void Note(std::string input);

    std::mt19937 _chance;
    int _inputs = 0;
    engine::List<std::string> _recentInputs;
    std::map<std::string, int> _touchesByPath;
    std::set<std::string> _menusSeen;
    std::set<std::string> _parksSeen;
};

} // namespace support
