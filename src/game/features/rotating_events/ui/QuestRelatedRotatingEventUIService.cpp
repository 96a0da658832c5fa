/*
 * Answers the menus' questions about the running event and the special rides, and carries out
 * their buttons. Answers are read afresh from the event service, the tables and the token
 * entities, so there is no cache to refresh. A ride goes by two ids, that of its generator and
 * that of its token: TokenRide takes the first, LevelOf the second, and TryGetTokenGeneratorId
 * leads from token to generator. Actions are handed on to the popups, the message bus, the market
 * system or the navigation.
 */
#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/quests/RotatingEventQuestModel.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/RankingButtonWidget.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventAccessWidget.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidgetUIModel.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventMainMenuWidget.h"
#include "game/features/rotating_events/ui/offers/RotatingEventSeasonPassShopOfferWidgetModel.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEntryPopup.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/globals/IGlobalsSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {
constexpr const char* SPECIAL_RIDE_ILLUSTRATION_FOLDER = "Galvora/Illustrations/SpecialRides/";
constexpr const char* BANNER_ILLUSTRATION_NAME_FORMAT = "illustration_amusement_{0}";
constexpr const char* HEADER_ILLUSTRATIONS_FOLDER = "Galvora/Illustrations/Parks/";
constexpr const char* HEADER_ILLUSTRATION_NAME_FORMAT = "illustration_park_{0}";

/// Stands for the icon of the ride that a bonus is for.
constexpr const char* OwnerIcon = "GENERATOR_ICON";

// Lets table columns be shorter than one another: an index outside the list gives an empty string,
// an empty list or 0. The element is returned as a copy, so nested calls may work on temporaries.
template <class Items>
auto AtOrEmpty(const Items& items, int index) {
    return index >= 0 && index < items.Count() ? items[index] : std::decay_t<decltype(items[index])>();
}
} // namespace

class QuestRelatedRotatingEventUIService : public IQuestRelatedRotatingEventUIService {
public:
    static void Describe(Type<QuestRelatedRotatingEventUIService>& type) {
        INJECT(_assetProvider, _uiSystem, _rotatingEventsService, _rotatingEventQuestsSystem, _diContainer,
               _marketSystem, _messageBus, _gameStaticModel, _tokenEntitySystem, _globalsSystem,
               _progressGoalsExtraDataSystem, _uiNavigationSystem, _inAppPurchaseAdapter, _customDimensionsService,
               _slotSystem);
    }

    Ref<IQuestRotatingEventAccessUIModel> GetAccessUIModel() const override {
        return _diContainer->Create<QuestRotatingEventAccessUIModel>();
    }

    Ref<IQuestRotatingEventEntryPopupModel> GetQuestRotatingEventEntryPopupModel() const override {
        return _diContainer->Create<QuestRotatingEventEntryPopupModel>(QuestEvent());
    }

    Ref<IQuestRotatingEventMainMenuWidgetUIModel> GetQuestrotatingEventMainMenuWidgetUIModel() const override {
        return _diContainer->Create<QuestRotatingEventMainMenuWidgetUIModel>(QuestEvent());
    }

    Ref<IQuestRotatingEventBoardWidgetUIModel> GetEventBoardUIModel() const override {
        return _diContainer->Create<QuestRotatingEventBoardWidgetUIModel>();
    }

    Ref<IRankingButtonUIModel> GetRankingButtonUIModel() const override {
        return _diContainer->Create<RankingButtonWidgetUIModel>();
    }

    Ref<IShopOfferWidgetModel> GetShopOfferWidgetModel() const override {
        return _diContainer->Create<RotatingEventSeasonPassShopOfferWidgetModel>(QuestEvent());
    }

    Ref<IRewardShopOfferWidgetModel> GetRewardShopOfferWidgetModel(const std::string& type,
                                                                   const std::string& internalId) const override {
        return _diContainer->Create<RotatingEventRewardShopOfferWidgetModel>(QuestEvent(), type, internalId);
    }

    // The caller hears of success alone; a failure is left to ShowPurchaseError. `onSuccess` is
    // copied into the callback, because the reference may be gone when the purchase ends, and it
    // runs after the analytics dimension has been updated.
    void PurchaseOffer(const std::string& inAppId, const Action<>& onSuccess) override {
        const auto onBought = [this, onSuccess](const OfferTakingResult&) {
            _customDimensionsService->UpdateDimension03();
            onSuccess();
        };
        _inAppPurchaseAdapter->Purchase(inAppId, {"SHOP"}, ShowPurchaseError(*_uiSystem->Popups), {this, onBought});
    }

    List<Ref<ISpecialRideBonusUIModel>> GetSpecialRideBonusUIModels(const std::string& rideId,
                                                                    int levelIndex) const override {
        return GetSpecialRideBonusUIModels(rideId, levelIndex, GetSpecialRideLevel(rideId));
    }

