#pragma once

#include "game/base/buildings/Building.h"
#include "game/base/services/analytics/AnalyticsEvents.h"

namespace game {

class BuildingOperationRecord;
class BuildingsController;
class CallBuildingsBase;
class CallFactory;
class Character;
class IAnalyticsProvider;
class IGameDynamicModel;
class IGameStaticModel;
class ServerTimeController;
class UserController;

/// Runs the user's buildings by the rules, and has the server confirm each step.
///
/// An operation answers at once with the rules' error code, `BuildingsNone` for success. The server's refusal reaches
/// only the analytics, and undoes nothing.
class BuildingSystem : public virtual Object {
public:
    static void Describe(Type<BuildingSystem>& type);

    /// Loads the rules from the game's data. Until then they know no template, building or resource.
    void Init();

    std::string GetNewBuildingId(const std::string& templateId) const;
    int Create(const std::string& id, const std::string& templateId, bool spendResources = true);
    int CreateInstantly(const std::string& id, const std::string& templateId, bool spendResources = true);

    /// `level` is the one at which the building stands now.
    int Build(const std::string& id, int level, bool spendResources = true);
    int BuildInstantly(const std::string& id, int level, bool spendResources = true);

    /// Refunds as much as the user can store. A building that never stood is removed.
    int CancelBuild(const std::string& id);
    int FinishBuild(const std::string& id, bool spendResources = true);
    int FinishBuildInstantly(const std::string& id, bool spendResources = true);

    /// These answer the units collected, which reach the user with the server's reply.
    int ProduceAndCollectResources(const std::string& id);
    virtual int CollectResources(const std::string& id);

    int BoostProduction(const std::string& id);
    bool UpdateBoostState(const std::string& id);

    /// As of the last `UpdateTime`.
    bool CheckBuildCompletion(const std::string& id);
    /// In seconds.
    int CalculateBuildRemainingTime(const std::string& id, int level);
    int CalculateRemainingBoostTime(const std::string& id);

    int GetMaxCapacity(const std::string& resourceName) const;
    int GetPremiumForResource(const std::string& resourceName, int amount) const;

    /// Gives the rules the server's time and the user's balances.
    void Update();
    void UpdateTime();
    void UpdateResources();

    List<Ref<Building>> buildings;

protected:
    using Record = Ref<BuildingOperationRecord>;

    /// The user's main character; empty while there is none.
    Ref<Character> user();

    void AddBuilding(const std::string& id);
    void ApplyResourceCosts(const BuildingOperationRecord& record);
    void ApplyResourceRewards(const BuildingOperationRecord& record);
    void TrackBuildEvents(const std::string& itemType, const BuildingOperationRecord& record,
                          const std::string& buildingId);
    void TrackBuildingEvents(ResourceEvent::EType eventType, const std::string& itemType, const std::string& itemId,
                             const BuildingOperationRecord& record);

    // Whether a building, as the server's reply has left it, is worth a resource event.
    bool ValidateCreate(const std::string& id, const std::string& templateId) const;
    bool CommonValidateCallCreate(const Ref<BuildingDynamicModel>& data, const std::string& templateId) const;
    bool ValidateCreateInstantly(const std::string& id, const std::string& templateId) const;
    bool ValidateBuild(const std::string& id, int newLevel) const;
    bool ValidateBuildInstantly(const std::string& id, int newLevel) const;
    bool ValidateCancelBuild(const std::string& id, int oldLevel) const;
    bool ValidateFinishBuild(const std::string& id, int level) const;
    bool ValidateFinishBuildInstantly(const std::string& id, int level) const;
    bool ValidateBoostProduction(const std::string& id) const;

private:
    /// The error event of a call that fails; the call's error code ends its message.
    struct FailureReport {
        std::string name;
        std::string message;
    };

    /// The rules' last outcome. When that is a success which is to be paid for, the user pays.
    Record Settle(bool spendResources);
    void AddExperience(const BuildingOperationRecord& record);
    void ForgetIfRemoved(const std::string& id);
    bool StandsAt(const std::string& id, int level) const;

    template <class Call>
    Ref<Call> CallAbout(const std::string& id) const;
    template <class Call>
    Ref<Call> CallToCreate(const std::string& id, const std::string& templateId) const;
    void Confirm(
        const Ref<CallBuildingsBase>& call, const FailureReport& failure,
        const std::function<void()>& onConfirmed = [] {});

    Inject<BuildingsController> _buildingsController;
    Inject<IWarehouse<Building>> _buildingWarehouse;
    Inject<IWarehouse<Character>> _charactersWarehouse;
    Inject<IGameStaticModel> _gameStaticModel;
    Inject<IGameDynamicModel> _gameDynamicModel;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<UserController> _userController;
    Inject<ServerTimeController> _serverTime;
    Inject<CallFactory> _callFactory;
    Inject<Building::Factory> _buildingFactory;
    Ref<Character> _user;
};

} // namespace game
