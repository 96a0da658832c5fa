#pragma once

#include "game/Game.h"

namespace game {

/// The saved record of a module that is not built. It keeps whatever members a save holds, so that none is lost.
class PendingRecord : public virtual Object {
public:
    static void Describe(Type<PendingRecord>& type);

private:
    Json _otherMembers;
};

/// Gives back the record that it was last handed, or else an empty one.
template <class Record>
class KeptRecord {
public:
    void Keep(const Ref<Record>& record) { _record = record; }
    Ref<Record> Get() const { return _record ? _record : New<Record>(); }

private:
    Ref<Record> _record;
};

} // namespace game