    List<Ref<ISpecialRideBonusUIModel>> GetSpecialRideBonusUIModels(const std::string& rideId, int levelIndex,
                                                                    int tokenEntityLevel) const override {
        Ref<GeneratorStaticModelCommonWithBonuses> ride = TokenRide(rideId);
        if (!ride) {
            ride = _gameStaticModel->generatorStaticModelsPremium.GetOr(rideId);
        }
        if (!ride) {
            Debug::LogError("Cannot build ISpecialRideBonusUIModel because [" + rideId + "] geneator is null!");
            return {};
        }

        List<Ref<ISpecialRideBonusUIModel>> models;
        // The id list sets the number of bonuses, and a level outside the table has none. This
        // bound is also what lets ReadBonus index the ids directly.
        for (int index = 0; index < AtOrEmpty(ride->bonuses_ids_by_level, levelIndex).Count(); ++index) {
            // A value of 0, or one missing from the table, hides the bonus: values 5, 0, 10 give
            // models for the first and the third.
            if (const auto bonus = ReadBonus(*ride, levelIndex, index); bonus.value != 0) {
                models.Add(_diContainer->Create<SpecialRideBonusUIModel>(bonus, tokenEntityLevel));
            }
        }
        return models;
    }

    List<Ref<ISpecialRideSkinUIModel>> GetSpecialRideSkinUIModels(const std::string& rideId, int levelIndex,
                                                                  bool includeAll) const override {
        List<Ref<ISpecialRideSkinUIModel>> skins;
        const auto ride = TokenRide(rideId);
        // Both ends count: with levelIndex 2 the loop covers 0, 1 and 2 when includeAll is set,
        // and just 2 otherwise. Without a ride it ends at once and the list is empty.
        for (int index = includeAll ? 0 : levelIndex; ride && index <= levelIndex; ++index) {
            const std::string icon = AtOrEmpty(ride->decoration_icons_by_level, index);
            // NONE in any case, like an empty cell, means that the level has no skin: icons A,
            // NONE, B give skins for levels 1 and 3.
            if (!icon.empty() && !EqualsIgnoreCase(icon, "NONE")) {
                skins.Add(New<SpecialRideSkinUIModel>(icon, AtOrEmpty(ride->decoration_localization_by_level, index),
                                                      index + 1, _tokenEntitySystem->Get(ride->tokenId)));
            }
        }
        return skins;
    }

    // Looks at the current event of any kind, not just a quest event. The result is a token id, so
    // it has to pass through TryGetTokenGeneratorId before a lookup by ride.
    std::string GetCurrentEventRewardId() const override {
        const auto event = _rotatingEventsService->eventController();
        return event && event->model->rewardToAdvertise ? event->model->rewardToAdvertise->internalId : "";
    }

    std::string GetCurrentEventTokenGeneratorId() const override {
        return TryGetTokenGeneratorId(GetCurrentEventRewardId()).value_or("");
    }

    int GetCurrentEventSpecialRideLevel() const override { return LevelOf(GetCurrentEventRewardId()); }

    // Goes through the tables alone, so the event need not be running: template, advertised
    // reward, its token, then the ride with that token. A gap at any step gives an empty string.
    std::string GetRideOfEvent(const std::string& staticId) const override {
        const auto event = _gameStaticModel->GetRotatingEvent(staticId);
        const auto reward = event ? _gameStaticModel->GetRotatingEventReward(event->rewardToAdvertise) : nullptr;
        return reward ? TryGetTokenGeneratorId(reward->internalId).value_or("") : "";
    }

    // Takes a generator id. 0 can mean an unknown ride, which is logged, or one whose token has no
    // entity, which is not.
    int GetSpecialRideLevel(const std::string& specialRideId) const override {
        const auto ride = TokenRide(specialRideId);
        if (!ride) {
            Debug::LogError("Special ride: " + specialRideId + " does not have GeneratorStaticModelToken");
        }
        return ride ? LevelOf(ride->tokenId) : 0;
    }

    // Searches the token rides one by one, since their map is keyed by generator id and not by
    // token. The key it returns is what TokenRide expects.
    std::optional<std::string> TryGetTokenGeneratorId(const std::string& rewardId) const override {
        for (const auto& [id, ride] : _gameStaticModel->generatorStaticModelsToken) {
            if (ride->tokenId == rewardId) {
                return id;
            }
        }
        return std::nullopt;
    }

    Ref<Sprite> GetEventBannerSprite(const std::string& rideId) const override {
        return Load(SPECIAL_RIDE_ILLUSTRATION_FOLDER + Format(BANNER_ILLUSTRATION_NAME_FORMAT, ToLower(rideId)));
    }

