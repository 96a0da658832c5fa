/*
 * Keeps two running records, one of play since the last report and one of a single rotating event,
 * and turns each into JSON or a save record on request. Figures flow in through Tick and the Add
 * and Set methods, and for several of them the island the player is on decides which record takes
 * the amount. Rides, researches and managers are not followed as they change but read when the
 * play report is serialized. SetEventStartData has to open the event record first, because the
 * prize's end figures rely on what it notes.
 */
#include "game/park/progress_goals/ProgressGoalsExtraDataSystem.h"

#include "game/base/data/user/UserController.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/figures/PremiumResearchController.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/eGeneratorManagerRarity.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventDynamicModel.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/FiniteSum.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// The developer's handle on the figures.
class ProgressGoalsExtraDataShortcuts : public Component {
public:
    static void Describe(Type<ProgressGoalsExtraDataShortcuts>& type);

    void SeriealizeEventData() { _progressGoalsExtraDataSystem->GetEventSerializedData(); }

private:
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraDataSystem;
};

DESCRIBE(ProgressGoalsExtraDataShortcuts) {
    INJECT(_progressGoalsExtraDataSystem);
    METHODS(SeriealizeEventData);
}

DESCRIBE(ProgressGoalsExtraDataSystem) {
    INJECT(_jsonSystem, _marketSystem, _premiumResearchSystem, _staticModel, _tokenEntitySystem, _tokenSlotSystem,
           _rotatingEvents, _serverTime, _userController, _noAdsSale, _managersSystem, _vipCampaign);
}

// Empties both records, so saved figures have to be loaded after this call, not before.
void ProgressGoalsExtraDataSystem::Initalize() {
    _model = {};
    _eventModel = {};
}

void ProgressGoalsExtraDataSystem::Tick(float deltaTime) {
    const bool isOnEventIsland = IsCurrentIslandEventIsland();
    // Time on the event island counts for the event only while one is active, yet goes under EVENT
    // in the play figures either way. After 60 seconds there with no active event, playtimeMode
    // has gained 60 and the event's playtime nothing.
    if (isOnEventIsland && !GetCurrentEventId().empty()) {
        _eventModel.playtime += deltaTime;
    }
    _model.playtime += deltaTime;
    _model.playtimeMode.GetOrAdd(isOnEventIsland ? ePlayTimeMode::EVENT : ePlayTimeMode::MAIN) += deltaTime;

    // Each assigned slot earns the full step, so three token rides over 10 seconds gain 10 seconds
    // each, not a share.
    for (const Ref<ITokenGeneratorSlotController>& slot : _tokenSlotSystem->GetAssignedSlots()) {
        _model.tokenRidesTime.GetOrAdd(slot->GeneratorId()) += deltaTime;
    }
    if (_vipCampaign->IsVipCampaignActive()) {
        AddPlaytimeX2(deltaTime);
    }
}

void ProgressGoalsExtraDataSystem::AddVideoRewardId(eVideoType type, int amount) {
    if (!IsCurrentIslandEventIsland()) {
        _model.videoRewardId.GetOrAdd(type) += amount;
        return;
    }
    // A video on the event island goes into both records, and in the play figures into a map of
    // its own, so videoRewardId holds only those watched elsewhere.
    _model.videoRewardIdEvent.GetOrAdd(type) += amount;
    _eventModel.videoRewardIdEvent.GetOrAdd(type) += amount;
}

void ProgressGoalsExtraDataSystem::AddItemUse(const std::string& itemId, int amount) {
    (IsCurrentIslandEventIsland() ? _eventModel.itemsUsed : _model.itemId).GetOrAdd(itemId) += amount;
}

// Money without an id is kept in the play figures, under the empty key, but dropped on the event
// island. AddSpentPremium follows the same rule.
void ProgressGoalsExtraDataSystem::AddEarnedMoney(const std::string& id, double amount) {
    if (!IsCurrentIslandEventIsland()) {
        _model.moneyEarnedId.Set(id, FiniteSum(_model.moneyEarnedId.GetOr(id), amount));
    } else if (!id.empty()) {
        _eventModel.moneyEarned.Set(id, FiniteSum(_eventModel.moneyEarned.GetOr(id), amount));
    }
}

