#pragma once

namespace bench {

/// Adds a benchmark for each `MENU_OPENING`. They are all known only once the program has started.
void RegisterMenuOpenings();

} // namespace bench
