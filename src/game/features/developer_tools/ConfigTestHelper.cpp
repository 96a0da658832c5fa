/*
 * Reads and writes configurations of any described type through its field table: a Record pairs a
 * type with an address, and a field finds its own place from that address. SetAllFieldsOf walks
 * down through Nested, while SetFieldInClone repeats one change on a copy.
 */
#include "game/features/developer_tools/ConfigTestHelper.h"

namespace game {
namespace {

// Writes without a check, so the field must be of kind Bool.
void SetFlag(ConfigTestHelper::Record record, const Field& field, bool value) {
    *static_cast<bool*>(field.In(record.address)) = value;
}

} // namespace

std::optional<ConfigTestHelper::Record> ConfigTestHelper::Record::Nested(const Field& field) const {
    const ValueType* held = field.type;
    void* value = field.In(address);
    // Only an optional with a value is unwrapped. An empty one keeps its kind and so gives none
    // below, as does an optional flag.
    if (held->kind == ValueType::Kind::Optional && held->count(value) > 0) {
        value = held->at(value, 0);
        held = held->element;
    }
    if (held->kind != ValueType::Kind::Record) {
        return std::nullopt;
    }
    return Record{&TypeInfo::Of(*held->type), value};
}

void ConfigTestHelper::SetFieldInClone(Record clone, Record current, const Field& field, bool value) {
    if (current.type == clone.type) {
        SetFlag(clone, field, value);
        return;
    }
    for (const Field& holder : clone.type->fields) {
        const std::optional<Record> nested = clone.Nested(holder);
        const Field* namesake = nested ? nested->type->FindField(field.name) : nullptr;
        // The caller has applied the exceptions already; here the kind matters, since a namesake
        // of another type must not be written as a bool.
        if (namesake && IsSwitch(*namesake)) {
            SetFlag(*nested, *namesake, value);
        }
    }
}

bool ConfigTestHelper::IsSwitch(const Field& field, const Exceptions& exceptions) {
    return field.type->kind == ValueType::Kind::Bool && !exceptions.Contains(field.name);
}

void ConfigTestHelper::SetAllFieldsOf(Record record, bool value, const Exceptions& exceptions) {
    for (const Field& field : record.type->fields) {
        // A flag that is excepted goes on to Nested, which gives none for it, so it keeps its
        // value.
        if (IsSwitch(field, exceptions)) {
            SetFlag(record, field, value);
        } else if (const std::optional<Record> nested = record.Nested(field)) {
            SetAllFieldsOf(*nested, value, exceptions);
        }
    }
}

} // namespace game
