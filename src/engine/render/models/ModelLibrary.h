#pragma once

#include "engine/render/models/Blueprint.h"

namespace engine {

/// The models of content/models, each built when it is first asked for. A request is a model's name, then any of its
/// parameters: `car paint=blue`. An unknown name or a mistake in the model throws.
class ModelLibrary {
public:
    static List<std::string> Names();
    static bool Has(std::string_view name);

    static const models::Blueprint& Get(const std::string& request);

    /// The model at rest in one piece, without nodes for its parts.
    static Ref<Mesh> WholeMesh(const std::string& request);
};

} // namespace engine
