/*
 * Shows one reward of a track in one of four states and handles the tap that claims it. On refresh
 * the widget derives a status from the model, and the state class tied to that status draws it.
 * Three of the states share a base view that fills in icon, scale and description, while the empty
 * state draws none of these. Only the claimable state reacts to taps, either claiming through the
 * rewards service or opening the offers.
 */
#include "game/features/season_pass/ui/classic/SeasonPassRewardWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

namespace {

class SeasonPassRewardStatusViewBase : public StateWidget<IUISeasonPassRewardModel> {
public:
    static void Describe(Type<SeasonPassRewardStatusViewBase>& type) {
        INJECT(_assetProvider);
        FIELDS(_iconImage, _iconDescription, _descriptionLabel);
    }

    void Refresh() override {
        _iconImage->SetSprite(_assetProvider->ProvideResourceByName(_model->Icon()));
        _iconImage->GetNode().SetLocalScale(Vec3(_model->IconScale()));
        _descriptionLabel->SetText(_model->Description());
        const std::string smallIcon = _model->DescriptionIcon();
        _iconDescription->GetNode().SetActive(!smallIcon.empty());
        // The small icon is optional: its sprite is looked up only when the model names one, and
        // otherwise its node is just hidden.
        if (!smallIcon.empty()) {
            _iconDescription->SetSprite(_assetProvider->ProvideResourceByName(smallIcon));
        }
    }

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<Image> _iconImage;
    Ref<Image> _iconDescription;
    Ref<Label> _descriptionLabel;
};

class SeasonPassRewardStatusLock : public StateFor<SeasonPassRewardStatusViewBase, eSeasonPassVisualStatus::LOCK> {};

class SeasonPassRewardStatusClaimed
    : public StateFor<SeasonPassRewardStatusViewBase, eSeasonPassVisualStatus::CLAIMED> {};

// Derives from the plain StateWidget and not from the shared view, so an empty place needs no
// images or label to be bound.
class SeasonPassRewardStatusEmpty
    : public StateFor<StateWidget<IUISeasonPassRewardModel>, eSeasonPassVisualStatus::EMPTY> {};

class SeasonPassRewardStatusToClaim
    : public StateFor<SeasonPassRewardStatusViewBase, eSeasonPassVisualStatus::TO_CLAIM> {
public:
    static void Describe(Type<SeasonPassRewardStatusToClaim>& type) {
        INJECT(_uiSystem, _seasonPassService, _tutorialSystem, _messageBus);
        FIELDS(_mainButton, _claimButton, _lockTab);
    }

    void Refresh() override {
        // The shared view has to be refreshed as well, or the icon and description would keep
        // their previous content.
        StateFor::Refresh();
        _lockTab->SetActive(!IsOwned());
        _claimButton->GetNode().SetActive(IsOwned());
    }

private:
    void SubscribeToEventsInternal() override {
        Listen(_mainButton->onClick, {this, &SeasonPassRewardStatusToClaim::OnClicked});
        // Both buttons run the same handler. The claim button is hidden while the reward is not
        // owned, so the main button is then the one that leads to the offers.
        Listen(_claimButton->onClick, {this, &SeasonPassRewardStatusToClaim::OnClicked});
    }

    // A free reward counts as owned whatever HasPremium says; a premium one only when HasPremium
    // is true.
    bool IsOwned() const { return !_model->IsPremiumReward() || _model->HasPremium(); }

    void OnClicked() {
        // Ownership is asked again at the tap and not taken from the last refresh, so the choice
        // follows the model's present state.
        if (!IsOwned()) {
            _uiSystem->ShowSeasonPassOffersMenu();
            return;
        }
        _seasonPassService->ClaimReward(_model->RewardId());
        // The event goes out after the claim call, and only while a tutorial is running; a
        // listener cannot use it to hear of every claim.
        if (_tutorialSystem->IsAnyTutorialRunning()) {
            _messageBus->Notify(DorodeDavuraRewardClaimEvent{});
        }
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IUISeasonPassRewardsService> _seasonPassService;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IMessageBus> _messageBus;
    Ref<MarketButton> _mainButton;
    Ref<MarketButton> _claimButton;
    Ref<Node> _lockTab;
};

} // namespace

// The state classes sit in an unnamed namespace and cannot be named from another source file, so
// they have to be registered here.
REGISTER(SeasonPassRewardStatusViewBase);
REGISTER(SeasonPassRewardStatusLock);
REGISTER(SeasonPassRewardStatusClaimed);
REGISTER(SeasonPassRewardStatusEmpty);
REGISTER(SeasonPassRewardStatusToClaim);
REGISTER(SeasonPassRewardWidget);

eSeasonPassVisualStatus SeasonPassRewardWidget::Status() const {
    // The order matters: an empty place stays EMPTY even if its goal is reached, and a claimed
    // reward must be caught before the reached test, which would offer it again as TO_CLAIM.
    if (_model->IsEmptyReward()) {
        return eSeasonPassVisualStatus::EMPTY;
    }
    if (_model->IsRewardClaimed()) {
        return eSeasonPassVisualStatus::CLAIMED;
    }
    return _model->IsRewardReached() ? eSeasonPassVisualStatus::TO_CLAIM : eSeasonPassVisualStatus::LOCK;
}

} // namespace game
