// galvora-drive: the whole game without a window, played by commands on standard input (see docs/architecture.md).

#include "app/shared/CommandLine.h"
#include "drive/library/Commands.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"

#include <iostream>

namespace {

void Play(const app::RunOptions& options) {
    drive::Driver driver(options);
    // HasQuit is tested before the read, so after a quitting command the loop ends without waiting
    // for another line.
    for (std::string line; !driver.HasQuit() && std::getline(std::cin, line);) {
        if (!engine::Trim(line).empty()) {
            // The flush of endl lets whoever feeds commands through a pipe see each answer at
            // once.
            std::cout << drive::Execute(driver, line).ToString() << std::endl;
        }
    }
    driver.Quit();
}

} // namespace

int main(int argc, char** argv) {
    try {
        Play(app::ParseCommandLine(app::Program::Driver, argc, argv));
        // Exit status 1 means a finished run with faults recorded.
        return engine::Faults::All().IsEmpty() ? 0 : 1;
    } catch (const std::exception& error) {
        fmt::print(stderr, "galvora-drive: {}\n", error.what());
        return 2;
    }
}
