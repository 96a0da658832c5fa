#pragma once

#include "game/Game.h"

namespace game {

/// Lives from when the server is asked until its answer has been acted on, which may be some frames after the reply. A
/// restart or a quit in between would lose what was paid for.
class AwaitedAnswer {
public:
    static bool IsAny() { return PerRun<Count>().answers > 0; }

    AwaitedAnswer() { ++PerRun<Count>().answers; }
    AwaitedAnswer(const AwaitedAnswer&) = delete;
    ~AwaitedAnswer() { --PerRun<Count>().answers; }

private:
    struct Count {
        int answers = 0;
    };
};

} // namespace game
