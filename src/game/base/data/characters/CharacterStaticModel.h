#pragma once

#include "game/Game.h"

namespace game {

/// A kind of character.
class CharacterStaticModel : public virtual Object {
public:
    static void Describe(Type<CharacterStaticModel>& type);

    const List<std::string>& EvolutionItems() const { return evolution_items; }
    const List<int>& EvolutionQuantity() const { return evolution_quantity; }
    const List<int>& EvolutionAmount() const { return evolution_amounts; }
    const List<int>& ExperienceRequired() const { return experience_required; }
    const List<int>& HP() const { return hp; }

    /// Ten empty entries when the template has none.
    List<std::string> EvolutionResources() const;

    std::string id;
    std::string name;
    std::string view;
    int rarity = 0;
    int max_level = 0;
    Array<std::string> evolution_items;
    Array<int> evolution_quantity;
    Array<std::string> evolution_resources;
    Array<int> evolution_amounts;
    std::string evolution_target; ///< The template of the evolved form.
    Array<int> experience_required;
    std::string exp_curve;
    Array<int> hp; ///< The least and the most health.
    std::string hp_curve;
};

} // namespace game
