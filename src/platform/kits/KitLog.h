#pragma once

#include "engine/core/Json.h"
#include "engine/core/Map.h"

namespace platform {

/// Named texts and numbers, as the kits take them.
using KitValues = engine::Map<std::string, engine::Json>;

/// Where the desktop kits put what they are given, since they send nothing anywhere: "kits.log" in the data folder.
/// A line is the call with its arguments, as in `social.LogPurchase [4.99,"EUR"]`.
class KitLog {
public:
    static void Write(std::string_view call, engine::List<engine::Json> arguments = {});

    /// The latest lines of this run that begin with `prefix`, oldest first.
    static engine::List<std::string> Lines(std::string_view prefix = {});
};

engine::Json ToJsonObject(const KitValues& values);

} // namespace platform
