/*
 * Decides whether the player gets the survey, and carries it through to the caller's callback.
 * `Initialize` starts the loading of the pictures ahead of time, and `ShowPopup` shows them if
 * they are ready by then. The menu reports back through the two listener methods, and an answer
 * ends on the same path as a close. When the survey cannot be shown the callback still runs, so
 * the caller can go on.
 */
#include "game/features/survey/SurveyPopupSystem.h"

#include "game/features/survey/GalvoraSurveyPopupConfigProvider.h"
#include "game/features/survey/GalvoraSurveyPopupUserDataProvider.h"
#include "game/features/survey/SurveyPopupAnalyticsService.h"
#include "game/features/survey/SurveyPopupMenu.h"
#include "game/features/survey/SurveyPopupPreferencesDataProvider.h"
#include "game/features/survey/SurveyPopupTextureProvider.h"

namespace game {

DESCRIBE(SurveyPopupSystem) {
    INJECT(_popup, _configProvider, _persistentDataProvider, _userDataProvider, _analyticsService, _textureProvider);
}

void SurveyPopupSystem::Initialize() {
    if (!MustBeShown()) {
        Dispose();
        return;
    }
    _textureProvider->Initialize(_configProvider);
    _textureProvider->LoadRaws();
    _popup->Initialize(this);
}

void SurveyPopupSystem::ShowPopup(const Action<>& endCallback) {
    // Asked again, as the configuration or the shown mark may have changed since `Initialize`.
    if (!MustBeShown() || !_textureProvider->Ready()) {
        endCallback();
        return;
    }
    // Set before `Show`, because a `Show` that fails calls `OnPopupClosed` at once, and that reads
    // it.
    _endCallback = endCallback;
    if (_popup->Show(_textureProvider->GetTextures())) {
        // Showing is what counts: a survey closed without an answer is not offered again.
        _persistentDataProvider->MarkAsShown(_configProvider->SurveyId());
        _analyticsService->SendShownAnalytic(_configProvider->SurveyId());
    }
}

void SurveyPopupSystem::OnOptionSelected(const std::string& option) {
    _analyticsService->SendOptionSelectedAnalytic(_configProvider->SurveyId(), option);
    OnPopupClosed();
}

void SurveyPopupSystem::OnPopupClosed() {
    // Copied first, since `Dispose` empties the field before the callback runs.
    const Action<> endCallback = _endCallback;
    HidePopup();
    Dispose();
    endCallback();
}

bool SurveyPopupSystem::MustBeShown() const {
    const std::string id = _configProvider->SurveyId();
    return !id.empty() && !_persistentDataProvider->AlreadyShown(id) &&
           _configProvider->SurveyShowInCountries().Contains(_userDataProvider->Country()) &&
           _userDataProvider->GameplayDay() >= _configProvider->SurveyShowOnDay();
}

void SurveyPopupSystem::Dispose() {
    _endCallback = {};
    _textureProvider->Dispose();
    _popup->Dispose();
}

} // namespace game
