/*
 * Runs the consent step as a task in which each path ends in Complete. A player with a local user
 * id finishes at once; for others the consent information is updated first, and the form is
 * requested only if that succeeded.
 */
#include "game/base/services/consent/TaskConsentForm.h"

#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/services/consent/ConsentErrorPopup.h"
#include "platform/kits/ConsentKit.h"

namespace game {

using platform::ConsentKit;
using ConsentAnswer = Action<ConsentKit::Failure>;

DESCRIBE(TaskConsentForm) {
    INJECT(_staticModel);
    OPTIONAL_FIELDS(_errorPopupTemplate, _errorPopup);
    METHODS(OnCloseButton);
}

void TaskConsentForm::DoStart() {
    if (const bool isReturningPlayer = !_staticModel->LocalUserId().empty(); isReturningPlayer) {
        Complete();
        return;
    }
    constexpr bool IsUnderAgeOfConsent = false;
    ConsentKit::Default().UpdateConsentInformation(
        IsUnderAgeOfConsent, ConsentAnswer(this, &TaskConsentForm::OnConsentInformationUpdated).Weakly());
}

void TaskConsentForm::OnConsentInformationUpdated(const std::optional<std::string>& failure) {
    if (failure) {
        Complete();
        return;
    }
    // Complete is itself the answer, so the task ends whether or not the form reports a failure.
    ConsentKit::Default().ShowFormIfRequired(ConsentAnswer(this, &Task::Complete).Weakly());
}

void TaskConsentForm::OnCloseButton() {
    // The popup is an optional field and may be absent.
    if (_errorPopup) {
        _errorPopup->SetActive(false);
    }
    Complete();
}

} // namespace game
