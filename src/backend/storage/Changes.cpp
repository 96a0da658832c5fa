#include "backend/storage/Changes.h"

#include "engine/core/Text.h"
#include "engine/core/calendar/Moments.h"

namespace backend {
namespace {

using engine::Join;
using engine::List;
using engine::SplitWords;

/// The way to a value: the keys of the objects that hold it, and its own.
using Path = List<Json>;

void Collect(const Json& before, const Json& after, const Path& path, Json& changes) {
    if (before == after) {
        return;
    }
    if (!before.IsObject() || !after.IsObject()) {
        changes.Add(Json::MakeObject({{"path", Json::MakeArray(path)}, {"from", before}, {"to", after}}));
        return;
    }
    const auto collectMember = [&](const std::string& key) {
        Path inner = path;
        inner.Add(key);
        Collect(before[key], after[key], inner, changes);
    };
    for (const auto& [key, value] : after.Members()) {
        collectMember(key);
    }
    for (const auto& [key, value] : before.Members()) {
        if (!after.Has(key)) {
            collectMember(key);
        }
    }
}

bool IsWhole(const Json& value) {
    return value.GetKind() == Json::Kind::Integer;
}

/// The entries of a list, or of a text that names them between commas.
List<Json> Entries(const Json& value) {
    return value.IsText() ? SplitWords(value.AsText(), ",").Select([](const std::string& name) { return Json(name); })
                          : value.Items();
}

/// What has been added to the list goes, what was removed comes back, and what others have added since stays. A text is
/// a list if it has grown by whole names.
Json UndoEntries(const Json& change, const Json& now) {
    const List<Json> from = Entries(change["from"]);
    const List<Json> to = Entries(change["to"]);
    const auto isGone = [&](const Json& entry) { return !to.Contains(entry); };
    if (now.IsText() && from.Any(isGone)) {
        return now;
    }
    List<Json> entries = Entries(now).Where([&](const Json& entry) { return isGone(entry) || from.Contains(entry); });
    entries.AddRange(from.Where([&](const Json& entry) { return isGone(entry) && !entries.Contains(entry); }));
    return now.IsText() ? Json(Join(entries.Select(std::mem_fn(&Json::AsText)), ",")) : Json::MakeArray(entries);
}

/// A new value as it was before anything had been added to it. Texts and times are no amounts, and stay.
Json Emptied(const Json& value) {
    if (IsWhole(value) && !engine::moments::IsMoment(value.AsInt64())) {
        return 0;
    }
    if (value.IsArray()) {
        return Json::MakeArray();
    }
    if (!value.IsObject()) {
        return value;
    }
    Json emptied = Json::MakeObject();
    for (const auto& [key, member] : value.Members()) {
        if (!member.IsObject()) {
            emptied.Set(key, Emptied(member));
        }
    }
    return emptied;
}

/// What holds the value at the end of the path. Null when that has gone since, and there is nothing left to correct.
Json* OwnerOf(const Path& path, Json& state) {
    Json* owner = &state;
    for (int depth = 0; depth + 1 < path.Count() && owner; ++depth) {
        owner = owner->Find(path[depth].AsText());
        owner = owner && owner->IsObject() ? owner : nullptr;
    }
    return owner;
}

} // namespace

Json ChangesBetween(const Json& before, const Json& after) {
    Json changes = Json::MakeArray();
    Collect(before, after, {}, changes);
    return changes;
}

void Undo(const Json& changes, Json& state) {
    for (const Json& change : changes.Items()) {
        const Path& path = change["path"].Items();
        Json* owner = OwnerOf(path, state);
        if (!owner) {
            continue;
        }
        const std::string key = path.Last().AsText();
        const Json now = (*owner)[key];
        const Json& to = change["to"];
        const bool haveOthersAdded = change["from"].IsNull() && !now.IsNull() && now != to;
        const Json from = haveOthersAdded ? Emptied(to) : change["from"];
        if (from.IsObject() && to.IsObject() && now.IsObject()) {
            Undo(ChangesBetween(from, to), owner->GetOrAdd(key));
        } else if (IsWhole(from) && IsWhole(to) && IsWhole(now)) {
            owner->Set(key, now.AsInt64() - to.AsInt64() + from.AsInt64());
        } else if (now == to && from.IsNull()) {
            owner->Remove(key);
        } else if (now == to) {
            owner->Set(key, from);
        } else if (now.GetKind() == to.GetKind() && (now.IsArray() || now.IsText())) {
            owner->Set(key, UndoEntries(change, now));
        }
    }
}

} // namespace backend
