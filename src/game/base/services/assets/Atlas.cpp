/*
 * Keeps sprites in two forms: the authored list `spritesData`, and the index `atlasDict`, from
 * which lookups are served. `Setup` copies the list into the index, so it has to run before
 * `GetSprite` can find anything. The remaining methods check the list, extend it or prepare an
 * entry for it, and leave the index alone.
 */
#include "game/base/services/assets/Atlas.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

DESCRIBE(SpriteData) {
    FIELDS(sprite, name);
}

DESCRIBE(Atlas) {
    FIELDS(spritesData);
    OPTIONAL_FIELDS(_spriteToAdd, _nameToAdd, _spriteListToAdd);
    METHODS(CheckIntegrity, TryWriteName, AddSpriteData, AddSpriteListData);
}

void Atlas::Setup() {
    for (const SpriteData& entry : spritesData) {
        // Names already indexed are kept on a repeated `Setup` too: new names join, but one whose
        // sprite has since changed in the list keeps its old sprite.
        if (!atlasDict.Contains(entry.name)) {
            atlasDict.Set(entry.name, entry.sprite);
        }
    }
}

Ref<Sprite> Atlas::GetSprite(const std::string& name) const {
    return atlasDict.GetOr(name);
}

void Atlas::AddSprite(const std::string& name, const Ref<Sprite>& sprite) {
    const SpriteData entry{sprite, name};
    // Entries are equal when their names are, so adding "coin" with a second sprite leaves the
    // first one listed.
    if (!spritesData.Contains(entry)) {
        spritesData.Add(entry);
    }
}

void Atlas::CheckIntegrity() {
    List<std::string> names;
    List<Ref<Sprite>> sprites;
    for (const SpriteData& entry : spritesData) {
        // Each entry is compared with those before it, so a name listed three times is logged
        // twice.
        if (names.Contains(entry.name)) {
            Debug::LogError("string duplicated " + entry.name);
        }
        // Entries without a sprite are passed over, or several of them would count as duplicates
        // of each other.
        if (entry.sprite && sprites.Contains(entry.sprite)) {
            Debug::LogErrorFormat("Sprite duplicated {0}", entry.sprite->Name());
        }
        names.Add(entry.name);
        sprites.Add(entry.sprite);
    }
}

void Atlas::TryWriteName() {
    _nameToAdd = _spriteToAdd ? _spriteToAdd->Name() : "";
}

void Atlas::AddSpriteData() {
    // A missing sprite or an empty name ends here without a log; only a clash with the list is
    // logged.
    if (_spriteToAdd && !_nameToAdd.empty() && ShouldAddToAtlas(_spriteToAdd, _nameToAdd)) {
        spritesData.Add({_spriteToAdd, _nameToAdd});
    }
}

void Atlas::AddSpriteListData() {
    for (const Ref<Sprite>& sprite : _spriteListToAdd) {
        // The check sees what earlier rounds have added, so a sprite that occurs twice in the
        // input is refused the second time.
        if (ShouldAddToAtlas(sprite, sprite->Name())) {
            spritesData.Add({sprite, sprite->Name()});
        }
    }
}

bool Atlas::ShouldAddToAtlas(const Ref<Sprite>& sprite, const std::string& name) const {
    for (const SpriteData& entry : spritesData) {
        // Stricter than `AddSprite`: a sprite already listed under another name is refused as
        // well. When both match, the warning names the sprite.
        if (entry.sprite == sprite || entry.name == name) {
            Debug::LogWarning(entry.sprite == sprite ? "Atlas already contains sprite" : "Atlas already contains name");
            return false;
        }
    }
    return true;
}

} // namespace game
