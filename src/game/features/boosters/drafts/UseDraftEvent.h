#pragma once

namespace game {

/// News of a draft's use, for the bus. Nothing sends it, and nothing listens.
struct UseDraftEvent {};

} // namespace game
