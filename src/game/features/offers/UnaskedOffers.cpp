#include "game/features/offers/UnaskedOffers.h"

#include "game/base/kernel/time/ITimeProvider.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

constexpr int SecondsBetweenOffers = 30 * 60;
constexpr int SecondsBeforeTheSameAgain = 3 * 24 * 3600;

std::string KeyOf(const std::string& offerId) {
    return "UNASKED_OFFER_" + offerId;
}

} // namespace

DESCRIBE(UnaskedOffers) {
    INJECT(_time);
}

bool UnaskedOffers::MayCome() const {
    return HasPassed(SecondsBetweenOffers, AnyOffer);
}

bool UnaskedOffers::MayCome(const std::string& offerId) const {
    return MayCome() && HasPassed(SecondsBeforeTheSameAgain, offerId);
}

void UnaskedOffers::OnShown(const std::string& offerId) {
    Preferences::SetInt(KeyOf(AnyOffer), _time->Time());
    Preferences::SetInt(KeyOf(offerId), _time->Time());
}

/// A time ahead of now comes from a clock that has been set back since.
bool UnaskedOffers::HasPassed(int seconds, const std::string& offerId) const {
    const int shownAt = Preferences::GetInt(KeyOf(offerId));
    return shownAt > _time->Time() || _time->Time() - shownAt >= seconds;
}

} // namespace game
