/*
 * Carries out the player's building operations locally at once and then reports them to the
 * server. An operation typically refreshes the controller's time and resources, lets the
 * controller apply the rules, reads the outcome from lastOperation, moves the user's resources and
 * sends a call through Confirm. The caller gets its result without waiting for the reply. When a
 * reply confirms the call, most operations check the game model against the expected state before
 * they send analytics. The controller, game model, warehouse and buildings list must agree on
 * which buildings exist, which AddBuilding and ForgetIfRemoved see to.
 */
#include "game/base/buildings/BuildingSystem.h"

#include "game/base/buildings/rules/BuildingsController.h"
#include "game/base/data/characters/Character.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/calls/BuildingCalls.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

namespace {

// Creation, upgrades and instant finishing all share this item type in their resource events.
constexpr const char* BuildItemType = "Build";

/// A building as an error event names it.
std::string Named(const BuildingDynamicModel& data) {
    return fmt::format("{}({})", data.id, data.templateId);
}

} // namespace

DESCRIBE(BuildingSystem) {
    INJECT(_buildingsController, _buildingWarehouse, _charactersWarehouse, _gameStaticModel, _gameDynamicModel,
           _analyticsProvider, _userController, _serverTime, _callFactory, _buildingFactory);
}

template <class Call>
Ref<Call> BuildingSystem::CallAbout(const std::string& id) const {
    const Ref<Call> call = _callFactory->Create<Call>();
    call->SetId(id);
    return call;
}

template <class Call>
Ref<Call> BuildingSystem::CallToCreate(const std::string& id, const std::string& templateId) const {
    const Ref<Call> call = _callFactory->Create<Call>();
    call->SetStaticId(templateId);
    call->SetId(id);
    return call;
}

// The building warehouse must be filled before this runs, because the buildings list is put
// together from it. Clearing the controller and the list first lets it run again without leaving
// entries behind.
void BuildingSystem::Init() {
    _buildingsController->Clear();
    for (const std::string& templateId : _gameStaticModel->Buildings()) {
        _buildingsController->buildings_templates.Set(templateId, _gameStaticModel->GetBuilding(templateId));
    }
    const List<Ref<BuildingDynamicModel>> states = _gameDynamicModel->GetBuildingsArray();
    _buildingsController->SetData(states);

    buildings.Clear();
    for (const Ref<BuildingDynamicModel>& data : states) {
        // A state without a registered Building is left out of the list, though the controller
        // still knows it.
        if (const Ref<Building> building = _buildingWarehouse->Find(data->id)) {
            buildings.Add(building);
        }
    }
    _buildingsController->resources->InitWithArray(_gameStaticModel->GetResourcesArray());
}

// The main building uses its template's id as its own, which is how Create recognises it later.
// The others get a fresh id, so one template can have several buildings.
std::string BuildingSystem::GetNewBuildingId(const std::string& templateId) const {
    return templateId == _buildingsController->main_building_id ? templateId : RandomIdGenerator::GenerateNewId();
}

int BuildingSystem::Create(const std::string& id, const std::string& templateId, bool spendResources) {
    // The rules work on the controller's own time and amounts, so these must be current before it
    // decides whether the operation is allowed.
    Update();
    _buildingsController->Create(id, templateId, spendResources);
    // Nothing has been registered or sent yet, so a refused operation ends here with its error
    // code alone.
    const Record record = Settle(spendResources);
    if (!record->success) {
        return record->errorCode;
    }

    // This must come before the call, because the checks on the reply look the building up in the
    // game model.
    AddBuilding(id);
    Ref<CallBuildingsBase> call;
    // The main building has a call of its own, which is given neither an id nor a template here.
    if (id == _buildingsController->main_building_id) {
        call = _callFactory->Create<CallCreateMainBuilding>();
    } else {
        call = CallToCreate<CallCreate>(id, templateId);
    }
    // The lambda copies the ids and the record, since it may run after the caller's strings are
    // gone and further operations have been done.
    Confirm(call, {"BUILDING_CREATE_FAILED", "Failed to create building of type " + templateId}, [=, this] {
        if (ValidateCreate(id, templateId)) {
            TrackBuildEvents(BuildItemType, *record, id);
        }
    });
    return record->errorCode;
}

