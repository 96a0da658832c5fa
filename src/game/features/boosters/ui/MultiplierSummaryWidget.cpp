/*
 * Sums up what raises the player's income: the total multiplier, one row for each active booster
 * group, and the markers for the campaign, the gates and the special research. Refresh rebuilds
 * all of it, while RefreshWidgetsInfo is the light update that moves the countdowns. The light
 * update falls back to a full Refresh when the campaign starts or stops.
 */
#include "game/features/boosters/ui/MultiplierSummaryWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterModel.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(MultiplierSummaryWidget) {
    INJECT(_draftBoosterSystem, _popups, _marketSystem, _premiumResearchSystem, _vipCampaignService);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_globalMultiplierLabel, _emptyMessageLabel, _emptyMessageGroup, _boostersSummaryParent,
           _vipCampaignMultiplier, _vipCampaignMultiplierTimeLabel, _goldenGatesMultiplier, _blackFridayMultiplier,
           _saintValentineMultiplier);
    METHODS(OnInfoButtonClicked);
}

void MultiplierSummaryWidget::Refresh() {
    const float total = _draftBoosterSystem->GetTotalIncomeMultiplier();
    _globalMultiplierLabel->SetText(ToText(total) + "x");
    // A total of 1 changes nothing, so the empty message shows at 1 and hides at, say, 1.5.
    _emptyMessageGroup->SetActive(total <= 1);
    RefreshEmptyMessage();

    _vipCampaignMultiplier->SetMultiplier(_vipCampaignService->GetVideoPowerUpMultiplier());
    // This flag also serves as the memory of the campaign's last known state, which
    // RefreshWidgetsInfo compares with the current one.
    _vipCampaignMultiplier->GetNode().SetActive(_vipCampaignService->IsVipCampaignActive());
    _goldenGatesMultiplier->SetActive(_marketSystem->HasCurrentIslandGates());
    _blackFridayMultiplier->SetActive(_premiumResearchSystem->GetResearchActiveState(eResearchType::BLACK_FRIDAY));
    _saintValentineMultiplier->SetActive(
        _premiumResearchSystem->GetResearchActiveState(eResearchType::SAINT_VALENTINE));
    RefreshWidgetsVisuals();
}

void MultiplierSummaryWidget::RefreshWidgetsVisuals() {
    // Returns the old rows before taking new ones, so that groups which ended leave the list and
    // none appears twice.
    _draftBoosterSummaryWidgets.ReturnAll();
    for (const Ref<DraftBoosterGroupModel>& group : _draftBoosterSystem->GetActiveBoosterGroupModels()) {
        auto& row = _draftBoosterSummaryWidgets.Take(*_gameplayPool, "BoosterSummaryWidget", *_boostersSummaryParent);
        // The listener is set before the refresh below, because a group that has just ended
        // reports it from there.
        row.SetListener(this);
        row.SetData(group);
        row.Refresh();
    }
}

void MultiplierSummaryWidget::RefreshEmptyMessage() {
    _emptyMessageLabel->SetText(Localization::Get(KEY_EMPTY_MESSAGE_WITH_INVENTORY));
}

void MultiplierSummaryWidget::RefreshWidgetsInfo() {
    // Refresh brings the flag in line with the service, so the full rebuild runs once for each
    // change and not on every update.
    if (_vipCampaignMultiplier->GetNode().IsActiveSelf() != _vipCampaignService->IsVipCampaignActive()) {
        Refresh(); // The campaign has begun or ended, which changes the total too.
    }
    // Runs after the possible rebuild, so it goes over the current rows. Each one rewrites its
    // countdown or reports its end to this widget.
    for (const Ref<DraftBoosterSummaryWidget>& row : _draftBoosterSummaryWidgets.All()) {
        row->Refresh();
    }
    const int secondsLeft = _vipCampaignService->GetVideoPowerUpTimeLeft();
    _vipCampaignMultiplierTimeLabel->SetText("+" +
                                             ToShortReadableTime(secondsLeft, 2, TIME_UNIT::SECOND, TIME_UNIT::HOUR));
}

void MultiplierSummaryWidget::OnInfoButtonClicked() {
    _popups->ShowDraftBoosterMultiplierInfoPopup();
}

} // namespace game
