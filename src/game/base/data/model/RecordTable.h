#pragma once

#include "engine/core/JsonMapper.h"
#include "game/Game.h"

namespace game {

/// What reading JSON does to a table.
enum class TableFill {
    ReplaceRecords, ///< Each id that is read gets a new record; the others stay.
    MergeRecords,   ///< A known id keeps its record, so that whoever holds it sees the new values.
    ReplaceTable,   ///< Only the ids that are read remain.
};

/// Updates `record` from JSON. Texts, lists and objects that the JSON lacks or gives as null stay as they are; numbers
/// and flags that it lacks return to their defaults.
void MergeRecord(const Json& json, Object& record);

/// Records by id, in the order in which they arrived. Reading null leaves a table as it is.
template <class T>
class RecordTable : public Map<std::string, Ref<T>> {
public:
    RecordTable() = default;
    explicit RecordTable(TableFill fill) : _fill(fill) {}

    /// Has the table read its rows as the game's own subclass of the record.
    template <class Record>
    void Holds() {
        _create = []() -> Ref<T> { return New<Record>(); };
    }

    /// The records as the class that the table `Holds`.
    template <class Record>
    List<Ref<Record>> ValuesAs() const {
        return this->Values().Select([](const Ref<T>& record) { return record.template Cast<Record>(); });
    }

    friend Json WriteJson(const RecordTable& table) {
        Json json = Json::MakeObject();
        for (const auto& [id, record] : table) {
            json.Set(id, record ? WriteObject(*record) : Json());
        }
        return json;
    }

    friend void ReadJson(const Json& json, RecordTable& table) {
        if (json.IsNull()) {
            return;
        }
        const List<JsonMember>& rows = json.Members();
        if (table._fill == TableFill::ReplaceTable) {
            table.Clear();
        }
        for (const auto& [id, row] : rows) {
            table.ReadRow(id, row);
        }
    }

private:
    void ReadRow(const std::string& id, const Json& row) {
        if (row.IsNull()) {
            return;
        }
        if (const Ref<T> known = this->GetOr(id); known && _fill == TableFill::MergeRecords) {
            MergeRecord(row, *known);
            return;
        }
        const Ref<T> record = _create ? _create() : New<T>();
        ReadObject(row, *record);
        this->Set(id, record);
    }

    TableFill _fill = TableFill::ReplaceRecords;
    Ref<T> (*_create)() = nullptr;
};

} // namespace game