int BuildingSystem::CreateInstantly(const std::string& id, const std::string& templateId, bool spendResources) {
    Update();
    _buildingsController->CreateInstantly(id, templateId, spendResources);
    const Record record = Settle(spendResources);
    if (!record->success) {
        return record->errorCode;
    }

    AddBuilding(id);
    const FailureReport failure{"BUILDING_CREATE_INSTANTLY_FAILED",
                                fmt::format("Failed to create building of type {} using premium", templateId)};
    Confirm(CallToCreate<CallCreateInstantly>(id, templateId), failure, [=, this] {
        if (ValidateCreateInstantly(id, templateId)) {
            TrackBuildEvents(BuildItemType, *record, id);
        }
    });
    // An instant creation is complete at once, so its experience is due now. Create gives none, as
    // FinishBuild does that when the construction ends.
    AddExperience(*record);
    return record->errorCode;
}

int BuildingSystem::Build(const std::string& id, int level, bool spendResources) {
    // The caller passes the level at which the building stands, and the rules take the one it
    // leads to: passing 2 starts the work on level 3.
    const int newLevel = level + 1;
    Update();
    _buildingsController->Build(id, newLevel, spendResources);
    const Record record = Settle(spendResources);
    if (!record->success) {
        return record->errorCode;
    }

    const std::string named = Named(*_buildingsController->GetData(id));
    const FailureReport failure{"BUILDING_CREATE_FAILED",
                                fmt::format("Failed to upgrade building {} to level {}", named, level)};
    Confirm(CallAbout<CallLevelUp>(id), failure, [=, this] {
        // The level goes up when construction starts, not when it ends, so the check expects the
        // new level with the building still under construction.
        if (ValidateBuild(id, newLevel)) {
            TrackBuildEvents(BuildItemType, *record, id);
        }
    });
    return record->errorCode;
}

// Works like Build but skips the construction, so the reply must show the new level with no work
// going on, and experience is added straight away.
int BuildingSystem::BuildInstantly(const std::string& id, int level, bool spendResources) {
    const int newLevel = level + 1;
    Update();
    _buildingsController->BuildInstantly(id, newLevel, spendResources);
    const Record record = Settle(spendResources);
    if (!record->success) {
        return record->errorCode;
    }

    const std::string named = Named(*_buildingsController->GetData(id));
    const FailureReport failure{"BUILDING_BUILD_INSTANTLY_FAILED",
                                fmt::format("Failed to upgrade building {} to level {} using premium", named, level)};
    Confirm(CallAbout<CallLevelUpInstantly>(id), failure, [=, this] {
        if (ValidateBuildInstantly(id, newLevel)) {
            TrackBuildEvents(BuildItemType, *record, id);
        }
    });
    AddExperience(*record);
    return record->errorCode;
}

int BuildingSystem::CancelBuild(const std::string& id) {
    // The reference is taken before the controller runs, because cancelling a creation can remove
    // the record while its id and names are still needed below.
    const Ref<BuildingDynamicModel> data = _gameDynamicModel->GetBuilding(id);
    if (!data) {
        return ErrorCodes::BuildingsInvalidInstanceId;
    }
    // It has to be read before cancelling, as the level already counts the unfinished work. An
    // upgrade to 3 gives 2, and a building that was still being created at level 0 gives -1.
    const int oldLevel = data->level - 1;
    Update();
    _buildingsController->CancelBuild(id);
    const Record record = _buildingsController->lastOperation;
    if (!record->success) {
        return record->errorCode;
    }

    // The movements of a cancelled construction are a refund, so they are added here and do not go
    // through Settle, which would subtract them.
    ApplyResourceRewards(*record);
    ForgetIfRemoved(data->id);
    const FailureReport failure{"BUILDING_CANCEL_FAILED", "Failed to cancel construction of building " + Named(*data)};
    Confirm(CallAbout<CallCancelLevelUp>(data->id), failure, [=, this] {
        ForgetIfRemoved(data->id); // A late reply to its creation has brought its record back.
        // For a cancelled creation the old level is -1 and the check fails, so no refund event is
        // sent for it.
        if (ValidateCancelBuild(data->id, oldLevel)) {
            TrackBuildingEvents(ResourceEvent::EType::Addition, "Cancel", data->templateId, *record);
        }
    });
    return record->errorCode;
}

