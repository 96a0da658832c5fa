#pragma once

#include "engine/core/Error.h"
#include "engine/render/models/Element.h"

namespace engine::models {

/// The parsed model files: every model by its name, and the palette that they share.
class ModelFiles {
public:
    /// Takes in a file's root: a `Model`, a `Palette`, or `Models` holding several of them.
    void Add(XmlElement element);

    /// Null when there is no such model.
    const XmlElement* Find(std::string_view name) const;
    List<std::string> Names() const;
    const Palette& Colors() const { return _palette; }

private:
    void AddModel(XmlElement model);
    void AddColors(const XmlElement& palette);

    std::map<std::string, XmlElement, std::less<>> _models;
    Palette _palette;
};

ContentError ErrorAt(const XmlElement& element, std::string_view message);

} // namespace engine::models
