#pragma once

#include "game/Game.h"

namespace game::modules {

/// The spins that a video pays for, a few times a day.
class VideoDailyCounterSpinUseCases : public virtual Object {
public:
    void TryToCreateCounters();
    bool IsSpinVideoEnabled(const std::string& spinId) const;
    int GetSpinNextTime(const std::string& spinId) const;
    int GetSpinMaxTime(const std::string& spinId) const;
    bool MeetsRequirements(const std::string& spinId) const;
    bool HasSpinsLeftToday(const std::string& spinId) const;
};

} // namespace game::modules
