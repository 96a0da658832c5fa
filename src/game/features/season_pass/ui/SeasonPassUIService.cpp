/*
 * Builds the season pass models for the HUD, the shop and the quest menu, reports visits to the
 * menu and carries out what the player asks of a quest. Models are created through the container
 * at each call. Claims and removals go through Ask, which runs a use case under the waiting
 * service; its answer arrives in OnAnswered, which refreshes the menu or shows an error. The go
 * button skips that path and leads straight to navigation.
 */
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassConstants.h"
#include "game/features/season_pass/quests/SeasonPassQuestsUseCases.h"
#include "game/features/season_pass/ui/ISeasonPassUIService.h"
#include "game/features/season_pass/ui/offers/MainMenuNewSeasonPassOffersWidget.h"
#include "game/features/season_pass/ui/shop/SeasonPassShopOfferModels.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

class SeasonPassUIService : public ISeasonPassUIService {
public:
    static void Describe(Type<SeasonPassUIService>& type) {
        INJECT(_container, _questsUseCases, _navigation, _uiSystem, _waitingService, _seasonPassSystem, _gameEvents);
    }

    Ref<ISeasonPassQuestSubMenuModel> GetQuestSubMenuModel() const override {
        return _container->Create<SeasonPassQuestSubMenuModel>();
    }

    Ref<IMainMenuNewSeasonPassOffersWidgetModel> CreateMainMenuNewSeasonPassOffersWidgetModel() const override {
        return _container->Create<MainMenuNewSeasonPassOffersWidgetModel>();
    }

    void SendSeasonPassMenuAnalytics() override {
        // Without a current pass nothing is counted and nothing is sent.
        if (const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass()) {
            // This call both raises the count and gives the value to report, so a second call
            // would count one visit twice.
            const double visits = pass->Model()->IncrementSeasonPassEventShows();
            // The objective's key ends in the start time of the pass, which keeps the visits of
            // different seasons apart: a start of 1700000000 gives the prefix followed by
            // 1700000000.
            _gameEvents->EnqueueUniqueObjectiveEvent(
                SeasonPassConstants::ENTER_SEASON_PASS_UNIQUE_OBJECTIVE, {visits},
                {SeasonPassConstants::OBJECTIVE_SEASON_PREFIX + std::to_string(pass->Model()->StartTimestamp)});
        }
    }

    Ref<IShopOfferWidgetModel> CreateShopPremiumOfferModel() const override {
        return _container->Create<SeasonPassPremiumShopOfferWidgetModel>();
    }

    Ref<IShopOfferWidgetModel> CreateShopEliteOfferModel() const override {
        return _container->Create<SeasonPassEliteShopOfferWidgetModel>();
    }

    Ref<ISeasonPassShopLimitedOfferWidgetModel> CreateShopEngagedOfferModel() const override {
        return _container->Create<SeasonPassEngagedShopOfferWidgetModel>();
    }

    Ref<ISeasonPassShopLimitedOfferWidgetModel> CreateShopEndOfferModel() const override {
        return _container->Create<SeasonPassEndShopOfferWidgetModel>();
    }

    Ref<IRewardShopOfferWidgetModel> GetSeasonPassRewardShopOfferWidgetModel(ISeasonPassEventController& seasonPass,
                                                                             eRewardShopOfferType rewardType,
                                                                             SummedTracks tracks) const override {
        return BaseSeasonPassRewardShopOfferWidgetModel::Create(*_container, seasonPass, rewardType, tracks);
    }

    void OnClaimButtonClicked(ISeasonPassQuestWidgetModel& quest) override {
        // A claim is asked for at once, while a removal waits for the popup.
        Ask(&SeasonPassQuestsUseCases::ClaimQuest, quest.QuestId());
    }

    void OnGoButtonClicked(ISeasonPassQuestWidgetModel& quest) override {
        _navigation->NavigateToQuestObjective(quest.NavigationType(), quest.NavigationId());
    }

    void OnRemoveButtonClicked(ISeasonPassQuestWidgetModel& quest) override {
        // The popup hands the id back when it calls this, so the lambda captures no reference to
        // the quest's model, which may not live as long as the popup.
        const auto remove = [this](const std::string& questId) { Ask(&SeasonPassQuestsUseCases::Purge, questId); };
        _uiSystem->Popups->ShowRemoveTemporaryQuestPopup(quest, {this, remove});
    }

private:
    // The parameter takes its type from Purge, so a use case passed here must have the same
    // signature: a quest id and a callback that takes a bool. ClaimQuest fits as well.
    void Ask(decltype(&SeasonPassQuestsUseCases::Purge) useCase, const std::string& questId) {
        // The id is captured by value, since the parameter is a reference and would dangle if the
        // lambda ran after Ask had returned.
        const auto ask = [this, useCase, questId](const Waiting& waiting) {
            ((*_questsUseCases).*useCase)(questId, waiting.Then<bool>({this, &SeasonPassUIService::OnAnswered}));
        };
        _waitingService->While({this, ask});
    }

    // A refusal shows the error popup and leaves the menu as it was. On success the menu is looked
    // up by name at that moment and not remembered from the click, because the player may have
    // closed it in the meantime; then there is nothing to refresh.
    void OnAnswered(bool isDone) {
        if (!isDone) {
            _uiSystem->Popups->ShowErrorPopup();
        } else if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu("SeasonPassMenu")) {
            menu->Refresh();
        }
    }

    Inject<Container> _container;
    Inject<SeasonPassQuestsUseCases> _questsUseCases;
    Inject<UINavigationSystem> _navigation;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<WaitingService> _waitingService;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<BiGameEventUseCases> _gameEvents;
};

} // namespace

REGISTER(SeasonPassUIService);
// The class sits in an unnamed namespace, so code elsewhere reaches it through the interface bound
// here.
BIND_UI_SERVICE(ISeasonPassUIService, SeasonPassUIService);

} // namespace game
