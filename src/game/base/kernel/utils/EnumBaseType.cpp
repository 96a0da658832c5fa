#include "game/base/kernel/utils/EnumBaseType.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

namespace {

struct Member {
    const std::type_info* enumeration;
    std::string identifier;
    std::string name;
};

/// Members are constants of the program, so their list outlasts a run. A member's value is its place in it.
List<Member>& Members() {
    static List<Member> members;
    return members;
}

} // namespace

EnumBaseType::EnumBaseType(const std::type_info& enumeration, std::string_view name, std::string_view identifier)
    : _value(Members().Count()), _name(ToUpper(name)) {
    Members().Add({&enumeration, std::string(identifier.empty() ? name : identifier), _name});
}

bool EnumBaseType::TryBecome(const std::type_info& enumeration, std::string_view identifier) {
    const std::string wanted = Trim(identifier);
    const int index = Members().FindIndex([&](const Member& member) {
        return *member.enumeration == enumeration && EqualsIgnoreCase(member.identifier, wanted);
    });
    if (index < 0) {
        Debug::LogError(wanted + " is not defined for type " + ClassName(enumeration));
        return false;
    }
    _value = index;
    _name = Members()[index].name;
    return true;
}

} // namespace game
