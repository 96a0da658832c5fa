#pragma once

#include "game/Game.h"

namespace engine {
class Mesh;
class MeshRenderer;
} // namespace engine

namespace game {

/// The statue of an event island, which grows with the player's progress.
class CentralStatueLeveling : public Component {
public:
    static void Describe(Type<CentralStatueLeveling>& type);

    /// From 0 to 100.
    void UpdateMesh(double percentage);

private:
    Ref<MeshRenderer> _meshFilter;
    List<Ref<Mesh>> _visualMeshes;
    List<int> _leveling; ///< The percentage from which each mesh shows.
};

} // namespace game
