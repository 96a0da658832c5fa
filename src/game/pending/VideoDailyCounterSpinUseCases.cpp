/*
 * Gives the same answers for every spin id: video disabled, requirements unmet, no spins left,
 * both times 0.
 */
#include "game/modules/offers/spins/VideoDailyCounterSpinUseCases.h"

namespace game::modules {

void VideoDailyCounterSpinUseCases::TryToCreateCounters() {}

bool VideoDailyCounterSpinUseCases::IsSpinVideoEnabled(const std::string& spinId) const {
    return false;
}

// A time of 0 doesn't mean that a spin is ready, since HasSpinsLeftToday() still says false.
int VideoDailyCounterSpinUseCases::GetSpinNextTime(const std::string& spinId) const {
    return 0;
}

int VideoDailyCounterSpinUseCases::GetSpinMaxTime(const std::string& spinId) const {
    return 0;
}

bool VideoDailyCounterSpinUseCases::MeetsRequirements(const std::string& spinId) const {
    return false;
}

bool VideoDailyCounterSpinUseCases::HasSpinsLeftToday(const std::string& spinId) const {
    return false;
}

} // namespace game::modules
