/*
 * Asks for a review with a popup of two choices and, on acceptance, opens the store's page and
 * notes it in the preferences, which turns ShouldShowReview false.
 */
#include "game/features/offers/review/ReviewFallback.h"

#include "game/base/data/settings/GameSettings.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "platform/device/Device.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

constexpr const char* HasReviewedKey = "HasReviewedTheGame";

} // namespace

DESCRIBE(ReviewFallback) {
    INJECT(_uiSystem, _gameSettings);
}

bool ReviewFallback::ShouldShowReview() const {
    return Preferences::GetInt(HasReviewedKey) == 0;
}

void ReviewFallback::RequestReview() {
    // Acceptance is the one choice given a handler, so a refusal stores nothing and the player can
    // be asked again.
    _uiSystem->Popups->ShowBinaryChoicePopup("REVIEW_TITLE", "REVIEW_DESCRIPTION", {this, &ReviewFallback::OnAccepted});
}

void ReviewFallback::OnAccepted() {
    platform::Device::OpenUrl(_gameSettings->URL_GOOGLE_PLAY);
    Preferences::SetInt(HasReviewedKey, 1);
    _uiSystem->Popups->HideCurrentPopup();
}

} // namespace game
