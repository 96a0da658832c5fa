#pragma once

#include "app/shared/GameRun.h"

namespace app {

enum class Program { Game, Driver };

/// Reads the options of `galvora` or `galvora-drive`. After `--help` or a mistake it prints why and exits.
RunOptions ParseCommandLine(Program program, int argumentCount, char** arguments);

} // namespace app
