#pragma once

#include <chrono>

namespace engine {

/// The state behind `Time`. Only the engine's frame loop moves it.
struct Clock {
    void BeginFrame(float seconds);
    void Skip(double seconds);

    std::chrono::steady_clock::time_point start = std::chrono::steady_clock::now();
    double scaledSeconds = 0;
    double realOffset = 0;   ///< What was stepped or skipped.
    double deviceOffset = 0; ///< The same for the device's clock, which can also be set back.
    float deltaTime = 0;
    float unscaledDeltaTime = 0;
    float scale = 1;
    int frameCount = 0;
    int targetFrameRate = 60;
};

} // namespace engine
