#pragma once

// The calls that confirm the operations of the building rules.

#include "engine/scene/Scene.h"
#include "game/base/server/CallBase.h"

namespace game {

/// A base for the calls about one building.
class CallBuildingsBase : public CallBase {
public:
    static void Describe(Type<CallBuildingsBase>& type);

    void SetTime(int time) { AddParameter("Time", std::to_string(time)); }
    void SetId(const std::string& id) { AddParameter("Id", id); }

    std::string buildingId;
    std::string message;

protected:
    explicit CallBuildingsBase(std::string command)
        : CallBase(std::move(command), Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}
};

/// Creates the building that all others depend on.
class CallCreateMainBuilding : public CallBuildingsBase {
public:
    CallCreateMainBuilding() : CallBuildingsBase("/BuildingService/CreateMainBuilding") {}
};

/// Starts a new building.
class CallCreate : public CallBuildingsBase {
public:
    CallCreate() : CallBuildingsBase("BuildingService/Create") {}

    void SetStaticId(const std::string& staticId) { AddParameter("templateId", staticId); }
};

/// Buys a finished building with gems.
class CallCreateInstantly : public CallBuildingsBase {
public:
    CallCreateInstantly() : CallBuildingsBase("/BuildingService/CreateInstantly") {}

    void SetStaticId(const std::string& staticId) { AddParameter("templateId", staticId); }
};

/// Starts work on the next level.
class CallLevelUp : public CallBuildingsBase {
public:
    CallLevelUp() : CallBuildingsBase("/BuildingService/LevelUp") {}
};

/// Buys the next level with gems.
class CallLevelUpInstantly : public CallBuildingsBase {
public:
    CallLevelUpInstantly() : CallBuildingsBase("/BuildingService/LevelUpInstantly") {}
};

/// Gives up the work on the next level.
class CallCancelLevelUp : public CallBuildingsBase {
public:
    CallCancelLevelUp() : CallBuildingsBase("/BuildingService/CancelLevelUp") {}
};

/// Completes a level whose time is up.
class CallFinishLevelUp : public CallBuildingsBase {
public:
    CallFinishLevelUp() : CallBuildingsBase("/BuildingService/FinishLevelUp") {}
};

/// Pays for the rest of a level's time.
class CallFinishLevelUpInstantly : public CallBuildingsBase {
public:
    CallFinishLevelUpInstantly() : CallBuildingsBase("/BuildingService/FinishLevelUpInstantly") {}
};

/// Brings a building's production up to date.
class CallProduce : public CallBuildingsBase {
public:
    CallProduce() : CallBuildingsBase("/BuildingService/Produce") {}
};

/// Takes what a building has produced.
class CallCollect : public CallBuildingsBase {
public:
    static void Describe(Type<CallCollect>& type);
    CallCollect() : CallBuildingsBase("/BuildingService/Collect") {}

    int productionValue = 0;
};

/// Speeds a building's production up.
class CallBoost : public CallBuildingsBase {
public:
    CallBoost() : CallBuildingsBase("/BuildingService/Boost") {}
};

/// Binds the building calls.
class DIBuildingServiceInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