void ProgressGoalsExtraDataSystem::AddSpentPremium(const std::string& id, int amount) {
    if (!IsCurrentIslandEventIsland()) {
        _model.premiumSpentId.GetOrAdd(id) += amount;
    } else if (!id.empty()) {
        _eventModel.premiumSpent.GetOrAdd(id) += amount;
    }
}

// Not const, because the current levels and managers are written into the record before it is
// serialized. Nothing is reset here; that is left to ResetAllNonEventVariables.
std::string ProgressGoalsExtraDataSystem::GetSerializedData() {
    NoteRides();
    for (const Ref<IPremiumResearchController>& research : _premiumResearchSystem->Controllers()) {
        _model.premiumResearchLevel.Set(research->TemplateId(), research->CurrentLevel());
    }
    NoteTokenRides();
    NoteManagers();
    return _jsonSystem->SerializeObject(_model);
}

void ProgressGoalsExtraDataSystem::NoteRides() {
    const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
    if (!island) {
        return;
    }
    // Levels are set by ride id, so those noted earlier on another island stay in the record
    // beside these.
    for (const auto& [zone, ride] : island->zones) {
        if (!ride->IsAttractionRide() || !ride->IsBuilt()) {
            continue;
        }
        _model.ridesLevel.Set(ride->id, ride->Level());
        if (!ride->manager.empty()) {
            _model.ridesManagersAssigned.Set(ride->id, ride->manager);
        }
    }
}

void ProgressGoalsExtraDataSystem::NoteTokenRides() {
    for (const auto& [id, ride] : _staticModel->generatorStaticModelsToken) {
        if (const Ref<ITokenEntityModel> entity = FindTokenEntity(ride->tokenId)) {
            _model.tokenRidesLevel.Set(ride->tokenId, entity->Level());
        }
        // Adds nothing to a time already there, but gives a ride that was never in a slot an entry
        // of zero, so that the report lists it too. Times go by ride id, levels by token id.
        _model.tokenRidesTime.GetOrAdd(id);
    }
}

void ProgressGoalsExtraDataSystem::NoteManagers() {
    _model.managerFragments.Clear();
    for (const Ref<IGeneratorManagerController>& controller : _managersSystem->Managers()) {
        const Ref<IGeneratorManagerModel> manager = controller->Model();
        if (!manager->IsUnlocked()) {
            continue;
        }
        // A rarity name that does not parse counts as COMMON rather than leaving the manager out.
        const auto known = ParseEnum<eGeneratorManagerRarity>(manager->StaticModel()->Rarity());
        const int rarity = static_cast<int>(known.value_or(eGeneratorManagerRarity::COMMON));
        _model.managers.Set(manager->StaticModel()->Id(), {.rarity = rarity, .level = manager->Level()});
        _model.managerFragments.GetOrAdd(rarity) += manager->Fragments();
    }
}

void ProgressGoalsExtraDataSystem::LoadPersistentData(const Ref<ProgressGoalsExtraDataPersistentModel>& record) {
    if (record) {
        // Copies just the PlayFigures part, since the managers are not saved. The saved session
        // count replaces the 1 that a new model starts with, and a null record leaves everything
        // as it is.
        static_cast<PlayFigures&>(_model) = *record;
        _model.ridesManagersAssigned.Clear();
    }
}

Ref<ProgressGoalsExtraDataPersistentModel> ProgressGoalsExtraDataSystem::GeneratePersistentData() const {
    // Taking _model as PlayFigures leaves out the managers and their assignments, which
    // GetSerializedData gathers again.
    return New<ProgressGoalsExtraDataPersistentModel>(_model);
}

