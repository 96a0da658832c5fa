/*
 * Sorts parsed elements into models by name and one shared palette, going down through nested
 * `Models`. ModelLibrary fills it, and the builder then looks up models and colors in it.
 */
#include "engine/render/models/ModelFiles.h"

namespace engine::models {

void ModelFiles::Add(XmlElement element) {
    if (element.tag == "Models") {
        for (XmlElement& child : element.children) {
            Add(std::move(child));
        }
    } else if (element.tag == "Model") {
        AddModel(std::move(element));
    } else if (element.tag == "Palette") {
        AddColors(element);
    } else {
        throw ErrorAt(element, "expected Model, Models or Palette");
    }
}

const XmlElement* ModelFiles::Find(std::string_view name) const {
    auto model = _models.find(name);
    return model != _models.end() ? &model->second : nullptr;
}

List<std::string> ModelFiles::Names() const {
    List<std::string> names;
    for (const auto& [name, model] : _models) {
        names.Add(name);
    }
    return names;
}

void ModelFiles::AddModel(XmlElement model) {
    std::string name = model.GetOr("name");
    if (name.empty()) {
        throw ErrorAt(model, "a model needs a name");
    }
    // A second model of the same name is refused, and the first one stays.
    if (const XmlElement* other = Find(name)) {
        throw ErrorAt(model, fmt::format("there is another model named '{}' at {}", name, other->place));
    }
    // The name is a copy, so moving the element away does not touch the key.
    _models.emplace(name, std::move(model));
}

void ModelFiles::AddColors(const XmlElement& palette) {
    try {
        for (const XmlAttribute& color : palette.attributes) {
            // Each color is stored before the next is read, so it can build on those before it:
            // after `sea="#246"`, `shore="sea+"` is a lighter sea. A repeated name takes the newer
            // color.
            _palette[color.name] = ParseModelColor(color.value, _palette);
        }
    } catch (const std::invalid_argument& mistake) {
        throw ErrorAt(palette, mistake.what());
    }
}

ContentError ErrorAt(const XmlElement& element, std::string_view message) {
    return ContentError(element.place, fmt::format("<{}>: {}", element.tag, message));
}

} // namespace engine::models