int BuildingSystem::FinishBuild(const std::string& id, bool spendResources) {
    const Ref<BuildingDynamicModel> data = _gameDynamicModel->GetBuilding(id);
    if (!data) {
        return ErrorCodes::BuildingsInvalidInstanceId;
    }
    Update();
    _buildingsController->FinishBuild(id);
    const Record record = Settle(spendResources);
    if (!record->success) {
        return record->errorCode;
    }

    // No success handler is passed, so a confirmed finish sends no resource events. Only a failure
    // is reported.
    Confirm(CallAbout<CallFinishLevelUp>(id),
            {"BUILDING_FINISH_FAILED", "Failed to finish construction of building " + Named(*data)});
    AddExperience(*record);
    return record->errorCode;
}

int BuildingSystem::FinishBuildInstantly(const std::string& id, bool spendResources) {
    const Ref<BuildingDynamicModel> data = _gameDynamicModel->GetBuilding(id);
    if (!data) {
        return ErrorCodes::BuildingsInvalidInstanceId;
    }
    // Finishing does not change the level, since it was raised at the start, so the same number is
    // expected in the reply.
    const int level = data->level;
    Update();
    _buildingsController->FinishBuildInstantly(id, spendResources);
    const Record record = Settle(spendResources);
    if (!record->success) {
        return record->errorCode;
    }

    const FailureReport failure{"BUILDING_FINISH_INSTANTLY_FAILED",
                                fmt::format("Failed to finish building {} using premium", Named(*data))};
    Confirm(CallAbout<CallFinishLevelUpInstantly>(id), failure, [=, this] {
        if (ValidateFinishBuild(id, level)) {
            TrackBuildEvents(BuildItemType, *record, id);
        }
    });
    AddExperience(*record);
    return record->errorCode;
}

// Sends two calls in order, first to produce and then to collect, so the server knows of the
// production before it is asked to hand it over. An unknown id gives 0, as does a building with
// nothing to collect.
int BuildingSystem::ProduceAndCollectResources(const std::string& id) {
    Update();
    const Ref<BuildingDynamicModel> data = _gameDynamicModel->GetBuilding(id);
    if (!data) {
        return 0;
    }
    Confirm(CallAbout<CallProduce>(id),
            {"BUILDING_PRODUCE_FAILED", "Failed to produce resources from building " + Named(*data)});
    return CollectResources(id);
}

int BuildingSystem::CollectResources(const std::string& id) {
    Update();
    const Ref<BuildingDynamicModel> data = _gameDynamicModel->GetBuilding(id);
    if (!data) {
        return 0;
    }
    // Production up to the present moment is added first, or the collection would miss what has
    // built up since the last time.
    _buildingsController->ProduceByKind(id);
    // The record is read after this and not after the production, so that the event lists what was
    // collected. The amount goes back to the caller and is not passed to ApplyResourceRewards.
    const int amount = _buildingsController->CollectResources(id);
    const Record record = _buildingsController->lastOperation;

    const FailureReport failure{"BUILDING_COLLECT_FAILED", "Failed to collect resources from building " + Named(*data)};
    Confirm(CallAbout<CallCollect>(id), failure,
            [=, this] { TrackBuildingEvents(ResourceEvent::EType::Addition, "Collect", data->templateId, *record); });
    return amount;
}

int BuildingSystem::BoostProduction(const std::string& id) {
    Update();
    _buildingsController->BoostProduction(id);
    // Unlike the construction methods, a boost has no option to be free: a successful one is
    // always paid for.
    const Record record = Settle(true);
    if (!record->success) {
        return record->errorCode;
    }

    const Ref<BuildingDynamicModel> data = _buildingsController->GetData(id);
    const std::string itemId = "BOOST-" + _gameStaticModel->GetBuilding(data->templateId)->name;
    const FailureReport failure{"BUILDING_BOOST_FAILED", "Failed to boost production of building " + Named(*data)};
    Confirm(CallAbout<CallBoost>(id), failure, [=, this] {
        if (ValidateBoostProduction(id)) {
            TrackBuildingEvents(ResourceEvent::EType::Substraction, "Boost", itemId, *record);
        }
    });
    return record->errorCode;
}

bool BuildingSystem::UpdateBoostState(const std::string& id) {
    Update();
    return _buildingsController->UpdateBoostState(id);
}

// Does not refresh the controller's time, unlike the methods around it, so the answer goes by the
// last update.
bool BuildingSystem::CheckBuildCompletion(const std::string& id) {
    return _buildingsController->CheckBuildCompletion(id);
}

