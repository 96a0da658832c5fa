/*
 * Turns a blueprint from the library into live nodes. SetModel looks it up, destroys the nodes of
 * the model before, takes the root's mesh for itself and creates a node for each part. `_parts`
 * keeps them in the blueprint's order, by which ModelMover pairs each node with its motion.
 */
#include "engine/render/models/Model.h"

#include "engine/render/models/ModelLibrary.h"
#include "engine/render/models/ModelMover.h"

namespace engine {

DESCRIBE(Model) {
    // A copy gets its parts along with the node. These two come first, so that it does not build them again.
    OPTIONAL_FIELDS(_modelName, _parts);
    type.Property("model", &Model::ModelName, &Model::SetModel);
    FIELD_AS(_isRunning, "running");
    FIELD_AS(_speed, "modelSpeed");
    METHODS(SetIsRunning);
    type.ImpliedByItsFields();
}

void Model::SetModel(const std::string& name) {
    if (name == _modelName) {
        return;
    }
    static const models::Blueprint nothing;
    // Looked up before anything is removed, so that a name that throws leaves the old model
    // standing.
    const models::Blueprint& blueprint = name.empty() ? nothing : ModelLibrary::Get(name);

    RemoveParts();
    _modelName = name;
    SetMesh(blueprint.mesh);
    for (const models::Blueprint& part : blueprint.parts) {
        AddPart(part, GetNode());
    }
    if (blueprint.HasMotion()) {
        // A mover left from an earlier model still points to that model's parts until it looks
        // again.
        GetNode().GetOrAddComponent<ModelMover>()->FindMovingParts();
    }
}

Bounds Model::WholeBounds() const {
    Bounds whole = WorldBounds();
    for (const Ref<MeshRenderer>& renderer : GetNode().GetComponentsInChildren<MeshRenderer>()) {
        // Renderers led by another, such as a second model hung below this one, do not count.
        if (&renderer->Leader() == this) {
            whole.Encapsulate(renderer->WorldBounds().min);
            whole.Encapsulate(renderer->WorldBounds().max);
        }
    }
    return whole;
}

void Model::RemoveParts() {
    for (const Weak<Node>& part : std::exchange(_parts, {})) {
        // A parent comes before its children and may have taken them with it.
        if (part) {
            DestroyNow(*part);
        }
    }
}

void Model::AddPart(const models::Blueprint& part, Node& parent) {
    Ref<Node> node = Node::Create(part.name, parent);
    _parts.Add(node);
    node->SetLayer(GetNode().Layer());
    node->SetLocalPosition(part.position);
    node->SetLocalRotation(part.rotation);
    node->SetActive(part.isActive);
    if (part.mesh) {
        Ref<MeshRenderer> renderer = node->AddComponent<MeshRenderer>();
        renderer->_mesh = part.mesh;
        renderer->_leader = this;
    }
    for (const models::Blueprint& child : part.parts) {
        AddPart(child, *node);
    }
}

} // namespace engine
