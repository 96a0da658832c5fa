#pragma once

#include "engine/render/models/Blueprint.h"
#include "engine/render/models/ModelFiles.h"

namespace engine::models {

/// Builds a model from its elements. The request is its name, then any parameters: `car paint=blue`. A mistake throws.
Blueprint BuildModel(const ModelFiles& files, std::string_view request);

} // namespace engine::models
