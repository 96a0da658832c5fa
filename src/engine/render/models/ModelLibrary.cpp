/*
 * Keeps the parsed model files and what has been built from them on one Shelf. Get builds a
 * blueprint on the first request and hands out the stored one afterwards, while WholeMesh flattens
 * that blueprint into a single mesh.
 */
#include "engine/render/models/ModelLibrary.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/render/models/ModelBuilder.h"

namespace engine {
namespace {

struct Shelf {
    /// A broken file is a fault, and takes no other file's models with it.
    Shelf() {
        for (const std::string& path : Content::Files("models", ".xml")) {
            Guarded("Reading the models", [&] { files.Add(Content::ReadXml(path)); });
        }
    }

    models::ModelFiles files;
    // Its values stay where they are when the map grows, which the references from Get and the
    // pointers in ModelMover depend on.
    std::unordered_map<std::string, models::Blueprint> blueprints;
    std::unordered_map<std::string, Ref<Mesh>> wholeMeshes;
};

} // namespace

List<std::string> ModelLibrary::Names() {
    return PerRun<Shelf>().files.Names();
}

bool ModelLibrary::Has(std::string_view name) {
    return PerRun<Shelf>().files.Find(name) != nullptr;
}

const models::Blueprint& ModelLibrary::Get(const std::string& request) {
    Shelf& shelf = PerRun<Shelf>();
    auto built = shelf.blueprints.find(request);
    if (built == shelf.blueprints.end()) {
        // A build that throws stores nothing, so the next request tries again.
        built = shelf.blueprints.emplace(request, models::BuildModel(shelf.files, request)).first;
    }
    return built->second;
}

Ref<Mesh> ModelLibrary::WholeMesh(const std::string& request) {
    const models::Blueprint& blueprint = Get(request);
    // A model without parts is already in one piece and shares its mesh.
    if (blueprint.mesh && blueprint.parts.empty()) {
        return blueprint.mesh;
    }
    Ref<Mesh>& mesh = PerRun<Shelf>().wholeMeshes[request];
    if (!mesh) {
        mesh = New<Mesh>(request, blueprint.Flattened(), blueprint.mesh ? blueprint.mesh->GetShadow() : Shadow::Cast);
    }
    return mesh;
}

} // namespace engine
