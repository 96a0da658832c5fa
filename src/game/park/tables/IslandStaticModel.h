#pragma once

#include "game/Game.h"

namespace game {

/// One island: its zones, its evolutions, what opens it and the offers that belong to it.
class IslandStaticModel : public virtual Object {
public:
    static void Describe(Type<IslandStaticModel>& type);

    /// Its rides, entrances, car park and toilets.
    List<std::string> Zones() const;

    std::string id;
    int index = 0; ///< Its place in the chain of islands.
    bool is_event_island = false;
    std::string name; ///< A text key.
    std::string icon;

    // Zone ids. The first ride and the first entrance start built.
    List<std::string> generators;
    List<std::string> security; ///< The entrances.
    std::string parking;
    std::string toilet;

    List<std::string> evolutions;
    int evolution_start_index = 0;
    double initial_money = 0; ///< 0 stands for the configuration's.
    bool allows_prestige = false;
    std::string finish_spin; ///< The reward for completing the island, if any.

    // The statistics that open the island, where the player is sent for each, and its price.
    List<std::string> unlock_parameters;
    List<float> unlock_goals;
    List<std::string> navigation_type;
    List<std::string> navigation_id;
    List<double> unlock_cost;
    List<std::string> unlock_cost_type;

    // The premium researches that give the island its general manager and its golden gates.
    List<std::string> general_manager;
    List<std::string> golden_gate;

    // The offer of the general manager.
    std::string manager_icon;
    std::string manager_face_icon;
    std::string manager_background;
    std::string manager_localization_key;
    std::string manager_inapp;

    // The offer of the quality seal.
    std::string quality_name_localization_key;
    std::string quality_description_localization_key;
    std::string quality_inapp;
    std::string quality_research_id;
};

} // namespace game
