#pragma once

#include "engine/core/Content.h"
#include "engine/core/JsonMapper.h"

// Reading the XML of clips, animators, graphs and sounds. Every mistake is a `ContentError` with its place.
namespace engine {

/// The root of the XML file of that name below a content folder.
XmlElement ReadAuthored(const std::string& folder, const std::string& name);

/// Runs `work`, and gives what it throws a place unless that has one.
template <class Work>
auto WithPlace(const std::string& place, Work work) {
    try {
        return work();
    } catch (const ContentError&) {
        throw;
    } catch (const Error& error) {
        throw ContentError(place, error.what());
    }
}

/// Refuses any other attribute than these, which are separated by blanks.
void AllowAttributes(const XmlElement& element, std::string_view names);
[[noreturn]] void RefuseElement(const XmlElement& element);
const std::string& RequiredAttribute(const XmlElement& element, std::string_view name);

template <class T>
T AttributeOr(const XmlElement& element, std::string_view name, T fallback) {
    const std::string* text = element.Find(name);
    return text ? WithPlace(element.place, [&] { return FromJson<T>(*text); }) : fallback;
}

/// Reads an attribute's text into a value. A list is "a, b", a record is JSON, and a reference is an address.
void ReadText(const std::string& text, const ValueType& type, void* value);

/// Sets a described field from an attribute's text.
void SetField(Object& object, const Field& field, const std::string& text);
const Field& RequiredField(const TypeInfo& type, const std::string& name);

/// A new object of the registered subclass of `base` that has this name, which may include namespaces.
Ref<Object> CreateSubclass(const std::type_info& base, const std::string& name);

} // namespace engine
