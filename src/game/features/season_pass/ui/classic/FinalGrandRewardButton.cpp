/*
 * Draws the last reward's button from the current pass and hands a click on it to that pass's
 * controller. The claimed look and the active look are switched separately, so the owner has to
 * set both.
 */
#include "game/features/season_pass/ui/classic/FinalGrandRewardButton.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassEventStaticModel.h"

namespace game {

DESCRIBE(FinalGrandRewardButton) {
    INJECT(_seasonPassSystem, _assetProvider);
    FIELDS(_unclaimedState, _claimedState, _labelIconLabel, _claimRewardLabel, _rewardIcons);
}

void FinalGrandRewardButton::RefreshVisuals() {
    // Call this only while there is a current pass, because the icon's name comes from its static
    // model.
    const Ref<SeasonPassEventModel> pass = _seasonPassSystem->GetCurrentSeasonPass()->Model();
    const std::string iconName = pass->StaticModel()->finalRewardSpinIconName;
    for (const Ref<Image>& icon : _rewardIcons) {
        icon->SetSprite(_assetProvider->ProvideResourceByName(iconName));
    }
}

void FinalGrandRewardButton::SetWidgetClaimedState(bool claimed) {
    _claimedState->SetAlpha(claimed ? 1 : 0);
    _unclaimedState->SetAlpha(claimed ? 0 : 1);
}

void FinalGrandRewardButton::SetWidgetActive(bool active) {
    // The two labels take turns: active gives alphas of 1 and 0, inactive 0 and 1. Only an active
    // button reacts to clicks.
    _claimRewardLabel->SetAlpha(active ? 1 : 0);
    _labelIconLabel->SetAlpha(active ? 0 : 1);
    SetInteractable(active);
}

void FinalGrandRewardButton::ClaimFinalReward() {
    _seasonPassSystem->GetCurrentSeasonPass()->ClaimFinalReward();
}

} // namespace game
