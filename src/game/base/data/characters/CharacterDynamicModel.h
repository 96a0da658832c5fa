/*
 * Holds the changeable state of one owned character, with level and experience in observables and
 * the rest in plain fields.
 */
#pragma once

#include "engine/core/Observable.h"
#include "game/Game.h"

namespace game {

/// A character that the user owns.
class CharacterDynamicModel : public virtual Object {
public:
    static void Describe(Type<CharacterDynamicModel>& type);

    int Level() const { return rxLevel.Value(); }
    void SetLevel(int level) { rxLevel.SetValue(level); }
    int Xp() const { return rxXp.Value(); }
    void SetXp(int xp) { rxXp.SetValue(xp); }

    std::string id;
    std::string templateId;
    Observable<int> rxLevel;
    Observable<int> rxXp;
    int fragments = 0;
    int current_health = 0;
    Array<std::string> equipped_items;
    // Instance ids, which `CharacterFactory` resolves through the inventory warehouse.
    Array<std::string> inventories;
};

} // namespace game
