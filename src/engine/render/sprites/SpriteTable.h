#pragma once

#include "engine/render/sprites/Sprite.h"

#include <set>

namespace engine {

/// All the files of content/sprites as one table. An entry is a recipe, or the name of the sprite that it stands for;
/// a name that starts with "$" is a constant, and one that starts with "_" a template for others to be `like`.
class SpriteTable {
public:
    SpriteTable();

    /// Throws a `ContentError` for an entry with a mistake.
    Ref<Sprite> Find(const std::string& name);
    Ref<Sprite> FindOrReport(const std::string& name);

    /// Without constants and templates.
    List<std::string> Names() const;

private:
    struct Entry {
        Json json;
        std::string file;
        Ref<Sprite> sprite;
        bool isLoading = false;

        std::string Place() const;
    };

    Ref<Sprite> Read(const std::string& name, const Entry& entry);
    Json WithTemplates(const Json& recipe, int depth) const;
    Json Substituted(const Json& value, const Json& parameters, int depth) const;
    Json ValueOfParameter(const std::string& text, const Json& parameters, int depth) const;

    Map<std::string, Entry> _entries;
    std::set<std::string> _reported;
};

} // namespace engine
