#pragma once

#include "engine/core/Json.h"

namespace backend {

using engine::Json;

/// What differs between two states of a player, in a form that `Undo` takes.
Json ChangesBetween(const Json& before, const Json& after);

/// Takes the changes back, whatever else has changed since: a number is corrected by the difference, a list by its
/// entries, and any other value restored if it is still the one that the changes had set. A new value to which others
/// have added keeps what is theirs.
void Undo(const Json& changes, Json& state);

} // namespace backend
