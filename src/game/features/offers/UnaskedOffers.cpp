/*
 * Decides when an offer may open by itself, from times kept in the preferences and from what the
 * player is doing. OnShown and Tick write the times, and HasPassed compares them with the clock.
 * Tick also counts the seconds since the last news or prize. Offers that come too early wait in a
 * list, until TryShowPostponed tries them or a change of island drops them.
 */
#include "game/features/offers/UnaskedOffers.h"

#include "engine/core/Time.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/time/ITimeProvider.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/evolution/ui/WelcomeMenu.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/eResource.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

constexpr int SecondsBetweenOffers = 30 * 60;
constexpr int SecondsBeforeTheSameAgain = 3 * 24 * 3600;

/// Those that fly to a counter.
constexpr eResource Prizes[] = {eResource::MONEY, eResource::GEMS, eResource::DISCOVERY_POINTS,
                                eResource::MINIGAMES_TICKETS};

// Keeps the time of a look at an offer apart from the time it opened unasked.
const std::string Seen = "SEEN_";

std::string KeyOf(const std::string& offerId) {
    return "UNASKED_OFFER_" + offerId;
}

} // namespace

DESCRIBE(UnaskedOffers) {
    INJECT(_time, _marketSystem, _gameplaySystem, _tutorialSystem, _videoAds, _uiSystem, _resourcesCache, _messageBus);
}

bool UnaskedOffers::MayCome() const {
    return HasPassed(SecondsBetweenOffers, AnyOffer);
}

bool UnaskedOffers::MayCome(const std::string& offerId) const {
    // All three must hold: an offer the player looked at ten minutes ago stays away, even if
    // nothing came unasked for a week.
    return MayCome() && !WasJustSeen(offerId) && HasPassed(SecondsBeforeTheSameAgain, offerId);
}

void UnaskedOffers::OnShown(const std::string& offerId) {
    Preferences::SetInt(KeyOf(AnyOffer), _time->Time());
    Preferences::SetInt(KeyOf(offerId), _time->Time());
}

bool UnaskedOffers::WasJustSeen(const std::string& offerId) const {
    return !HasPassed(SecondsBetweenOffers, Seen + offerId);
}

void UnaskedOffers::Initialize() {
    // An expansion's rides are built again without a celebration.
    _messageBus->Subscribe<ShopBuildEvent>({this, [this] { _secondsSinceNews = 0; }});
}

void UnaskedOffers::Tick() {
    const Ref<MarketMenu> menu = _uiSystem->CurrentMenu();
    const std::string offerId = menu ? menu->OfferId() : "";
    if (!offerId.empty() && HasPassed(60, Seen + offerId)) { // A preference is not written in every frame.
        Preferences::SetInt(KeyOf(Seen + offerId), _time->Time());
    }
    _isLookingAtOffers = menu && (_isLookingAtOffers || !offerId.empty());
    const bool isAnythingNew = _isLookingAtOffers || IsShowingNews() || IsShowingPrize();
    // Stays at 0 while something is going on and counts up from its end.
    _secondsSinceNews = isAnythingNew ? 0 : _secondsSinceNews + Time::DeltaTime();
    if (_gameplaySystem->IsChangingIsland()) {
        _postponed.Clear();
    }
}

bool UnaskedOffers::TryShowPostponed() {
    // The list is emptied before the actions run, so one that postpones itself again lands in the
    // new list. MayCome is asked anew each time, since an offer that calls OnShown ends the turn
    // for the others.
    for (const Action<>& tryShow : std::exchange(_postponed, {})) {
        if (MayCome()) {
            tryShow();
        }
    }
    // True means that the pause is running, so call this while MayCome holds if the answer is to
    // mean that an offer opened.
    return !MayCome();
}

bool UnaskedOffers::IsShowingNews() const {
    return _tutorialSystem->IsAnyTutorialRunning() || _marketSystem->IsBuildAnimationOn() ||
           _marketSystem->IsAnyOpeningUnseen() || _gameplaySystem->IsEvolutionAnimationActive() ||
           _gameplaySystem->IsChangingIsland() || _uiSystem->CurrentMenu().As<WelcomeMenu>() ||
           (_gameplaySystem->IsInitialized() && !_gameplaySystem->IsRunning()); // As during a prestige.
}

bool UnaskedOffers::IsShowingPrize() const {
    const auto isFlying = [this](eResource prize) {
        // Less than one whole unit does not count as flying.
        return _resourcesCache->GetCachedAmount(ResourceUtils::ToStaticId(prize)) >= 1;
    };
    return _videoAds->IsShowingVideo() || _gameplaySystem->IsGachaAnimationActive() ||
           (_gameplaySystem->IsInitialized() && std::ranges::any_of(Prizes, isFlying));
}

/// A time ahead of now comes from a clock that has been set back since.
bool UnaskedOffers::HasPassed(int seconds, const std::string& offerId) const {
    const int shownAt = Preferences::GetInt(KeyOf(offerId));
    // Shown at 5000 with the clock now at 4000 counts as passed; the difference alone, -1000,
    // would block the offer until well after the clock had caught up.
    return shownAt > _time->Time() || _time->Time() - shownAt >= seconds;
}

} // namespace game
