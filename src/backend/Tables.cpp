/*
 * Merges the table files into one tree for the game and one for the server, and answers lookups
 * from both. The constructor passes each file through AddFile, which has the faults taken out
 * before it merges. The bundle's text and checksum are made once all files are in, and match the
 * tree because nothing changes it afterwards.
 */
#include "backend/Tables.h"

#include "backend/TableCheck.h"
#include "engine/core/Content.h"
#include "engine/core/Log.h"
#include "platform/device/Crypto.h"

namespace backend {
namespace {

void Merge(Json& merged, const Json& addition, const std::string& file) {
    for (const auto& [key, value] : addition.Members()) {
        Json* known = merged.Find(key);
        if (!known) {
            merged.Set(key, value);
        } else if (known->IsObject() && value.IsObject()) {
            // Goes down into objects, so {"a": {"x": 1}} and {"a": {"y": 2}} give one row with
            // both fields. Of two different values the first stays, and an equal one passes
            // silently.
            Merge(*known, value, file);
        } else if (*known != value) {
            Faults::Report(fmt::format("{}:{}: another file gives \"{}\" a different value", file, value.Line(), key));
        }
    }
}

} // namespace

Tables::Tables() {
    TableCheck check;
    for (const std::string& file : Content::Files("tables", ".json")) {
        Guarded(file, [&] { AddFile(file, check); });
    }
    _bundleText = Json::MakeObject({{BundleMember, _gameData}}).ToString();
    _bundleChecksum = platform::crypto::ToHex(platform::crypto::Md5(_bundleText));
}

void Tables::AddFile(const std::string& file, TableCheck& check) {
    Json tables = Content::ReadJson(file);
    Json serverTables = tables[ServerMember];
    // Without a bundle member the file itself is the game's part, and would carry the server's
    // tables into the bundle.
    tables.Remove(ServerMember);
    if (tables.Has(BundleMember)) {
        // Copied first, since the source is a part of the very value that is being replaced.
        tables = Json(tables[BundleMember]);
    }
    for (Json* part : {&serverTables, &tables}) {
        check.TakeOutFaults(file, *part);
    }
    Merge(_serverData, serverTables, file);
    Merge(_gameData, tables, file);
}

const Json& Tables::operator[](std::string_view table) const {
    // The server's table hides one of the game's with the same name; the two are not joined here.
    return _serverData.Has(table) ? _serverData[table] : _gameData[table];
}

const Json& Tables::Row(std::string_view table, const std::string& id, Code whenMissing) const {
    const Json& row = (*this)[table][id];
    Require(!row.IsNull(), whenMissing, fmt::format("the table {} has no such row", table));
    return row;
}

int IntOf(const Json& field) {
    return field.IsNull() ? 0 : field.AsInt();
}

bool FlagOf(const Json& field) {
    return !field.IsNull() && field.AsBool();
}

std::string TextOf(const Json& field) {
    return field.IsNull() ? "" : field.AsText();
}

} // namespace backend
