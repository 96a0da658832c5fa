/*
 * Turns the text of XML attributes into typed values, fields and objects, and refuses what does
 * not fit. Text becomes JSON first, and the JSON mapper then converts it by the field's type,
 * loading assets where a reference holds an address. Checks that know the element throw with its
 * place; the others throw a plain Error, to which WithPlace can add one.
 */
#include "engine/scene/Authored.h"

#include "engine/core/Text.h"
#include "engine/scene/Assets.h"

namespace engine {
namespace {

Json JsonOf(const std::string& text, const ValueType& type) {
    // Single quotes save escaping inside an attribute: {'x': 1} is read as {"x": 1}. Text fields
    // are left out, so a string may begin with a bracket.
    if (type.kind != ValueType::Kind::Text && (text.starts_with('{') || text.starts_with('['))) {
        return Json::Parse(Replace(text, "'", "\""));
    }
    if (type.IsSequence()) {
        // Items stay text here, so "1, 2" becomes ["1", "2"] and the mapper converts each to the
        // element type.
        return Json::MakeArray(SplitWords(text, ",").Select([](const std::string& item) { return Json(item); }));
    }
    return text;
}

} // namespace

XmlElement ReadAuthored(const std::string& folder, const std::string& name) {
    const std::optional<std::string> path = Content::Find(folder, name, ".xml");
    if (!path) {
        throw ContentError(folder, fmt::format("there is no \"{}\"", name));
    }
    return Content::ReadXml(*path);
}

void AllowAttributes(const XmlElement& element, std::string_view names) {
    const List<std::string> allowed = SplitWords(names);
    for (const XmlAttribute& attribute : element.attributes) {
        if (!allowed.Contains(attribute.name)) {
            throw ContentError(element.place, fmt::format("<{}> has no \"{}\"", element.tag, attribute.name));
        }
    }
}

void RefuseElement(const XmlElement& element) {
    throw ContentError(element.place, fmt::format("<{}> does not belong here", element.tag));
}

const std::string& RequiredAttribute(const XmlElement& element, std::string_view name) {
    const std::string* text = element.Find(name);
    if (!text) {
        throw ContentError(element.place, fmt::format("<{}> needs \"{}\"", element.tag, name));
    }
    return *text;
}

void ReadText(const std::string& text, const ValueType& type, void* value) {
    JsonOptions options;
    options.resolve = [](const std::string& address, const ValueType& reference) {
        return Assets::Load(reference, address);
    };
    ReadValue(JsonOf(text, type), type, value, options);
}

void SetField(Object& object, const Field& field, const std::string& text) {
    void* member = field.In(AddressOf(object));
    if (!field.IsProperty()) {
        ReadText(text, *field.type, member);
    } else if (field.set) {
        // A property has no memory of its own to write into, so the value is built aside and
        // handed to the setter.
        const AnyValue value(*field.type);
        ReadText(text, *field.type, value.Get());
        field.set(field.setter, member, value.Get());
    } else {
        throw Error("\"{}\" cannot be set", field.name);
    }
}

const Field& RequiredField(const TypeInfo& type, const std::string& name) {
    const Field* field = type.FindField(name);
    if (!field) {
        throw Error("{} has no field \"{}\"", type.name, name);
    }
    return *field;
}

Ref<Object> CreateSubclass(const std::type_info& base, const std::string& name) {
    // The colons keep "Door" from matching "game::TrapDoor", while "game::Door" still fits. A name
    // that two subclasses share is refused until a namespace tells them apart.
    const std::string ending = "::" + name;
    const List<const TypeInfo*> found = TypeInfo::All().Where([&](const TypeInfo* type) {
        return (type->fullName == name || type->fullName.ends_with(ending)) && type->Is(base);
    });
    if (found.Count() != 1) {
        throw Error("{} {} is called \"{}\"", found.IsEmpty() ? "no" : "more than one", ClassName(base), name);
    }
    return found.First()->Create();
}

} // namespace engine
