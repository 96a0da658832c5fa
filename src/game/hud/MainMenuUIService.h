/*
 * Declares the service that tells the main menu which elements to show, supplies their widget
 * models and forwards quest claims. Callers work through the interface, and the dependencies
 * arrive by injection, so the class holds no state of its own beyond them. The checks and model
 * getters are const, while the claims and the navigation are not, since they set off changes
 * elsewhere. Two private helpers carry rules that several public methods share.
 */
#pragma once

#include "game/features/tutorials/ETutorial.h"
#include "game/hud/IMainMenuUIService.h"

namespace game {

// Forward declarations are enough because the types appear here only inside Ref and Inject. Code
// that uses the members of a returned model must include that model's own header.
class GalvoraUISystem;
class IArcadeAccessWidgetUIModel;
class IEvolutionTrackUIModel;
class IGachaponAccessUIModel;
class IGeneratorsUIService;
class IManagersEventsService;
class IOrdersAccessWidgetUIModel;
class IOrderSystem;
class IPrestigeService;
class IQuestExtraRewardPopupUIModel;
class IQuestRelatedRotatingEventUIService;
class IQuestRotatingEventOfferWidgetUIModel;
class IQuestsBoardUIModel;
class IResearchesSystem;
class IRewardsUIService;
class IRotatingEventQuestGroupRewardService;
class IRotatingEventQuestsSystem;
class ISeasonPassAccessWidgetUIModel;
class ISeasonPassEventSystem;
class ISuperVideoOfferAccessWidgetUIModel;
class ITokenGeneratorSlotSystem;
class IWeekdayEventController;
class IWeekdayEventsSystem;
class IWorldEvolutionTrackWidgetUIModel;
class MarketQuestsHelper;
class MarketQuestSystem;
class MarketSystem;
class RotatingEventsService;
class TutorialSystem;
class VideoDailyCounterSpinUseCases;
class IWeekdayEventMainMenuWidgetUIModel;

/// Answers from the running park.
class MainMenuUIService : public IMainMenuUIService {
public:
    static void Describe(Type<MainMenuUIService>& type);

    /// The prestige points from which the stellar prestige is offered.
    static constexpr double SHOW_MAIN_MENU_BUTTON_THRESHOLD = 10;

    // The getters do not check whether their widget should be visible; that is left to the
    // ShouldShow methods, which the menu asks first where a widget can be absent.
    Ref<IGachaponAccessUIModel> GetGachaponAccessModel() const override;
    Ref<IArcadeAccessWidgetUIModel> GetArcadeAccessModel() const override;
    Ref<IEvolutionTrackUIModel> GetEvolutionTrackModel() const override;
    Ref<IWorldEvolutionTrackWidgetUIModel> GetWorldEvolutionTrackModel() const override;
    Ref<IQuestExtraRewardPopupUIModel> GetExtraRewardPopupModel() const override;
    Ref<IQuestsBoardUIModel> GetQuestsBoardModel() const override;
    Ref<ISeasonPassAccessWidgetUIModel> GetSeasonPassAccessWidgetUIModel() const override;
    Ref<IOrdersAccessWidgetUIModel> GetOrdersAccessWidgetUIModel() const override;
    Ref<ISuperVideoOfferAccessWidgetUIModel> GetSuperVideoOfferAccessWidgetUIModel() const override;
    Ref<IQuestRotatingEventOfferWidgetUIModel> GetRotatingEventOfferModel() const override;
    // Depends on a running managers event, so ask ShouldShowManagersEventWidget first.
    Ref<IWeekdayEventMainMenuWidgetUIModel> GetManagersEventWidgetUIModel() const override;
    std::string GetWorldMapFocusEvolutionId() const override;
    // These checks have no side effects of their own and store nothing, so two calls can differ
    // once the park has changed. Some answer through others, for example prestige coins through
    // orders, so follow the chain before changing one.
    bool ShouldShowManagersEventWidget() const override;
    bool ShouldShowStellarPrestigeButton() const override;
    bool ShouldShowQuestRotatingEventVipOfferButton() const override;
    bool ShouldShowLabButton() const override;
    bool ShouldShowCollectionsButton() const override;
    bool ShouldShowGeneratorManagers() const override;
    bool ShouldShowGachaponElements() const override;
    bool ShouldShowDailyPrizesButton() const override;
    bool ShouldShowPermanentResearchesButton() const override;
    bool ShouldShowPremiumResearchesButton() const override;
    bool ShouldShowDiscoveryPoints() const override;
    bool ShouldShowPrestigeCoins() const override;
    bool ShouldShowMinigamesTickets() const override;
    bool ShouldShowArcadeCenter() const override;
    bool ShouldShowOrders() const override;
    bool ShouldShowSuperVideoOffer() const override;
    bool ShouldShowSeasonPass() const override;
    bool ShouldShowBuildAlert() const override;
    bool ShouldShowRoulette() const override;
    // onQuestClaimed receives true or false with the result. On success it runs before the main
    // menu is refreshed; on failure it runs before the error popup appears.
    void ClaimQuest(const std::string& questDynamicId, const Action<bool>& onQuestClaimed) override;
    void ClaimExtraRewardQuest() override;
    // Concerns the quest group of the rotating event, not the market quests that ClaimQuest
    // handles.
    void ClaimQuestSetReward() override;
    void ClaimRotatingEventQuest(const std::string& questId) override;
    void ClaimAllRotatingEventQuests() override;
    void NavigateToRotatingEventQuest(const std::string& questId) override;

private:
    // Completed or currently playing both count, so an element can appear during the tutorial that
    // introduces it.
    bool HasBegun(ETutorial tutorial) const;
    // May return null, which callers use as the answer that there is no event to show.
    Ref<IWeekdayEventController> FindManagersEvent() const;

    // Filled by injection rather than by a constructor. Each field must also be named in the
    // DESCRIBE block of the source file.
    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IPrestigeService> _prestigeService;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IRotatingEventQuestsSystem> _rotatingEventQuestsSystem;
    Inject<IResearchesSystem> _researchesSystem;
    // Used to create the widget models, which lets the getters name concrete types while returning
    // only interfaces.
    Inject<Container> _diContainer;
    Inject<MarketQuestSystem> _questSystem;
    Inject<MarketQuestsHelper> _questsHelper;
    Inject<IManagersEventsService> _managersEventsService;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IOrderSystem> _orderSytem;
    Inject<IRotatingEventQuestGroupRewardService> _questGroupRewardService;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<IQuestRelatedRotatingEventUIService> _questRotatingEventUIService;
    Inject<ITokenGeneratorSlotSystem> _tokenGeneratorSlotSystem;
    Inject<IGeneratorsUIService> _generatorsUIService;
    Inject<VideoDailyCounterSpinUseCases> _videoDailySpinCounterSpinUseCases;
};

} // namespace game
