/*
 * Merges JSON into an existing record through a filtered change set: defaults for missing numbers
 * and flags first, then the JSON's non-null values, so that a single read applies both and
 * top-level nulls never reach the record.
 */
#include "game/base/data/model/RecordTable.h"

namespace game {

void MergeRecord(const Json& json, Object& record) {
    const Json defaults = WriteObject(*TypeInfo::Of(record).Create());
    Json changes = Json::MakeObject();
    for (const auto& [key, value] : defaults.Members()) {
        const bool isNumberOrFlag = value.IsNumber() || value.GetKind() == Json::Kind::Bool;
        if (isNumberOrFlag && json[key].IsNull()) {
            changes.Set(key, value);
        }
    }
    for (const auto& [key, value] : json.Members()) {
        if (!value.IsNull()) {
            changes.Set(key, value);
        }
    }
    ReadObject(changes, record);
}

} // namespace game
