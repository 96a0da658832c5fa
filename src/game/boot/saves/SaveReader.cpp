/*
 * Reads a save's text into a model and salvages what it can when the whole does not fit. A first
 * pass works on the JSON, record by record, and replaces or trims those that cannot be read. A
 * second pass works on the model and repairs islands, zones and the current island, which can be
 * readable and still be of no use. Both passes add to the same list of damaged records.
 */
#include "game/boot/saves/SaveReader.h"

#include "engine/core/JsonMapper.h"
#include "game/boot/saves/GeneratorSaveModel.h"
#include "game/boot/saves/IslandSaveModel.h"
#include "game/boot/saves/MarketSaveModel.h"

namespace game {
namespace {

using CanRead = std::function<bool(const Json&)>;

constexpr const char* TypeKey = "$type";

/// Null when some part of it cannot be read.
Ref<MarketSaveModel> TryRead(const Json& json) {
    // The mapper itself is the test of readability: a part counts as readable when a full read
    // with it does not throw.
    try {
        return FromJson<Ref<MarketSaveModel>>(json);
    } catch (const std::exception&) {
        return nullptr;
    }
}

Json With(Json object, const std::string& key, const Json& value) {
    object.Set(key, value);
    return object;
}

/// Without the smallest members and items that keep it from being read. Null when nothing of it is of use.
Json KeepReadable(const Json& part, const CanRead& canRead) {
    // A part that passes is kept whole, so the search goes down only where something fails. If b
    // is unreadable in {a: 1, b: {c: 2, d: "x"}} because of d, the result is {a: 1, b: {c: 2}}.
    if (canRead(part)) {
        return part;
    }
    Json kept;
    if (part.IsObject()) {
        // The type tag goes along with each member under test, since without it the mapper could
        // read the object as another class or not at all.
        const Json frame = part.Has(TypeKey) ? Json::MakeObject({{TypeKey, part[TypeKey]}}) : Json::MakeObject();
        kept = frame;
        for (const auto& [key, value] : part.Members()) {
            // Each level wraps the test of the level above, so even a deeply nested value is tried
            // inside a complete record.
            const auto canReadMember = [&](const Json& member) { return canRead(With(frame, key, member)); };
            if (Json member = KeepReadable(value, canReadMember); !member.IsNull()) {
                kept.Set(key, std::move(member));
            }
        }
    } else if (part.IsArray()) {
        kept = Json::MakeArray();
        for (const Json& value : part.Items()) {
            const auto canReadItem = [&](const Json& item) { return canRead(Json::MakeArray({item})); };
            if (Json item = KeepReadable(value, canReadItem); !item.IsNull()) {
                kept.Add(std::move(item));
            }
        }
    }
    // Parts that pass one by one may still fail together, hence this last test. A single
    // unreadable value arrives here as null and is dropped.
    return canRead(kept) ? kept : Json();
}

/// A zone that is left without a record is given a fresh one when the island is loaded.
void MendZones(IslandSaveModel& island, const Ref<IslandSaveModel>& otherCopy) {
    for (const std::string& id : island.zones.Keys()) {
        Ref<GeneratorSaveModel> ride = island.zones.At(id);
        if (!ride) {
            ride = otherCopy ? otherCopy->zones.GetOr(id) : nullptr;
        }
        if (!ride) {
            island.zones.Remove(id);
            continue;
        }
        island.zones.Set(id, ride);
        // A stored id wins over the key here, unlike for islands.
        ride->id = ride->id.empty() ? id : ride->id;
        ride->templateId = ride->templateId.empty() ? id : ride->templateId;
    }
}

std::string LastVisitedIsland(const MarketSaveModel& save) {
    // Needs at least one island and no null among them. On equal times the earlier entry stays.
    Ref<IslandSaveModel> last = save.islands.Values().First();
    for (const Ref<IslandSaveModel>& island : save.islands.Values()) {
        last = island->lastTimeVisited > last->lastTimeVisited ? island : last;
    }
    return last->id;
}

} // namespace

Ref<MarketSaveModel> SaveReader::Read(const std::string& text) {
    const Ref<MarketSaveModel> save = ReadRecords(Json::Parse(text));
    MendIslands(*save);
    return save;
}

Ref<MarketSaveModel> SaveReader::ReadRecords(const Json& json) {
    if (const Ref<MarketSaveModel> whole = TryRead(json)) {
        return whole;
    }
    Json mended = Json::MakeObject();
    for (const JsonMember& record : json.Members()) {
        // Each record is read alone, so one damaged record cannot condemn its neighbours.
        if (TryRead(Json::MakeObject({record}))) {
            mended.Set(record.key, record.value);
            continue;
        }
        _damagedRecords.Add(record.key);
        if (Json remains = Mend(record); !remains.IsNull()) {
            mended.Set(record.key, std::move(remains));
        }
    }
    // This read is not guarded: if the mended records still cannot be read together, the exception
    // reaches the caller.
    return FromJson<Ref<MarketSaveModel>>(mended);
}

Json SaveReader::Mend(const JsonMember& record) const {
    if (_otherCopy) {
        // The other copy's record replaces the damaged one entirely, and the two are not merged.
        return ToJson(*_otherCopy)[record.key];
    }
    return KeepReadable(record.value, [&](const Json& value) {
        return TryRead(Json::MakeObject({{record.key, value}})) != nullptr;
    });
}

/// Their keys say what an island and a ride are, whatever has become of the records.
void SaveReader::MendIslands(MarketSaveModel& save) {
    for (const std::string& id : save.islands.Keys()) {
        Ref<IslandSaveModel> island = save.islands.At(id);
        const Ref<IslandSaveModel> otherCopy = _otherCopy ? _otherCopy->islands.GetOr(id) : nullptr;
        // An island without zones counts as damaged even though it could be read. With no other
        // copy to take it from, it is removed.
        if (!island || island->zones.IsEmpty()) {
            _damagedRecords.Add("islands." + id);
            island = otherCopy;
        }
        if (!island) {
            save.islands.Remove(id);
            continue;
        }
        save.islands.Set(id, island);
        island->id = id;
        MendZones(*island, otherCopy);
    }
    // This comes after the loop, which may have removed the current island. LastVisitedIsland
    // cannot work on an empty set.
    if (!save.islands.IsEmpty() && !save.islands.Contains(save.currentIslandId)) {
        _damagedRecords.Add("currentIslandId");
        save.currentIslandId = LastVisitedIsland(save);
    }
}

} // namespace game
