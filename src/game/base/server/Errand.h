#pragma once

#include "game/Game.h"

namespace game {

/// What the park may be waiting for.
enum class eErrand {
    Answer,  ///< From when the server is asked until its answer has been acted on.
    Outside, ///< The player is in the store, or is shown an ad.
    Rewards, ///< The player is shown what was won, and alone ends that.
    Popup,   ///< The player is kept behind the waiting popup, until what was asked for has been acted on.
};

/// Lives as long as something is under way between the park and the world outside. The player would lose by it if the
/// park ended now, so a restart and a journey wait until nothing is. While an answer is, the park and the server do not
/// agree on what the player has, so a save waits as well. Rewards hold back only a restart.
class Errand {
public:
    /// Without the rewards: whoever waits for these covers the screen.
    static bool IsExchangeUnderWay() { return IsUnderWay(eErrand::Answer) || IsUnderWay(eErrand::Outside); }
    static bool IsUnderWay(eErrand kind);

    explicit Errand(eErrand kind);
    Errand(Errand&& other) noexcept : _kind(std::exchange(other._kind, std::nullopt)) {}
    Errand& operator=(Errand&&) = delete;
    ~Errand();

private:
    std::optional<eErrand> _kind; ///< Empty once it has moved on.
};

} // namespace game
