/*
 * Gathers the entries of all sprite files at the start and makes a sprite of one when it is first
 * asked for. `Read` merges the templates, puts values in place of parameters, maps the result to a
 * recipe and checks it. Sprites named in a recipe are loaded on the way, so `Find` can be entered
 * again for another name. Entries whose names are parameters serve as constants for all recipes
 * and are never sprites themselves.
 */
#include "engine/render/sprites/SpriteTable.h"

#include "engine/core/Content.h"
#include "engine/core/JsonMapper.h"
#include "engine/core/Log.h"
#include "engine/render/sprites/SpriteRecipe.h"

namespace engine {
namespace {

/// Templates or parameters that lead to each other more often than this go round in a circle.
constexpr int DeepestChain = 16;

bool IsParameter(std::string_view name) {
    // A letter must follow, so a text such as "$5" stays as it is. The cast is needed because
    // `isalpha` is undefined for negative values.
    return name.size() > 1 && name[0] == '$' && std::isalpha(static_cast<unsigned char>(name[1]));
}

} // namespace

SpriteTable::SpriteTable() {
    for (const std::string& file : Content::Files("sprites", ".json")) {
        const Json table = Content::ReadJson(file);
        for (const auto& [name, json] : table.Members()) {
            const Entry entry{json, file};
            // The first entry stays and the later one is only reported.
            if (const Entry* earlier = _entries.Find(name)) {
                Faults::Report(
                    fmt::format("{}: the sprite \"{}\" is already in {}", entry.Place(), name, earlier->Place()));
            } else {
                _entries.Add(name, entry);
            }
        }
    }
}

Ref<Sprite> SpriteTable::Find(const std::string& name) {
    Entry* entry = IsParameter(name) ? nullptr : _entries.Find(name);
    if (!entry || entry->sprite) {
        return entry ? entry->sprite : nullptr;
    }
    // Still set when a recipe leads back to its own name, which would otherwise recurse without
    // end. It stays set after success, where the finished sprite is returned before this test.
    if (std::exchange(entry->isLoading, true)) {
        throw Error("\"{}\" is made of itself", name);
    }
    try {
        entry->sprite = Read(name, *entry);
    } catch (const Error& error) {
        // Lets a later call try again and meet the real error, not the one about being made of
        // itself.
        entry->isLoading = false;
        throw ContentError(entry->Place(), fmt::format("in the sprite \"{}\": {}", name, error.what()));
    }
    return entry->sprite;
}

Ref<Sprite> SpriteTable::FindOrReport(const std::string& name) {
    Ref<Sprite> sprite;
    // A name that failed once is not tried again and gives an empty reference.
    if (!_reported.contains(name) && !Guarded("sprite", [&] { sprite = Sprite::Load(name); })) {
        _reported.insert(name);
    }
    return sprite;
}

// Names with a leading underscore are left out here, though `Find` still knows them.
List<std::string> SpriteTable::Names() const {
    return _entries.Keys().Where([](const std::string& name) { return !IsParameter(name) && !name.starts_with('_'); });
}

std::string SpriteTable::Entry::Place() const {
    return fmt::format("{}:{}", file, json.Line());
}

Ref<Sprite> SpriteTable::Read(const std::string& name, const Entry& entry) {
    // A text is another sprite's name: the recipe is copied, but the new sprite has its own name
    // and pictures.
    if (entry.json.IsText()) {
        return New<Sprite>(name, Sprite::Load(entry.json.AsText())->Recipe());
    }
    const Json whole = WithTemplates(entry.json, 0);
    const JsonOptions options{
        .contentFile = entry.file,
        .resolve = [](const std::string& other, const ValueType&) -> Ref<Object> { return Sprite::Load(other); }};
    // The merged recipe is also its own list of parameters, so a recipe can give values to the
    // parameters of the template it is like.
    auto recipe = FromJson<SpriteRecipe>(Substituted(whole, whole, 0), options);
    if (recipe.size.x <= 0 || recipe.size.y <= 0) {
        throw Error("it needs a size");
    }
    recipe.Check();
    return New<Sprite>(name, std::move(recipe));
}

Json SpriteTable::WithTemplates(const Json& recipe, int depth) const {
    if (!recipe.Has("like")) {
        return recipe;
    }
    const Entry* original = _entries.Find(recipe["like"].AsText());
    if (!original || !original->json.IsObject() || depth > DeepestChain) {
        throw Error("it cannot be like {}", recipe["like"].ToString());
    }
    // The template is resolved first, so the recipe's own members win. They replace whole values:
    // its "layers" take the place of the template's and are not added to them.
    Json whole = WithTemplates(original->json, depth + 1);
    for (const auto& [key, value] : recipe.Members()) {
        whole.Set(key, value);
    }
    // Removed last, because the loop has just copied the recipe's own "like" into it.
    whole.Remove("like");
    return whole;
}

// `depth` grows only when a parameter is followed, not with nesting, so deep recipes do not count
// as circles.
Json SpriteTable::Substituted(const Json& value, const Json& parameters, int depth) const {
    if (value.IsArray()) {
        return Json::MakeArray(
            value.Items().Select([&](const Json& item) { return Substituted(item, parameters, depth); }));
    }
    if (value.IsObject()) {
        Json object = value;
        for (const auto& [key, member] : value.Members()) {
            if (IsParameter(key)) {
                object.Remove(key);
            } else {
                object.Set(key, Substituted(member, parameters, depth));
            }
        }
        return object;
    }
    const bool namesParameter = value.IsText() && IsParameter(value.AsText());
    return namesParameter ? ValueOfParameter(value.AsText(), parameters, depth) : value;
}

/// What follows the name after a blank is kept, behind the value.
Json SpriteTable::ValueOfParameter(const std::string& text, const Json& parameters, int depth) const {
    const std::string name = text.substr(0, text.find(' '));
    const Entry* constant = _entries.Find(name);
    if ((!parameters.Has(name) && !constant) || depth > DeepestChain) {
        throw Error("{} has no value", name);
    }
    // The recipe's own value goes before a constant of the same name, and may itself name
    // parameters.
    const Json found = Substituted(parameters.Has(name) ? parameters[name] : constant->json, parameters, depth + 1);
    // Alone, a parameter may stand for any JSON, such as a list. With more behind it, it must be a
    // text: "$leaf darker 0.2" with "#58C84D" for $leaf becomes "#58C84D darker 0.2".
    return name == text ? found : Json(found.AsText() + text.substr(name.size()));
}

} // namespace engine