// Remaining times depend on the clock and not on what the user owns, so the resources are not
// copied here.
int BuildingSystem::CalculateBuildRemainingTime(const std::string& id, int level) {
    UpdateTime();
    return _buildingsController->CalculateBuildRemainingTime(id, level);
}

int BuildingSystem::CalculateRemainingBoostTime(const std::string& id) {
    UpdateTime();
    return _buildingsController->CalculateRemainingBoostTime(id);
}

// The buildings' capacity counts only once it exceeds the resource's basic minimum: storage for
// 300 with a minimum of 1000 gives 1000. A resource without a template has a minimum of 0.
int BuildingSystem::GetMaxCapacity(const std::string& resourceName) const {
    const Ref<ResourceStaticModel> resource = _gameStaticModel->GetResource(resourceName);
    return std::max(_buildingsController->CalculateMaxCapacity(resourceName),
                    resource ? resource->min_warehouse_capacity : 0);
}

int BuildingSystem::GetPremiumForResource(const std::string& resourceName, int amount) const {
    return _buildingsController->resources->CalculateConversionToPremium(resourceName, amount);
}

void BuildingSystem::Update() {
    UpdateTime();
    UpdateResources();
}

void BuildingSystem::UpdateTime() {
    _buildingsController->UpdateTime(_serverTime->GetServerTimestamp());
}

// The user's amounts are the ones that count, and the controller works on a copy. It is
// overwritten before each operation, which is why costs must also be taken from the user in
// Settle, or the next update would bring them back.
void BuildingSystem::UpdateResources() {
    for (const std::string& resource : _gameStaticModel->Resources()) {
        _buildingsController->resources->Set(resource, _userController->GetResourceAmount(resource));
    }
}

// The character is looked up once and then kept. As long as there is no main character the result
// is null, and the next call tries again.
Ref<Character> BuildingSystem::user() {
    if (const Ref<CharacterDynamicModel> mainCharacter = _gameDynamicModel->GetMainCharacter();
        !_user && mainCharacter) {
        _user = _charactersWarehouse->Find(mainCharacter->id);
    }
    return _user;
}

// The controller must already have the record. That same record is handed to the new Building and
// to the game model, so that later operations by the rules show in both.
void BuildingSystem::AddBuilding(const std::string& id) {
    const Ref<BuildingDynamicModel> data = _buildingsController->GetData(id);
    const Ref<Building> building = _buildingFactory->Create(_gameStaticModel->GetBuilding(data->templateId), data);
    _gameDynamicModel->SetBuilding(id, data);
    _buildingWarehouse->RegisterAndResolve(id, building);
    buildings.Add(building);
}

// A cancelled upgrade leaves the record in the controller, and then nothing happens here. Only a
// cancelled creation makes the building disappear from the model, the warehouse and the list.
void BuildingSystem::ForgetIfRemoved(const std::string& id) {
    if (_buildingsController->GetData(id)) {
        return;
    }
    _gameDynamicModel->RemoveBuilding(id);
    // The local reference keeps the building alive between leaving the warehouse and leaving the
    // list. On a second run nothing is found, so the method can be repeated after a reply.
    if (const Ref<Building> building = _buildingWarehouse->Find(id)) {
        _buildingWarehouse->Unregister(id);
        buildings.Remove(building);
    }
}

// Must be called right after the operation, since lastOperation speaks only of the latest one.
// Costs are taken only if the operation succeeded and the caller wants it paid for.
BuildingSystem::Record BuildingSystem::Settle(bool spendResources) {
    const Record record = _buildingsController->lastOperation;
    if (record->success && spendResources) {
        ApplyResourceCosts(*record);
    }
    return record;
}

void BuildingSystem::ApplyResourceCosts(const BuildingOperationRecord& record) {
    for (const auto& [resource, amount] : record.Movements()) {
        // Movements hold costs as positive amounts, so a cost of 200 is added as -200.
        _userController->AddResourceAmount(resource, -amount);
    }
}

void BuildingSystem::ApplyResourceRewards(const BuildingOperationRecord& record) {
    for (const auto& [resource, amount] : record.Movements()) {
        // The amount held is read separately for each resource, as the refund is limited by the
        // room left under its capacity.
        const int held = _userController->GetResourceAmount(resource);
        _userController->AddResourceAmount(resource, RefundThatFits(amount, held, GetMaxCapacity(resource)));
    }
}

