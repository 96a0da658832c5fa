#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class GameplaySystem;
class IMessageBus;
class IResourcesCacheService;
class ITimeProvider;
class MarketSystem;
class TutorialSystem;
class VideoAdSystem;

/// Keeps the offers rare that open by themselves: one in a while, whoever makes it, and each one only every few days,
/// also across restarts. All of them can be found on the HUD and in the shop.
class UnaskedOffers : public IInitializable, public ITickable {
public:
    static void Describe(Type<UnaskedOffers>& type);

    /// Whether the last one was long enough ago.
    bool MayCome() const;
    bool MayCome(const std::string& offerId) const;
    /// Other interruptions leave the player a moment after an offer.
    bool HasJustCome() const { return !HasPassed(SecondsOfRest, AnyOffer); }
    void OnShown(const std::string& offerId);
    /// Also if the player has opened it himself.
    bool WasJustSeen(const std::string& offerId) const;

    /// What the player came for is under way, or has just ended: a lesson, a ride's opening, an expansion, a journey, a
    /// video or a prize. No offer covers it, or follows at its heels.
    bool IsAnythingNew() const { return _secondsSinceNews < SecondsToEnjoy; }
    /// Keeps an offer for which it is too early. `tryShow` opens it if it is still due.
    void Postpone(const Action<>& tryShow) { _postponed.Add(tryShow.Weakly()); }
    /// Now is the time for the first of those that are due. The others are dropped.
    bool TryShowPostponed();

    void Initialize() override;
    void Tick() override;

private:
    static constexpr int SecondsOfRest = 90;
    static constexpr float SecondsToEnjoy = 20;
    static constexpr const char* AnyOffer = "ANY";

    bool HasPassed(int seconds, const std::string& offerId) const;
    bool IsShowingNews() const;
    bool IsShowingPrize() const;

    Inject<ITimeProvider> _time;
    Inject<MarketSystem> _marketSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<VideoAdSystem> _videoAds;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<IMessageBus> _messageBus;

    float _secondsSinceNews = SecondsToEnjoy;
    bool _isLookingAtOffers = false; ///< Until the last menu closes, as after a look into the shop.
    List<Action<>> _postponed;
};

} // namespace game
