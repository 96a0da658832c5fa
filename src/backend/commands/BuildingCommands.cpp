// The player's buildings. The game has decided each operation already; the server repeats it by the same rules.

#include "backend/Commands.h"
#include "engine/core/JsonMapper.h"
#include "game/base/buildings/rules/BuildingsController.h"

namespace backend {
namespace {

using namespace game;

constexpr const char* BuildingsTable = "buildings";

/// How far the time of a call may lie ahead of the server's clock, and how long a call may have been on its way.
constexpr int LongestLeadSeconds = 5;
constexpr int LongestDelaySeconds = 10 * 60;

template <class Record>
List<Ref<Record>> RecordsOf(const Json& table) {
    const List<JsonMember> rows = table.Members().Where([](const JsonMember& row) { return !row.value.IsNull(); });
    return rows.Select([](const JsonMember& row) {
        const Ref<Record> record = FromJson<Ref<Record>>(row.value);
        record->id = row.key;
        return record;
    });
}

/// The rules, loaded with the caller's buildings and balances at the time of the call.
class Operation {
public:
    explicit Operation(Request& request) : _player(request.GetPlayer()) {
        rules.SetTemplates(RecordsOf<BuildingStaticModel>(request.tables[BuildingsTable]));
        rules.SetData(RecordsOf<BuildingDynamicModel>(_player.DynamicData()[BuildingsTable]));
        rules.resources->InitWithArray(RecordsOf<ResourceStaticModel>(request.tables["resources"]));
        for (const std::string& resource : rules.resources->definitions.Keys()) {
            rules.resources->Set(resource, _player.AmountOf(resource));
        }
        rules.UpdateTime(AcceptTime(request));
    }

    /// For an unknown building, a level that the rules never get to read.
    int NextLevelOf(const std::string& id) const {
        const Ref<BuildingDynamicModel> data = rules.GetData(id);
        return data ? data->level + 1 : 0;
    }

    /// Refuses the call when the rules have refused, and else keeps all that they have changed.
    void Commit() {
        const BuildingOperationRecord& record = *rules.lastOperation;
        Require(record.success, static_cast<Code>(record.errorCode), record.message.value_or(""));
        StoreBuilding(record.buildingDataId.value());
        StoreBalances();
        AddExperience(record.xp);
    }

    BuildingsController rules;

private:
    /// A time of the caller's free choice would end any construction at once.
    int AcceptTime(const Request& request) {
        const int time = request.Integer("Time");
        Json& lastTime = _player.Notes("lastBuildingTime");
        const int earliest = std::max(IntOf(lastTime), request.now - LongestDelaySeconds);
        Require(time >= earliest && time <= request.now + LongestLeadSeconds, Code::BuildingsInvalidTime,
                "the time of the call is not the server's");
        lastTime = time;
        return time;
    }

    void StoreBuilding(const std::string& id) {
        if (const Ref<BuildingDynamicModel> data = rules.GetData(id)) {
            _player.EditRecord(BuildingsTable, id) = ToJson(*data);
        } else {
            _player.RemoveRecord(BuildingsTable, id);
        }
    }

    void StoreBalances() {
        for (const auto& [resource, amount] : rules.resources->resources) {
            if (_player.Holds(resource)) {
                _player.EditProfile().GetOrAdd("resources").Set(resource, amount);
            }
        }
    }

    void AddExperience(int points) {
        const std::string characterId = TextOf(_player.DynamicData()["main_player_id"]);
        if (points != 0 && !characterId.empty()) {
            Json& character = _player.EditRecord("characters", characterId);
            character.Set("xp", CappedSum(IntOf(character["xp"]), points));
        }
    }

    Player& _player;
};

void CreateMainBuilding(Request& request) {
    Operation operation(request);
    operation.rules.Create(operation.rules.main_building_id, operation.rules.main_building_id);
    operation.Commit();
}

void Create(Request& request) {
    Operation operation(request);
    operation.rules.Create(request.Text("Id"), request.Text("templateId"));
    operation.Commit();
}

void CreateInstantly(Request& request) {
    Operation operation(request);
    operation.rules.CreateInstantly(request.Text("Id"), request.Text("templateId"));
    operation.Commit();
}

void LevelUp(Request& request) {
    Operation operation(request);
    const std::string id = request.Text("Id");
    operation.rules.Build(id, operation.NextLevelOf(id));
    operation.Commit();
}

void LevelUpInstantly(Request& request) {
    Operation operation(request);
    const std::string id = request.Text("Id");
    operation.rules.BuildInstantly(id, operation.NextLevelOf(id));
    operation.Commit();
}

/// The rules refund in full, of which the player keeps what there is room for, as in the game.
void TrimRefund(BuildingsController& rules) {
    ResourcesWarehouse& warehouse = *rules.resources;
    const List<ResourceQuantity> refunds = rules.lastOperation->Movements();
    for (const auto& [resource, amount] : refunds) {
        warehouse.Spend(resource, amount);
    }
    for (const auto& [resource, amount] : refunds) {
        const Ref<ResourceStaticModel> definition = warehouse.GetDefinition(resource);
        const int capacity =
            std::max(rules.CalculateMaxCapacity(resource), definition ? definition->min_warehouse_capacity : 0);
        warehouse.Store(resource, RefundThatFits(amount, warehouse.Get(resource), capacity));
    }
}

void CancelLevelUp(Request& request) {
    Operation operation(request);
    if (operation.rules.CancelBuild(request.Text("Id"))) {
        TrimRefund(operation.rules);
    }
    operation.Commit();
}

void FinishLevelUp(Request& request) {
    Operation operation(request);
    operation.rules.FinishBuild(request.Text("Id"));
    operation.Commit();
}

void FinishLevelUpInstantly(Request& request) {
    Operation operation(request);
    operation.rules.FinishBuildInstantly(request.Text("Id"));
    operation.Commit();
}

void Produce(Request& request) {
    Operation operation(request);
    operation.rules.ProduceByKind(request.Text("Id"));
    operation.Commit();
}

/// A building that cannot produce just now still gives up what it has stored.
void Collect(Request& request) {
    Operation operation(request);
    const std::string id = request.Text("Id");
    operation.rules.ProduceByKind(id);
    request.reply.Set("productionValue", operation.rules.CollectResources(id));
    operation.Commit();
}

/// The game ends a boost without a call, so the last one may still be marked here.
void Boost(Request& request) {
    Operation operation(request);
    const std::string id = request.Text("Id");
    operation.rules.UpdateBoostState(id);
    operation.rules.BoostProduction(id);
    operation.Commit();
}

const Commands Registered = {
    {"BuildingService/CreateMainBuilding", CreateMainBuilding, Access::Claim},
    {"BuildingService/Create", Create, Access::Claim},
    {"BuildingService/CreateInstantly", CreateInstantly, Access::Claim},
    {"BuildingService/LevelUp", LevelUp, Access::Claim},
    {"BuildingService/LevelUpInstantly", LevelUpInstantly, Access::Claim},
    {"BuildingService/CancelLevelUp", CancelLevelUp, Access::Claim},
    {"BuildingService/FinishLevelUp", FinishLevelUp, Access::Claim},
    {"BuildingService/FinishLevelUpInstantly", FinishLevelUpInstantly, Access::Claim},
    {"BuildingService/Produce", Produce, Access::Claim},
    {"BuildingService/Collect", Collect, Access::Claim},
    {"BuildingService/Boost", Boost, Access::Claim},
};

} // namespace
} // namespace backend