    Ref<Sprite> GetEventRideSprite(const std::string& rideId) const override { return Load("diorama_", rideId); }
    Ref<Sprite> GetEventRideSmallSprite(const std::string& rideId) const override { return Load("icon_ride_", rideId); }
    Ref<Sprite> GetEventTokenSprite(const std::string& rideId) const override { return Load("icon_token_", rideId); }
    Ref<Sprite> GetEventRideEntrySprite(const std::string& rideId) const override { return Load("icon_ride_", rideId); }

    Ref<Sprite> GetEventTokenRewardSprite(const std::string& rideId) const override {
        return Load("icon_reward_token_", rideId);
    }

    Ref<Sprite> GetEventHeaderSprite() const override {
        return Load(HEADER_ILLUSTRATIONS_FOLDER + Format(HEADER_ILLUSTRATION_NAME_FORMAT, IslandId()));
    }

    // Text keys are in upper case, while ride ids in asset names are in lower case: ride_a is
    // looked up as RIDE_A, and its description as RIDE_A_DESCRIPTION.
    std::string GetRideName(const std::string& rideId) const override {
        return Localization::Get(ToUpper(rideId), "SHOPS");
    }

    std::string GetRideDesc(const std::string& rideId) const override {
        return Localization::Get(ToUpper(rideId) + "_DESCRIPTION", "SHOPS");
    }

    int UnclaimedQuestsAmount() const override {
        return _rotatingEventQuestsSystem->Quests()
            .Where([](const auto& quest) { return quest->CanBeClaimed(); })
            .Count();
    }

    int GetRewardsProgressLevel() const override {
        // Needs a current event, because the controller is used without a test.
        const RotatingEventBaseController& event = *_rotatingEventsService->eventController();
        const List<float>& goals = event.model->staticModel->rewardGoals;
        // The index of the first goal still ahead equals the number already reached, provided the
        // goals ascend. With goals 10, 20, 30 and a progress of 20, index 2 is the first above it,
        // so the answer is 2; a goal met exactly counts. At 35 none is ahead, the index is
        // negative and all 3 count.
        const int ahead = goals.FindIndex([&](float goal) { return goal > event.Progress->CurrentProgress(); });
        return ahead < 0 ? goals.Count() : ahead;
    }

    int GetMaxTokenSlots() const override {
        int most = 0;
        for (const auto& [id, evolution] : _gameStaticModel->evolutions) {
            most = std::max(most, evolution->tokenSlots);
        }
        return most;
    }

    std::string GetEvolutionForSlotIndexUnlock(int slotIndex) const override {
        return _slotSystem->GetEvolutionForSlotIndexUnlock(slotIndex);
    }

    void OnEnterButtonClicked() override {
        // The older popup keeps its button when the event ends.
        if (!_rotatingEventsService->isEventActive()) {
            _uiSystem->Popups->HideCurrentPopup();
            return;
        }
        // Both notices and the timestamp come before the request to travel. The first-time event
        // goes out on each entry; nothing here checks whether it is the first.
        _messageBus->Notify(ChangeIslandEvent{IslandId()});
        _messageBus->Notify(RotatingEventFirstTimeEnterEvent{});
        _progressGoalsExtraDataSystem->SetEnterEventTimestamp();
        _marketSystem->ChangeIsland(IslandId());
    }

    void OnQuestRotatingEventAccessWidgetClicked() override { _uiSystem->Popups->ShowQuestRotatingEventEntryPopup(); }

    void OnVipButtonClicked() override {
        _uiSystem->Popups->HideCurrentPopup();
        _uiSystem->ShowQuestRotatingEventVipOfferMenu();
    }

    void TravelBackToRegularIsland() override { _marketSystem->TravelToCurrentNonEventIsland(); }

    void NavigateToQuest(const std::string& questId) override {
        const auto quest = _rotatingEventQuestsSystem->Find(questId);
        // A request during another navigation is dropped, not queued, and an unknown quest is
        // ignored without a log.
        if (!quest || _uiNavigationSystem->IsNavigationOngoing()) {
            return;
        }
        const RotatingEventQuestData& data = quest->Model()->QuestData();
        if (data.goalParameter.ends_with(QuestConstants::LEVEL_UP_ANY_SHOP)) {
            _uiNavigationSystem->NavigateToRideLevels(data.navigationId);
        } else {
            _uiNavigationSystem->NavigateToQuestObjective(data.navigationType, data.navigationId, {});
        }
    }

