#pragma once

#include "game/ui/buttons/MarketButton.h"

namespace game {

class IAssetProvider;
class ISeasonPassEventSystem;

/// The button of the season pass's last reward.
class FinalGrandRewardButton : public MarketButton {
public:
    static void Describe(Type<FinalGrandRewardButton>& type);

    void Initialize() {}
    void SuscribeToEvents() { onClick.Add({this, &FinalGrandRewardButton::ClaimFinalReward}); }
    void UnSuscribeToEvents() { onClick.Remove({this, &FinalGrandRewardButton::ClaimFinalReward}); }

    void RefreshVisuals();
    void SetWidgetClaimedState(bool claimed);

    /// An active one invites the player to claim it.
    void SetWidgetActive(bool active);
    void ClaimFinalReward();

private:
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IAssetProvider> _assetProvider;
    Ref<CanvasGroup> _unclaimedState;
    Ref<CanvasGroup> _claimedState;
    Ref<CanvasGroup> _labelIconLabel;
    Ref<CanvasGroup> _claimRewardLabel;
    Array<Ref<Image>> _rewardIcons;
};

} // namespace game
