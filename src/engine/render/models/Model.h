#pragma once

#include "engine/render/MeshRenderer.h"

namespace engine {

namespace models {
struct Blueprint;
}

/// Shows a model of content/models: `<Node model="tree"/>`, or with parameters `<Node model="car paint=blue"/>`. Each
/// named part becomes a node below this one as soon as the model is set. Its material, tint and layer are those of all
/// its parts.
class Model : public MeshRenderer {
public:
    static void Describe(Type<Model>& type);

    const std::string& ModelName() const { return _modelName; }

    /// Replaces the parts of the model before it. An empty name shows nothing; an unknown one throws.
    void SetModel(const std::string& name);

    /// Sets its moving parts going, or lets them run down.
    bool IsRunning() const { return _isRunning; }
    void SetIsRunning(bool isRunning) { _isRunning = isRunning; }

    /// Multiplies the pace of its moving parts.
    float Speed() const { return _speed; }
    void SetSpeed(float speed) { _speed = speed; }

    /// The box around all its active parts in the world.
    Bounds WholeBounds() const;

private:
    void RemoveParts();
    void AddPart(const models::Blueprint& part, Node& parent);

    std::string _modelName;
    List<Weak<Node>> _parts; ///< Depth first, as in the blueprint.
    bool _isRunning = true;
    float _speed = 1;

    friend class ModelMover;
};

} // namespace engine
