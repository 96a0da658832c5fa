#pragma once

#include "game/Game.h"

namespace game {

class ITimeProvider;

/// Keeps the offers rare that open by themselves: one in a while, whoever makes it, and each one only every few days,
/// also across restarts. All of them can be found on the HUD and in the shop.
class UnaskedOffers : public virtual Object {
public:
    static void Describe(Type<UnaskedOffers>& type);

    /// Whether the last one was long enough ago.
    bool MayCome() const;
    bool MayCome(const std::string& offerId) const;
    /// Other interruptions leave the player a moment after an offer.
    bool HasJustCome() const { return !HasPassed(SecondsOfRest, AnyOffer); }
    void OnShown(const std::string& offerId);

private:
    static constexpr int SecondsOfRest = 90;
    static constexpr const char* AnyOffer = "ANY";

    bool HasPassed(int seconds, const std::string& offerId) const;

    Inject<ITimeProvider> _time;
};

} // namespace game
