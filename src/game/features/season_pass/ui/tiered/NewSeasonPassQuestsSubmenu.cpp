/*
 * Shows the quests of the pass in three tier widgets and forwards their clicks to the menu
 * service. Setting the page's model gives each tier widget its own model, and a refresh then
 * updates the widgets and the reset timer. While the page ticks, a throttle repeats that refresh
 * about once a second, so progress and time left stay current without work on each frame.
 */
#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/time/Throttle.h"
#include "game/features/prizes/PassTiers.h"
#include "game/features/quests/ui/rows/TierQuestsWidget.h"
#include "game/features/season_pass/ui/SeasonPassMenuBase.h"
#include "game/features/season_pass/ui/tiered/EntryAnimation.h"
#include "game/features/season_pass/ui/tiered/INewSeasonPassMenuUIService.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassQuestsSubmenuUIModel.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

/// The pass's quests, tier by tier.
class NewSeasonPassQuestsSubmenu : public SubMenuView<INewSeasonPassQuestsSubmenuUIModel>,
                                   public IQuestWidgetEventsListener {
public:
    static void Describe(Type<NewSeasonPassQuestsSubmenu>& type);

    void OnClaimQuestButtonClicked(const std::string& questId) override { _service->ClaimQuest(questId); }
    void OnQuestNavigationButtonClicked(const std::string& questId) override { _service->NavigateToQuest(questId); }
    void OnQuestPurchaseTierButtonClicked(const std::string& tierId) override { _service->PurchaseTier(tierId); }

private:
    // The page listens to its tier widgets from the start, whatever model they are given later.
    void InitializeInternal() override {
        SubMenuView::InitializeInternal();
        for (const Ref<TierQuestsWidget>& tier : _tiers) {
            tier->SetListener(this);
        }
    }

    // The tiers are matched by position, so _tiers must hold at least three widgets in the order
    // free, premium, elite.
    void SetDataInternal(const Ref<INewSeasonPassQuestsSubmenuUIModel>& model) override {
        _tiers[0]->SetData(model->TierQuestsModel(PassTiers::Free));
        _tiers[1]->SetData(model->TierQuestsModel(PassTiers::Premium));
        _tiers[2]->SetData(model->TierQuestsModel(PassTiers::Elite));
    }

    void RefreshInternal() override {
        for (const Ref<TierQuestsWidget>& tier : _tiers) {
            tier->Refresh();
        }
        RefreshResetTimer();
    }

    void TickInternal(float deltaTime) override {
        // Advance gathers the frame times and lets a refresh through once its interval of one
        // second has passed.
        if (_refreshThrottle.Advance(deltaTime)) {
            Refresh();
        }
    }
    // Each showing starts from the same scroll position, wherever the player left the list.
    void PreShow() override { _scroll->SetVerticalNormalizedPosition(1); }
    // The entry animation is added to the base class's show sequence, so the usual transition is
    // kept.
    Sequence ShowInternal() override { return _firstTimeAnimation->AddTo(SubMenuView::ShowInternal()); }
    void PreHide() override { _firstTimeAnimation->Retire(); }

    void RefreshResetTimer() {
        // A time of 0 means there is no common reset, and the label is hidden rather than showing
        // an empty countdown.
        _resetTimerLabel->GetNode().SetActive(_model->TimeToReset() > 0);
        _resetTimerLabel->SetText(
            Localization::GetFormatted("UI_QUESTS_RESET_FORMAT", ToPassTime(_model->TimeToReset())));
    }

    Inject<INewSeasonPassMenuUIService> _service;
    List<Ref<TierQuestsWidget>> _tiers; ///< Free, premium and elite.
    Ref<ScrollRect> _scroll;
    Ref<Label> _resetTimerLabel;
    Ref<EntryAnimation> _firstTimeAnimation;
    Throttle _refreshThrottle{/*intervalSeconds=*/1};
};

DESCRIBE(NewSeasonPassQuestsSubmenu) {
    INJECT(_service);
    FIELDS(_scroll, _resetTimerLabel);
    PARTS(_tiers, _firstTimeAnimation);
}

} // namespace game
