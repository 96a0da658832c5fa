#pragma once

#include "engine/core/JsonMapper.h"

namespace game {

using namespace engine;

/// Reads a JSON array of records, each with an id. Throws for any other text.
template <class Record>
List<Ref<Record>> RecordsFromJson(const std::string& text) {
    const Json json = Json::Parse(text);
    if (!json.IsArray()) {
        throw JsonMappingError("Expected an array of records, but found {}", json.KindName());
    }
    return json.Items().Select([](const Json& item) {
        if (!item.IsObject() || !item["id"].IsText()) {
            throw JsonMappingError("The record on line {} has no id", item.Line());
        }
        return FromJson<Ref<Record>>(item);
    });
}

} // namespace game
