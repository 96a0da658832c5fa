/*
 * Defines the descriptions of the plain types and lets callers read or fill a reference through an
 * untyped pointer. The description's kind decides which handle type that pointer is cast to.
 */
#include "engine/core/ValueType.h"

namespace engine {

namespace detail {

constinit const ValueType Described<bool>::type = Basics<bool>(Kind::Bool);
constinit const ValueType Described<int>::type = Basics<int>(Kind::Int);
constinit const ValueType Described<int64_t>::type = Basics<int64_t>(Kind::Int64);
constinit const ValueType Described<float>::type = Basics<float>(Kind::Float);
constinit const ValueType Described<double>::type = Basics<double>(Kind::Double);
constinit const ValueType Described<std::string>::type = Basics<std::string>(Kind::Text);
constinit const ValueType Described<Json>::type = Basics<Json>(Kind::Json);

} // namespace detail

// Check IsReference first: whatever is not a Ref is read here as a weak handle.
Object* ValueType::GetReference(const void* value) const {
    return kind == Kind::Ref ? static_cast<const Handle<Hold::Own>*>(value)->GetObject()
                             : static_cast<const Handle<Hold::Watch>*>(value)->GetObject();
}

bool ValueType::SetReference(void* value, Object* object) const {
    // The cast may shift the address when a class has several bases, so the handle keeps this
    // pointer and not `object`. A null object skips the test below and empties the handle.
    void* pointer = object ? cast(object) : nullptr;
    if (object && !pointer) {
        return false;
    }
    Lifetime* lifetime = object ? &object->GetLifetime() : nullptr;
    if (kind == Kind::Ref) {
        *static_cast<Handle<Hold::Own>*>(value) = {pointer, lifetime};
    } else {
        *static_cast<Handle<Hold::Watch>*>(value) = {pointer, lifetime};
    }
    return true;
}

AnyValue::AnyValue(const ValueType& type) : _type(type), _value(type.create()) {}

AnyValue::~AnyValue() {
    _type.destroy(_value);
}

} // namespace engine