void BuildingSystem::AddExperience(const BuildingOperationRecord& record) {
    // Without a main character the experience is dropped, and the operation still counts as done.
    if (const Ref<Character> character = user()) {
        character->SetExperiencePoints(character->ExperiencePoints() + record.xp);
    }
}

void BuildingSystem::Confirm(const Ref<CallBuildingsBase>& call, const FailureReport& failure,
                             const std::function<void()>& onConfirmed) {
    // A failed call leads only to an error event, and the local changes of the operation are not
    // undone here. The failure report is copied because callers pass temporary ones.
    const auto onFailed = [this, failure](CallBase& failed) {
        const std::string message = fmt::format("{} with error code {}", failure.message, failed.errorCode);
        _analyticsProvider->SendEvent(ErrorEvent(failure.name, ErrorEvent::ESeverity::Error, message));
    };
    // The call carries the time that the controller used for the rules, so both sides can judge
    // the operation by the same moment.
    call->SetTime(_buildingsController->time);
    call->Call({this, onConfirmed}, {this, onFailed});
}

// The building must still be in the game model, as its template is looked up without a check.
// Callers make sure of that by validating first.
void BuildingSystem::TrackBuildEvents(const std::string& itemType, const BuildingOperationRecord& record,
                                      const std::string& buildingId) {
    const std::string& templateId = _gameDynamicModel->GetBuilding(buildingId)->templateId;
    const std::string& name = _gameStaticModel->GetBuilding(templateId)->name;
    TrackBuildingEvents(ResourceEvent::EType::Substraction, itemType, name, record);
}

void BuildingSystem::TrackBuildingEvents(ResourceEvent::EType eventType, const std::string& itemType,
                                         const std::string& itemId, const BuildingOperationRecord& record) {
    // Each resource gets an event of its own, so a building that costs two resources sends two. A
    // record without movements sends none.
    for (const auto& [resource, amount] : record.Movements()) {
        _analyticsProvider->SendEvent(ResourceEvent(eventType, itemType, itemId, amount, resource));
    }
}

bool BuildingSystem::ValidateCreate(const std::string& id, const std::string& templateId) const {
    return CommonValidateCallCreate(_gameDynamicModel->GetBuilding(id), templateId);
}

bool BuildingSystem::CommonValidateCallCreate(const Ref<BuildingDynamicModel>& data,
                                              const std::string& templateId) const {
    // A new building starts at level 0, and whether it is still under construction does not matter
    // here. ValidateCreateInstantly adds that condition.
    return data && data->level == 0 && data->templateId == templateId;
}

bool BuildingSystem::ValidateCreateInstantly(const std::string& id, const std::string& templateId) const {
    return ValidateCreate(id, templateId) && StandsAt(id, 0);
}

bool BuildingSystem::ValidateBuild(const std::string& id, int newLevel) const {
    const Ref<BuildingDynamicModel> data = _gameDynamicModel->GetBuilding(id);
    return data && data->level == newLevel && data->bIsBuilding != 0;
}

bool BuildingSystem::ValidateBuildInstantly(const std::string& id, int newLevel) const {
    return StandsAt(id, newLevel);
}

bool BuildingSystem::ValidateCancelBuild(const std::string& id, int oldLevel) const {
    // A negative old level means that the building did not exist before, so there is no state to
    // go back to.
    return oldLevel >= 0 && StandsAt(id, oldLevel);
}

bool BuildingSystem::ValidateFinishBuild(const std::string& id, int level) const {
    return StandsAt(id, level);
}

bool BuildingSystem::ValidateFinishBuildInstantly(const std::string& id, int level) const {
    return ValidateFinishBuild(id, level);
}

bool BuildingSystem::ValidateBoostProduction(const std::string& id) const {
    const Ref<BuildingDynamicModel> data = _gameDynamicModel->GetBuilding(id);
    return data && data->bIsBoosted != 0;
}

// The level alone would not do, because a building under construction already carries its new
// level. One that is being upgraded from 2 to 3 stands at neither.
bool BuildingSystem::StandsAt(const std::string& id, int level) const {
    const Ref<BuildingDynamicModel> data = _gameDynamicModel->GetBuilding(id);
    return data && data->level == level && data->bIsBuilding == 0;
}

} // namespace game
