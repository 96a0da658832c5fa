#pragma once

#include "backend/Refusal.h"
#include "engine/core/Json.h"

namespace backend {

using namespace engine;

class TableCheck;

/// The game's data: all files below content/tables, merged.
///
/// A file's members are tables, each an object of rows by id. Several files may add to one table, and to one row;
/// two different values for one field are a content fault. The tables inside a member "server" stay on the server.
class Tables {
public:
    /// The member of a file that stays on the server, and the one in which the game downloads its tables.
    static constexpr const char* ServerMember = "server";
    static constexpr const char* BundleMember = "gameData";

    Tables();

    /// A table of the game's or of the server's own; empty when there is none of that name.
    const Json& operator[](std::string_view table) const;

    /// A row that the call names, which is refused when there is none.
    const Json& Row(std::string_view table, const std::string& id, Code whenMissing = Code::BadParameters) const;

    /// The first row that matches, or null.
    template <class Predicate>
    const Json* FindRow(std::string_view table, Predicate matches) const {
        for (const JsonMember& row : (*this)[table].Members()) {
            if (matches(row.value)) {
                return &row.value;
            }
        }
        return nullptr;
    }

    /// The game's tables, and the bundle in which it downloads them. The bundle's name changes with its text.
    const Json& GameData() const { return _gameData; }
    const std::string& BundleText() const { return _bundleText; }
    const std::string& BundleChecksum() const { return _bundleChecksum; }
    std::string BundleName() const { return "game-data-" + _bundleChecksum; }

private:
    void AddFile(const std::string& file, TableCheck& check);

    Json _gameData = Json::MakeObject();
    Json _serverData = Json::MakeObject();
    std::string _bundleText;
    std::string _bundleChecksum;
};

// A row may leave a field out, and then has its zero value, as in the game.
int IntOf(const Json& field);
bool FlagOf(const Json& field);
std::string TextOf(const Json& field);

} // namespace backend
