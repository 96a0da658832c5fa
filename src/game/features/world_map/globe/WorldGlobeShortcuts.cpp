/*
 * Offers the operations of the globe as methods without parameters, which take their input from a
 * few described fields. Stepping to the next or previous evolution changes the stored index within
 * the range of the chosen island and then selects it. That range is read from the static tables on
 * each step, so a new island id takes effect at once.
 */
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"

namespace game {

/// Drives the globe from a developer's controls.
class WorldGlobeShortcuts : public Component {
public:
    static void Describe(Type<WorldGlobeShortcuts>& type);

    void SpawnWorldGlobe() { _worldGlobeSystem->SpawnWorldGlobe(); }
    void DespawnWorldGlobe() { _worldGlobeSystem->DespawnWorldGlobe(); }
    void ShowOnlyIsland() { _worldGlobeSystem->ShowIslandVisuals(_islandId); }

    void SelectEvolution() { _worldGlobeSystem->SelectEvolution(_evolutionIndex, false); }
    // Stops at the end and does not wrap: if the last index is 4, a step from 4 stays at 4.
    void GetNextEvolutionIndex() { _evolutionIndex = Within(_evolutionIndex + 1); }
    void GetPrevEvolutionIndex() { _evolutionIndex = Within(_evolutionIndex - 1); }

    void SelectNextEvolution() {
        // The index moves first, because SelectEvolution reads it from the field.
        GetNextEvolutionIndex();
        SelectEvolution();
    }

    void SelectPreviousEvolution() {
        GetPrevEvolutionIndex();
        SelectEvolution();
    }

    void MoveHelicopter() {
        // Leaves _evolutionIndex as it is, so calling it again repeats the same flight. At the
        // last index the clamp makes both ends equal.
        _worldGlobeSystem->MoveHelicopterBetweenEvolutions(_evolutionIndex, Within(_evolutionIndex + 1));
    }
    void MoveHelicopterFromToPosition() {
        // Both ends are passed as they were entered, without being clamped to the island's range.
        _worldGlobeSystem->MoveHelicopterBetweenEvolutions(_fromEvolutionIndex, _toEvolutionIndex);
    }
    void MoveHelicopterFromEvolutionToBehind() {
        _worldGlobeSystem->MoveHelicopterFromEvolutionToBehind(_fromEvolutionIndex);
    }
    void MoveHelicopterFromBehindToEvolution() {
        _worldGlobeSystem->MoveHelicopterFromBehindToEvolution(_toEvolutionIndex);
    }

    List<std::string> GetIslandIds() const {
        // Without a provider the list is empty. GetEvolutionIndexes then finds no island and does
        // not touch the provider either.
        return _marketStaticModelProvider ? _marketStaticModelProvider->GetIslandsModels().Keys() : List<std::string>();
    }

    List<int> GetEvolutionIndexes() const {
        List<int> indexes;
        // An id that is unknown or only half typed gives an empty list and is not looked up.
        if (GetIslandIds().Contains(_islandId)) {
            const IslandStaticModel& island = *_marketStaticModelProvider->GetIslandStaticModel(_islandId);
            // The count is the end of the index range and not the number of indexes listed: a
            // start index of 2 with 5 evolutions gives 2, 3 and 4.
            for (int index = island.evolution_start_index; index < island.evolutions.Count(); ++index) {
                indexes.Add(index);
            }
        }
        return indexes;
    }

private:
    int Within(int index) const {
        const List<int> indexes = GetEvolutionIndexes();
        // With indexes 2 to 4, asking for 5 gives 4 and asking for 1 gives 2. With none, the
        // current index comes back whatever was asked, which also keeps First and Last off an
        // empty list.
        return indexes.IsEmpty() ? _evolutionIndex : Clamp(index, indexes.First(), indexes.Last());
    }

    Inject<IWorldGlobeSystem> _worldGlobeSystem;
    Inject<GalvoraGameStaticModelProvider> _marketStaticModelProvider;
    std::string _islandId;
    int _evolutionIndex = 0;
    // This and _toEvolutionIndex serve only the helicopter methods that name an end of the flight.
    // MoveHelicopter starts from _evolutionIndex instead.
    int _fromEvolutionIndex = 0;
    int _toEvolutionIndex = 0;
};

DESCRIBE(WorldGlobeShortcuts) {
    INJECT(_worldGlobeSystem, _marketStaticModelProvider);
    FIELDS(_islandId, _evolutionIndex, _fromEvolutionIndex, _toEvolutionIndex);
    METHODS(SpawnWorldGlobe, DespawnWorldGlobe, ShowOnlyIsland, SelectEvolution, SelectNextEvolution,
            SelectPreviousEvolution, MoveHelicopter, MoveHelicopterFromToPosition, MoveHelicopterFromEvolutionToBehind,
            MoveHelicopterFromBehindToEvolution);
}

} // namespace game
