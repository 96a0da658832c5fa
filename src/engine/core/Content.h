#pragma once

#include "engine/core/Json.h"
#include "engine/core/List.h"

#include <optional>
#include <string>
#include <string_view>

namespace engine {

struct XmlAttribute {
    std::string name;
    std::string value;
};

/// An element of an authored XML file.
struct XmlElement {
    /// Throws a `ContentError` for a text that is malformed or nested too deeply.
    static XmlElement Parse(std::string_view text, const std::string& file);

    const std::string* Find(std::string_view attribute) const;
    std::string GetOr(std::string_view attribute, std::string_view fallback = {}) const;

    std::string tag;
    List<XmlAttribute> attributes;
    List<XmlElement> children;
    std::string text;
    std::string place; ///< File and line.
};

/// The authored files. Paths count from the content folder, as in "prefabs/kit/Button.xml".
class Content {
public:
    /// The files with an ending (".json") in a folder and below it, in alphabetical order.
    static List<std::string> Files(const std::string& folder, const std::string& ending);

    /// The one file below a folder with this name, given without its ending and with as much of its path as is needed.
    static std::optional<std::string> Find(const std::string& folder, const std::string& name,
                                           const std::string& ending);

    // Each throws a `ContentError` when the file is missing or malformed.
    static std::string ReadText(const std::string& path);
    static Json ReadJson(const std::string& path);
    static XmlElement ReadXml(const std::string& path);

    /// Adds a file for this run only, or hides the real one, for a test's fixtures.
    static void Provide(const std::string& path, std::string text);
};

} // namespace engine