    void ShowSpecialRideInfo(const std::string& rideId) override {
        if (GetSpecialRideLevel(rideId) < 1) {
            _uiSystem->Popups->ShowSpecialRideLockedPopup(rideId);
        } else {
            _uiSystem->Popups->ShowSpecialRideLevelsInfoPopup(rideId);
        }
    }

private:
    // Null while the event is not a quest event. Methods that call eventController directly accept
    // the other kinds too.
    Ref<RotatingEventBaseController> QuestEvent() const {
        return _rotatingEventsService->IsQuestEvent() ? _rotatingEventsService->eventController() : nullptr;
    }

    // Needs a current event: nothing is tested on the way to the template, so it must not be
    // called without one.
    std::string IslandId() const { return _rotatingEventsService->eventController()->model->staticModel->islandID; }

    /// They stand on every island but the event's, and there the player wins them for the latest.
    Ref<IslandModel> IslandOfSpecialRides() const {
        return _marketSystem->IsCurrentIslandEventIsland()
                   ? _marketSystem->GetIslandModel(_marketSystem->GetLastNonEventIslandUnlockedId())
                   : _marketSystem->CurrentIslandModel();
    }

    Ref<GeneratorStaticModelToken> TokenRide(const std::string& rideId) const {
        return _gameStaticModel->generatorStaticModelsToken.GetOr(rideId);
    }

    // Takes a token id, not a ride id. The empty string, which callers pass when there is no
    // event, is stopped before the token system is asked, and a token without an entity gives 0.
    int LevelOf(const std::string& tokenId) const {
        const auto entity = tokenId.empty() ? nullptr : _tokenEntitySystem->Get(tokenId);
        return entity ? entity->Model()->Level() : 0;
    }

    Ref<Sprite> Load(const std::string& name) const { return _assetProvider->ProvideResourceByName<Sprite>(name); }

    // An empty ride id, as the getters give without an event, yields no sprite instead of a search
    // for the bare prefix.
    Ref<Sprite> Load(const std::string& prefix, const std::string& rideId) const {
        return rideId.empty() ? nullptr : Load(prefix + ToLower(rideId));
    }

    // The caller must have checked both indices against the id list, as the loop in
    // GetSpecialRideBonusUIModels does. Other columns go through AtOrEmpty, so a short one leaves
    // its field empty or 0.
    SpecialRideBonusUIModel::Bonus ReadBonus(const GeneratorStaticModelCommonWithBonuses& ride, int levelIndex,
                                             int index) const {
        SpecialRideBonusUIModel::Bonus bonus;
        bonus.id = ride.bonuses_ids_by_level[levelIndex][index];
        // Levels count from 1 and rows from 0, so row 2 needs level 3.
        bonus.requiredLevel = levelIndex + 1;
        bonus.value = AtOrEmpty(AtOrEmpty(ride.bonuses_values_by_level, levelIndex), index);
        // Icons and texts are found by the bonus's index alone, so they stay the same from level
        // to level.
        bonus.iconName = AtOrEmpty(ride.bonuses_icons_by_level, index);
        bonus.localizationKey = AtOrEmpty(ride.bonuses_localization_by_level, index);
        // The fallback of -1 stands when the globals hold no such entry; a bonus SPEED would be
        // looked up as SPEED_USES.
        bonus.limitedUses = _globalsSystem->GetInt(Format("{0}_USES", bonus.id), -1);

        if (bonus.iconName == OwnerIcon) {
            // The owner comes from row 0 at every level. An empty or non-numeric cell reads as 0
            // through atoi and so means place 0.
            const int place = std::atoi(AtOrEmpty(AtOrEmpty(ride.bonuses_local_owner_by_level, 0), index).c_str());
            const IslandModel& island = *IslandOfSpecialRides();
            // The place is counted without the premium shops, on the island that
            // IslandOfSpecialRides picks, so one table row can name different shops as the player
            // moves on.
            bonus.generatorId = island.GetShopIdByIndex(place, /*includePremium=*/false);
            bonus.iconName = "icon_" + ToLower(bonus.generatorId);
            const auto owner = island.zones.GetOr(bonus.generatorId);
            // Active only when that shop has a zone on the island and is built; bonuses without
            // the marker keep the default.
            bonus.isActive = owner && owner->IsBuilt();
        }
        return bonus;
    }

    Inject<IAssetProvider> _assetProvider;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IRotatingEventQuestsSystem> _rotatingEventQuestsSystem;
    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<IMessageBus> _messageBus;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Inject<IGlobalsSystem> _globalsSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraDataSystem;
    Inject<UINavigationSystem> _uiNavigationSystem;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<IGameAnalyticsCustomDimensionsService> _customDimensionsService;
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
};

REGISTER(QuestRelatedRotatingEventUIService);
// The class is declared in this cpp alone, so the rest of the game asks for it by its interface.
BIND_UI_SERVICE(IQuestRelatedRotatingEventUIService, QuestRelatedRotatingEventUIService);

} // namespace game
