#pragma once

#include "backend/Tables.h"

namespace backend {

/// All that the server keeps of one player, apart from the saves. A call's changes are stored when it succeeds,
/// and its reply then carries the profile and every dynamic record that it has edited.
class Player {
public:
    static constexpr const char* Gems = "gems";

    explicit Player(Json state) : _state(std::move(state)) {}

    std::string Id() const { return Profile()["id_user"].AsText(); }

    /// The user object, as the game reads it.
    const Json& Profile() const { return _state["profile"]; }
    Json& EditProfile() { return _state.GetOrAdd("profile"); }

    /// The server holds the premium resources and those of buildings. All other currencies live in the park's save.
    bool Holds(const std::string& resource) const { return Profile()["resources"].Has(resource); }
    int AmountOf(const std::string& resource) const { return IntOf(Profile()["resources"][resource]); }
    void Earn(const std::string& resource, int amount);
    void Spend(const std::string& resource, int amount, Code whenUncovered = Code::InGameInsufficientResources);

    /// The game's dynamic data: tables of records by id, and a few single objects.
    const Json& DynamicData() const { return _state["dynamicData"]; }
    /// A record to change, null while it is new. The reference is good until the next edit.
    Json& EditRecord(const std::string& table, const std::string& id);
    /// No reply can tell the game of this, so it must remove its own copy.
    void RemoveRecord(const std::string& table, const std::string& id);
    /// A member that the game replaces whole, such as "sales" or "inbox".
    Json& EditWhole(const std::string& member);
    void AddToStatistic(const std::string& id, int amount);

    /// What a feature remembers and the game never sees.
    Json& Notes(const std::string& feature) { return _state.GetOrAdd("notes").GetOrAdd(feature); }

    const Json& State() const { return _state; }
    /// Undoes what `ChangesBetween` has found between two states.
    void TakeBack(const Json& changes);
    /// Moves every time in the record; see `engine::moments`.
    void SetMomentsBack(int seconds);
    Json EditedDynamicData() const;

private:
    Json _state;
    List<std::pair<std::string, std::string>> _editedRecords;
    List<std::string> _editedMembers;
};

/// The sum of a stored amount and a new one, or the greatest integer that the game knows: who has that much still gets
/// the rest of a prize.
int CappedSum(int stored, int added);

} // namespace backend