void ProgressGoalsExtraDataSystem::SetEventStartData(const Ref<RotatingEventBaseController>& eventController) {
    const RotatingEventModel& event = *eventController->model;
    // Later calls for the same event stop here, so the starting figures stay those of the first
    // call.
    if (_eventModel.eventId == event.data->id) {
        return;
    }
    _eventModel.startTimestamp = static_cast<int>(event.data->startTimestamp);
    // The timestamp is zero in a fresh or reset record, so the event number goes up once for each:
    // a player whose last event was number 3 gets 4 after ResetEventVariables.
    if (_eventModel.eventSeenTimestamp == 0) {
        _eventModel.eventSeenTimestamp = _serverTime->GetServerTimestamp();
        ++_eventModel.eventNumberForPlayer;
    }
    const auto prize = _staticModel->GetRotatingEventReward(event.staticModel->rewardToAdvertise);
    _eventModel.eventId = event.data->id;
    _eventModel.eventType = EnumName(event.Type);
    _eventModel.eventVariant = prize ? prize->internalId : "";
    _eventModel.islandId = event.staticModel->islandID;
    // Must come after eventVariant is set, because the prize's tokens and level are looked up by
    // it.
    NotePlayerAtEventStart();
}

void ProgressGoalsExtraDataSystem::NotePlayerAtEventStart() {
    _eventModel.premiumStart = _userController->GetResourceAmount(CurrencyIds::Gems);
    _eventModel.totalUsdStart = _marketSystem->GetStatistic("TOTAL_USD");
    _eventModel.totalPurchasesStart = _marketSystem->GetStatistic("TOTAL_PURCHASES");
    // Someone who has paid before is a payer from the start and can no longer convert: 4.99 in
    // TOTAL_USD sets isPayer and leaves payerConverted false.
    if (_eventModel.totalUsdStart > 0) {
        SetIsPayerToTrue();
    }
    _eventModel.isNoAds = _noAdsSale->SkipAds();
    if (const Ref<ITokenEntityModel> prize = FindTokenEntity(_eventModel.eventVariant)) {
        _eventModel.prizeTokensStart = prize->Tokens();
        _eventModel.prizeLevelStart = prize->Level();
    }
    _eventModel.currentIsland =
        _marketSystem->GetNonEventIndexIslandPark(_marketSystem->GetLastNonEventIslandUnlockedId());
    _eventModel.currentEvolution = _marketSystem->CurrentEvolutionModel()->evolutionIndex;
}

void ProgressGoalsExtraDataSystem::SetEnterEventTimestamp() {
    _eventModel.enterTimestamp = _serverTime->GetServerTimestamp();
}

void ProgressGoalsExtraDataSystem::SetEventRewardPlaytime(const std::string& rewardId) {
    if (_rotatingEvents->isEventActive()) {
        _eventModel.eventRewardPlayTime.Set(rewardId, _eventModel.playtime);
    }
}

void ProgressGoalsExtraDataSystem::AddEventPurchase(const std::string& purchaseId, double usd) {
    if (IsCurrentIslandEventIsland() && !purchaseId.empty()) {
        _eventModel.purchases.GetOrAdd(purchaseId) += 1;
    }
    // A purchase without an id is missing from the counts, but its price still goes into
    // purchaseUsd.
    AddEventPurchasesUSD(usd);
}

void ProgressGoalsExtraDataSystem::AddEventPurchasesUSD(double amount) {
    if (IsCurrentIslandEventIsland()) {
        _eventModel.purchaseUsd += amount;
        SetIsPayerConvertedToTrue();
    }
}

void ProgressGoalsExtraDataSystem::AddEventPremiumEarned(const std::string& id, double amount) {
    if (IsCurrentIslandEventIsland()) {
        // Unlike premium spent on the event island, an amount without an id is kept here, under
        // "default".
        _eventModel.premiumEarned.GetOrAdd(id.empty() ? "default" : id) += amount;
    }
}

