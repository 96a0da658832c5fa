/*
 * Finds content files by folder, name and ending, and reads them as text, JSON or XML.
 * `ContentIndex` lists the paths once per run, relative to the content folder, and `Files` and
 * `Find` search that list instead of the disk. `ReadJson` and `ReadXml` both go through
 * `ReadText`, so a text given to `Provide` takes the place of a file for them as well. Errors
 * carry the file, and the line where it is known.
 */
#include "engine/core/Content.h"

#include "engine/core/Engine.h"
#include "engine/core/Map.h"
#include "engine/core/Text.h"

#include <pugixml.hpp>

#include <filesystem>
#include <fstream>
#include <set>
#include <sstream>

namespace engine {

namespace {

// Limits the recursion of `Copy`. The root has depth 0, so an element at depth 129 is refused.
constexpr int DeepestXmlNesting = 128;

/// The paths of all content files, listed once in a run.
struct ContentIndex {
    ContentIndex() {
        const std::string root = Engine::Current().Options().contentFolder + "/";
        std::error_code missingFolder;
        // With an error code a missing folder gives an empty range instead of an exception, and so
        // ends in the clearer error below.
        for (const auto& entry : std::filesystem::recursive_directory_iterator(root, missingFolder)) {
            if (entry.is_regular_file()) {
                Add(entry.path().string().substr(root.size()));
            }
        }
        if (paths.empty()) {
            throw Error("There is no content in the folder {}", root);
        }
    }

    void Add(const std::string& path) {
        // A path that is listed already must not enter `byFileName` twice, or `Find` would take
        // the file for its own namesake.
        if (paths.insert(path).second) {
            byFileName.GetOrAdd(FileNameOf(path)).Add(path);
        }
    }

    // Without a slash `rfind` gives `npos`, and adding 1 wraps to 0, which keeps the whole path.
    static std::string FileNameOf(const std::string& path) { return path.substr(path.rfind('/') + 1); }

    std::set<std::string> paths;
    Map<std::string, List<std::string>> byFileName;
    Map<std::string, std::string> provided;
};

/// Copies a parsed document, noting each element's line.
class XmlCopier {
public:
    XmlCopier(std::string_view text, const std::string& file) : _text(text), _file(file) {}

    /// Offsets are asked for in rising order.
    std::string PlaceAt(std::ptrdiff_t offset) {
        for (; _counted < std::min(offset, std::ssize(_text)); ++_counted) {
            _line += _text[_counted] == '\n';
        }
        return fmt::format("{}:{}", _file, _line);
    }

    XmlElement Copy(const pugi::xml_node& node, int depth) {
        XmlElement element{node.name(), {}, {}, node.text().get(), PlaceAt(node.offset_debug())};
        if (depth > DeepestXmlNesting) {
            throw ContentError(element.place, "Nested too deeply");
        }
        for (const pugi::xml_attribute& attribute : node.attributes()) {
            element.attributes.Add({attribute.name(), attribute.value()});
        }
        for (const pugi::xml_node& child : node.children()) {
            // Text is a child node too, but it has been taken through `node.text()` already.
            if (child.type() == pugi::node_element) {
                element.children.Add(Copy(child, depth + 1));
            }
        }
        return element;
    }

private:
    std::string_view _text;
    const std::string& _file;
    std::ptrdiff_t _counted = 0;
    int _line = 1;
};

} // namespace

XmlElement XmlElement::Parse(std::string_view text, const std::string& file) {
    XmlCopier copier(text, file);
    pugi::xml_document document;
    // The encoding is fixed so that it is not guessed and the text not converted; the offsets then
    // fit `text`.
    const pugi::xml_parse_result result =
        document.load_buffer(text.data(), text.size(), pugi::parse_default, pugi::encoding_utf8);
    if (!result) {
        throw ContentError(copier.PlaceAt(result.offset), result.description());
    }
    return copier.Copy(document.document_element(), 0);
}

// The pointer leads into this element, so it must not be used after the element is gone.
const std::string* XmlElement::Find(std::string_view attribute) const {
    const int index = attributes.FindIndex([&](const XmlAttribute& candidate) { return candidate.name == attribute; });
    return index >= 0 ? &attributes[index].value : nullptr;
}

std::string XmlElement::GetOr(std::string_view attribute, std::string_view fallback) const {
    const std::string* value = Find(attribute);
    return value ? *value : std::string(fallback);
}

List<std::string> Content::Files(const std::string& folder, const std::string& ending) {
    List<std::string> files;
    for (const std::string& path : PerRun<ContentIndex>().paths) {
        // The added slash keeps the folder `ui` from matching `uikit/a.xml`. Files in subfolders
        // are included.
        if (path.starts_with(folder + "/") && path.ends_with(ending)) {
            files.Add(path);
        }
    }
    return files;
}

std::optional<std::string> Content::Find(const std::string& folder, const std::string& name,
                                         const std::string& ending) {
    // The name may contain folders: `shop/main` with `.xml` looks up `main.xml`, then keeps paths
    // that end in `/shop/main.xml`. The leading slash rules out `workshop/main.xml`. Two hits are
    // an error, since neither could be preferred.
    const std::string wanted = "/" + name + ending;
    const List<std::string> found =
        PerRun<ContentIndex>().byFileName.GetOr(ContentIndex::FileNameOf(wanted)).Where([&](const std::string& path) {
            return path.starts_with(folder + "/") && ("/" + path).ends_with(wanted);
        });
    if (found.Count() > 1) {
        throw ContentError(found[1], fmt::format("'{}' is also the name of {}", name, found[0]));
    }
    return found.IsEmpty() ? std::nullopt : std::optional(found.First());
}

std::string Content::ReadText(const std::string& path) {
    if (const std::string* text = PerRun<ContentIndex>().provided.Find(path)) {
        return *text;
    }
    const std::ifstream file(Engine::Current().Options().contentFolder + "/" + path, std::ios::binary);
    if (!file) {
        throw ContentError(path, "There is no such content file");
    }
    // An empty file gives an empty string, not an error.
    return (std::ostringstream() << file.rdbuf()).str();
}

Json Content::ReadJson(const std::string& path) {
    try {
        return Json::Parse(ReadText(path), path);
    } catch (const JsonReaderError& error) {
        // Splits at the first colon that a space follows: `a.json:3: bad` is cut at 8, into the
        // place `a.json:3` and the message `bad`.
        const std::string message = error.what();
        const size_t placeEnd = message.find(": ");
        throw ContentError(message.substr(0, placeEnd), message.substr(placeEnd + 2));
    }
}

XmlElement Content::ReadXml(const std::string& path) {
    return XmlElement::Parse(ReadText(path), path);
}

void Content::Provide(const std::string& path, std::string text) {
    ContentIndex& index = PerRun<ContentIndex>();
    // Listed as well, so that `Files` and `Find` see a path that is not on the disk.
    index.Add(path);
    index.provided.Set(path, std::move(text));
}

} // namespace engine
