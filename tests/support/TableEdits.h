#pragma once

#include "engine/core/Content.h"
#include "engine/core/Json.h"

namespace support {

/// Changes one field of one row in a file of the game's tables, for this run and for servers that are installed later.
inline void EditTable(const std::string& file, const char* table, const std::string& row, const char* field,
                      const engine::Json& value) {
    engine::Json tables = engine::Content::ReadJson(file);
    tables.GetOrAdd(table).GetOrAdd(row).Set(field, value);
    engine::Content::Provide(file, tables.ToString());
}

} // namespace support