void ProgressGoalsExtraDataSystem::AddEventGeneratorLevel(const std::string& generatorId, int levels) {
    if (IsCurrentIslandEventIsland()) {
        _eventModel.ridesLevel.GetOrAdd(generatorId) += levels;
    }
}

void ProgressGoalsExtraDataSystem::SetIsPayerConvertedToTrue() {
    // The test has to come before the flag is set, as isPayer also stands for those who paid
    // before the event. From both flags false the first call makes both true; with isPayer already
    // true nothing changes.
    if (!_eventModel.isPayer && IsCurrentIslandEventIsland()) {
        SetIsPayerToTrue();
        _eventModel.payerConverted = true;
    }
}

void ProgressGoalsExtraDataSystem::SetIsNoAdsCovertedToTrue() {
    if (!_eventModel.isNoAds && IsCurrentIslandEventIsland()) {
        SetIsNoAdsToTrue();
        _eventModel.noAdsConverted = true;
        // A no-ads conversion counts as a payment too, which changes nothing for a player who is
        // already a payer.
        SetIsPayerConvertedToTrue();
    }
}

void ProgressGoalsExtraDataSystem::AddPlaytimeX2(float deltaTime) {
    if (IsCurrentIslandEventIsland()) {
        _eventModel.playtimeX2 += deltaTime;
    }
}

// Looks the prize up by the variant noted at the start. When it is not found, the end figure stays
// as it was, zero in a fresh record. SetPrizeLevelEnd works alike.
void ProgressGoalsExtraDataSystem::SetPrizeTokensEnd() {
    if (const Ref<ITokenEntityModel> prize = FindTokenEntity(_eventModel.eventVariant)) {
        _eventModel.prizeTokensEnd = prize->Tokens();
    }
}

void ProgressGoalsExtraDataSystem::SetPrizeLevelEnd() {
    if (const Ref<ITokenEntityModel> prize = FindTokenEntity(_eventModel.eventVariant)) {
        _eventModel.prizeLevelEnd = prize->Level();
    }
}

bool ProgressGoalsExtraDataSystem::CanSendEventData() const {
    if (_eventModel.eventId.empty()) {
        return false;
    }
    // An event is noted as soon as it is announced, and one that has yet to begin is not over.
    const Ref<RotatingEventBaseController> event = _rotatingEvents->eventController();
    // The record is ready when there is no current event, when another has taken its place, or
    // when this one has finished. With event A noted, A still running gives false, and B running
    // gives true.
    return !event || event->model->data->id != _eventModel.eventId || event->hasFinished();
}

std::string ProgressGoalsExtraDataSystem::GetEventSerializedData() const {
    return _jsonSystem->SerializeObject(_eventModel);
}

void ProgressGoalsExtraDataSystem::LoadEventPersistentData(
    const Ref<ProgressGoalsEventExtraDataPersistentModel>& record) {
    if (record) {
        _eventModel = *record;
    }
}

Ref<ProgressGoalsEventExtraDataPersistentModel> ProgressGoalsExtraDataSystem::GenerateEventPersistentData() const {
    return New<ProgressGoalsEventExtraDataPersistentModel>(_eventModel);
}

bool ProgressGoalsExtraDataSystem::IsCurrentIslandEventIsland() const {
    return _marketSystem->IsCurrentIslandEventIsland();
}

std::string ProgressGoalsExtraDataSystem::GetCurrentEventId() const {
    return _rotatingEvents->isEventActive() ? _rotatingEvents->eventController()->model->data->id : "";
}

// Gives null when the system has no entity for the id, so callers have to check before reading
// tokens or level.
Ref<ITokenEntityModel> ProgressGoalsExtraDataSystem::FindTokenEntity(const std::string& id) const {
    const Ref<ITokenEntityController> entity = _tokenEntitySystem->Get(id);
    return entity ? entity->Model() : nullptr;
}

void ProgressGoalsExtraDataInstaller::InstallBindings(Container& container) {
    container.Bind<IProgressGoalsExtraDataSystem>().To<ProgressGoalsExtraDataSystem>();
}

} // namespace game
