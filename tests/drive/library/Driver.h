#pragma once

#include "app/shared/GameRun.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/core/Json.h"

namespace engine {
class Renderer;
}

namespace drive {

/// Something that a touch can reach, and where. Points are those of a picture: pixels from the top left.
struct Target {
    std::string name;
    std::string path; ///< With the names of all the nodes above it.
    engine::Vec2 point;
};

/// The whole game without a window, on a stepped clock, played through its real input. What cannot be done throws.
class Driver {
public:
    /// Starts the game; no frame has run yet.
    explicit Driver(const app::RunOptions& options);
    ~Driver();

    /// Runs until the park is playable. Throws when an error screen shows instead, or when it takes too long.
    void Ready();
    void Wait(double seconds);

    /// Runs until the condition holds. False when it still does not after that long.
    bool WaitUntil(const std::function<bool()>& condition, double mostSeconds);

    /// Long measurements wait in coarser frames than the usual 60 a second. Touches keep the usual ones.
    void SetWaitingFramesPerSecond(int frames) { _waitingFramesPerSecond = frames; }

    // What the player sees.

    engine::List<std::string> Menus() const;
    engine::List<std::string> Texts() const;
    engine::List<Target> Controls() const;
    engine::List<Target> Objects() const;
    /// Where a tutorial waits for a tap.
    std::optional<engine::Vec2> Hand() const;
    engine::Json State() const;
    bool Shows(std::string_view pieceOfText) const;
    bool CanTap(const std::string& name) const { return Find(name).has_value(); }
    void Shot(const std::string& pngFile);

    /// Writes what has sounded since the last call. The first one starts to listen.
    engine::Audio::Recording Record(const std::string& waveFile);

    // What the player does. Where several controls share a name, add names from above them: "Card2/Buy".

    void Tap(const std::string& name);
    void Tap(engine::Vec2 point);
    /// Taps the first of these controls that can be tapped. False when none can.
    bool TapFirstOf(const engine::List<std::string>& names);
    bool TapObjectIfThere(const std::string& name);
    void Hold(const std::string& name, double seconds);
    void Hold(engine::Vec2 point, double seconds);
    void Drag(engine::Vec2 from, engine::Vec2 to);
    void Back();
    void Type(const std::string& text);

    /// To the background, every clock jumps, and back.
    void Away(double seconds);
    void Quit();
    bool HasQuit() const { return _hasQuit; }

    /// The built-in server, for tests that make it fail.
    backend::LocalServer& Server() const;

private:
    static constexpr int FramesPerSecond = 60;

    void Step(int frames = 1, int framesPerSecond = FramesPerSecond);
    std::optional<Target> Find(const std::string& name) const;
    engine::Vec2 PointOf(const std::string& name) const;

    app::GameRun _run;
    std::unique_ptr<engine::Renderer> _renderer;
    int _waitingFramesPerSecond = FramesPerSecond;
    bool _hasQuit = false;
};

} // namespace drive
