#pragma once

#include "drive/library/Driver.h"

namespace drive {

/// Carries out one line of the driver's language. The answer holds "ok", and "error" when that is false.
engine::Json Execute(Driver& driver, const std::string& line);

} // namespace drive
