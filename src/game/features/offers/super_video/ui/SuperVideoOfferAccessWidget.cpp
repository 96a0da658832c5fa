/*
 * Shows on the HUD whether the super video's spin can be claimed, must be waited for or is done.
 * The UI model works out the state from the use cases at each call, and the widget's refresh turns
 * it into a face and a button that can or can't be pressed. The cooldown face gets a bar whose
 * model reads the remaining seconds itself. Showing and hiding share one flag and one sequence.
 */
#include "game/features/offers/super_video/ui/SuperVideoOfferAccessWidget.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

namespace {

// How long the widget stays as it is after Hide, before its hiding animation starts.
constexpr float LingerSeconds = 0.4f;

} // namespace

DESCRIBE(SuperVideoOfferCooldownProgressBarUIModel) {
    INJECT(_spinUseCases);
}

DESCRIBE(SuperVideoOfferAccessWidgetUIModel) {
    INJECT(_diContainer, _spinUseCases);
}

DESCRIBE(SuperVideoOfferAccessWidget) {
    FIELDS(_animation);
    PARTS(_accessButton);
}

DESCRIBE(SuperVideoOfferAccessBaseState) {
    PARTS(_progressPattern);
}

REGISTER(SuperVideoOfferAccessClaimState);
REGISTER(SuperVideoOfferAccessCompletedState);

DESCRIBE(SuperVideoOfferAccessCooldownState) {
    PARTS(_cooldownProgressBarWidget);
}

double SuperVideoOfferCooldownProgressBarUIModel::CurrentAmount() const {
    return _spinUseCases->GetSpinNextTime(ISuperVideoOfferAccessWidgetUIModel::SpinId);
}

double SuperVideoOfferCooldownProgressBarUIModel::MaxAmount() const {
    return _spinUseCases->GetSpinMaxTime(ISuperVideoOfferAccessWidgetUIModel::SpinId);
}

NumberToText SuperVideoOfferCooldownProgressBarUIModel::NumberToTextMethod() const {
    // The time left falls below 0 once the wait is over, so -5 is written as 0.
    return [](double seconds) { return ToCountdown(std::max(seconds, 0.0)); };
}

SuperVideoOfferAccessWidgetUIModel::eState SuperVideoOfferAccessWidgetUIModel::State() const {
    // A spin without a counter is neither enabled nor at its maximum, and would end up as COOLDOWN
    // below.
    if (!TestABUtils::SuperVideos() || !_spinUseCases->ExistSpinVideo(SpinId)) {
        return eState::COMPLETED;
    }
    if (_spinUseCases->IsSpinVideoEnabled(SpinId)) {
        return eState::CLAIM;
    }
    // COOLDOWN is what remains, so it also covers a spin whose requirements are not met.
    return _spinUseCases->IsInMaxCounter(SpinId) ? eState::COMPLETED : eState::COOLDOWN;
}

Ref<IProgressBarLabelModel> SuperVideoOfferAccessWidgetUIModel::CooldownProgressBarModel() const {
    return _diContainer->Create<SuperVideoOfferCooldownProgressBarUIModel>();
}

void SuperVideoOfferAccessWidget::Show() {
    if (_isVisible) {
        return;
    }
    // Stops a hide that is still under way, which would otherwise switch the node off after it is
    // shown again.
    _sequence.Kill();
    GetNode().SetActive(true);
    _animation->Show();
    _isVisible = true;
}

void SuperVideoOfferAccessWidget::Hide() {
    // Only the first call after a Show goes on, so repeated calls don't start the lingering over.
    if (!std::exchange(_isVisible, false)) {
        return;
    }
    _sequence.Kill();
    _sequence = NewSequence()
                    .SetLink(*this)
                    .AppendInterval(LingerSeconds)
                    .Append(_animation->Hide())
                    .OnComplete({this, [this] { GetNode().SetActive(false); }});
}

GalvoraButton& SuperVideoOfferAccessWidget::AccessButton() const {
    return *_accessButton;
}

void SuperVideoOfferAccessWidget::OnAccessButtonClicked() {
    _listener->OnSuperVideoOfferAccesButtonClicked();
}

void SuperVideoOfferAccessWidget::RefreshInternal() {
    // The button still works during the wait; only COMPLETED turns it off.
    _accessButton->SetInteractable(_model->State() != ISuperVideoOfferAccessWidgetUIModel::eState::COMPLETED);
    SetState(_model->State());
}

void SuperVideoOfferAccessCooldownState::Refresh() {
    ShowModel(*_cooldownProgressBarWidget, _model->CooldownProgressBarModel());
}

} // namespace game
