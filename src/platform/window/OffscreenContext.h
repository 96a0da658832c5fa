#pragma once

namespace platform {

/// A GL context without a display, for pictures: `OffscreenContext::Require(); Renderer().SavePicture("park.png");`.
class OffscreenContext {
public:
    /// Makes it on the first call, and keeps it until the program ends, so that it outlives all that was drawn with it.
    /// Throws when there is no GL.
    static void Require();
};

} // namespace platform
