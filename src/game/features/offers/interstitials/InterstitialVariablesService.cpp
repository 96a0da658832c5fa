/*
 * Answers when an ad may interrupt the player. The waiting times come from the market's current
 * evolution model and a dynamic variable, and the veto from the tutorials, the gameplay system,
 * the recent offers and the first big ride. Nothing is cached, so an answer holds for the moment
 * of the call and can change when the player moves to another island.
 */
#include "game/features/offers/interstitials/InterstitialVariablesService.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/services/video/IVideoAdProvider.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/offers/UnaskedOffers.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"

namespace game {

namespace {

constexpr int DefaultSecondarySeconds = 120;
constexpr const char* FirstBigRide = "ROLLER_COASTER";

} // namespace

DESCRIBE(InterstitialVariablesService) {
    INJECT(_marketSystem, _gameDynamicModel, _videoSkipService, _tutorialSystem, _gameplaySystem, _unaskedOffers);
}

float InterstitialVariablesService::GetInterstitialMinTime() const {
    return _marketSystem->CurrentEvolutionModel()->minTimeInterstitial;
}

float InterstitialVariablesService::GetInterstitialExtraTimeAfterInterstitial() const {
    return _marketSystem->CurrentEvolutionModel()->extraTimeInterstitial;
}

int InterstitialVariablesService::GetSecondaryInterstitialMinTime() const {
    // The variable is read as a long and narrowed to int, with 120 seconds as the default handed
    // in.
    return static_cast<int>(_gameDynamicModel->GetVariableLong(VideoAdsConstants::MIN_SECONDARY_INTERSTITIAL_TIME,
                                                               DefaultSecondarySeconds));
}

bool InterstitialVariablesService::HasNoAds() const {
    return _videoSkipService->ShouldSkipVideo();
}

bool InterstitialVariablesService::MeetRequirements() const {
    return !IsBeginner() && !IsHostAboutToSpeak() && !_unaskedOffers->HasJustCome() &&
           !_gameplaySystem->IsGachaAnimationActive();
}

/// The tutorials wait until the greetings are over, so an ad does too.
bool InterstitialVariablesService::IsHostAboutToSpeak() const {
    // Three states block an ad: the tutorial system is not active yet, a tutorial is running, or
    // one is due but has not begun. The last closes the gap between two tutorials.
    return !_tutorialSystem->AreTutorialSystemActive() || _tutorialSystem->IsAnyTutorialRunning() ||
           _tutorialSystem->ShouldStartAnyTutorial();
}

bool InterstitialVariablesService::IsBeginner() const {
    // The ride is asked about on the main island alone, so a player on another island is never a
    // beginner.
    if (_marketSystem->Model()->currentIslandId != GameplaySystem::MAIN_ISLAND_ID) {
        return false;
    }
    const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(FirstBigRide);
    // A missing model counts as not built, and the null test has to come first because the model
    // is passed on.
    return !ride || !_marketSystem->HasGeneratorEverBeenBuilt(ride);
}

} // namespace game
