#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/RankingUISettings.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubPrizesSubmenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubRankSubmenu.h"
#include "game/hud/MainMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

class QuestRotatingEventHubMenuUIModel : public IQuestRotatingEventHubMenuUIModel, public RotatingEventUIModel {
public:
    Ref<ILegendaryRideEventWidgetUIModel> LegendaryRideModel() const override {
        return _diContainer->Create<LegendaryRideEventWidgetUIModel>(CurrentRideId());
    }

    List<Ref<ISubMenuUIModel>> SubmenuModels() const override {
        return {_diContainer->Create<QuestRotatingEventHubPrizesSubmenuUIModel>(),
                _diContainer->Create<QuestRotatingEventHubQuestsSubmenuUIModel>(),
                _diContainer->Create<QuestRotatingEventHubRankSubmenuUIModel>()};
    }

    int TimeLeft() const override { return CurrentEvent().timeToFinish(); }
    std::string Title() const override { return Localization::Get("UI_QUEST_EVENT_TITLE"); }
    Ref<Sprite> MainIllustration() const override { return _uiService->GetEventBannerSprite(CurrentRideId()); }
    Ref<Sprite> SecondaryIllustration() const override { return _uiService->GetEventRideSprite(CurrentRideId()); }

    std::string RankTabTitle() const override {
        const Ref<IRankingWidgetUIModel> row = LocalRow();
        return Format(Localization::Get("UI_TAB_SUBMENU_RANK_FORMAT"), row ? std::to_string(row->Position()) : "-");
    }

    Ref<Sprite> RankTabIcon() const override {
        const Ref<IRankingWidgetUIModel> row = LocalRow();
        return SpriteNamed("icon_trophy_" + ToLower(EnumName(row ? row->Rank() : eRankingRank::STANDARD)));
    }

private:
    Ref<IRankingWidgetUIModel> LocalRow() const {
        return _diContainer->Create<QuestRotatingEventHubRankSubmenuUIModel>()->LocalRankingModel();
    }
};

class QuestRotatingEventHubMenuUIService : public IQuestRotatingEventHubMenuUIService {
public:
    static void Describe(Type<QuestRotatingEventHubMenuUIService>& type) {
        INJECT(_diContainer, _rotatingEventsService, _rotatingEventQuestsSystem, _rotatingEventUIService, _uiSystem,
               _questGroupRewardService, _rewardsUIService);
    }

    Ref<IQuestRotatingEventHubMenuUIModel> GetMenuUIModel() const override {
        return _diContainer->Create<QuestRotatingEventHubMenuUIModel>();
    }

    void ClaimPrize(const std::string& prizeId) override {
        if (Rewards().CanBeClaimed(prizeId)) {
            Rewards().ClaimReward(prizeId);
        }
    }

    void PurchaseTier(const std::string& tierId) override {
        if (TestABUtils::CarnivalRevamp()) {
            _uiSystem->ShowQuestRotatingEventVipOfferMiniMenu();
        } else {
            _uiSystem->ShowQuestRotatingEventVipOfferMenu();
        }
    }

    void ClaimTierRewards(const std::string& tierId, const Action<>& onClaimSuccess,
                          const Action<>& onClaimFailed) override {
        Rewards().ClaimTierRewards(tierId, onClaimSuccess, onClaimFailed);
    }

    void ClaimQuest(const std::string& questId) override {
        if (_rotatingEventQuestsSystem->CanBeClaimed(questId)) {
            _rotatingEventQuestsSystem->ClaimQuest(questId);
        }
    }

    void ShowLegendaryRideInfo() override {
        _rotatingEventUIService->ShowSpecialRideInfo(_rotatingEventUIService->GetCurrentEventTokenGeneratorId());
    }

    void ClaimQuestSetReward() override {
        _questGroupRewardService->ClaimQuestGroupReward({this, &QuestRotatingEventHubMenuUIService::OnSetClaimed});
    }

    void ShowLevelUpProgressMenu() override { _uiSystem->ShowSkipRotatingEventLevelMenu(); }
    void NavigateToQuest(const std::string& questId) override { _rotatingEventUIService->NavigateToQuest(questId); }
    void ShowQuestRotatingEventInfoMenu() override { _uiSystem->ShowQuestRotatingEventInfoMenu(); }
    void ClaimAllQuest() override { _rotatingEventQuestsSystem->ClaimAllQuest(); }

private:
    IRotatingEventsRewardsSubController& Rewards() const { return *_rotatingEventsService->eventController()->Rewards; }

    void OnSetClaimed(const IRotatingEventQuestGroupRewardService::Prizes& prizes) {
        if (const auto hub = _uiSystem->FindVisibleMenu<QuestRotatingEventHubMenu>()) {
            hub->Refresh();
        }
        _uiSystem->GetMainMenu().RefreshQuestRotatingEventBoard();
        _rewardsUIService->ShowRewards(prizes);
    }

    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IRotatingEventQuestsSystem> _rotatingEventQuestsSystem;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IRotatingEventQuestGroupRewardService> _questGroupRewardService;
    Inject<IRewardsUIService> _rewardsUIService;
};

REGISTER(QuestRotatingEventHubMenuUIModel);
REGISTER(QuestRotatingEventHubMenuUIService);
BIND_UI_SERVICE(IQuestRotatingEventHubMenuUIService, QuestRotatingEventHubMenuUIService);

} // namespace game
