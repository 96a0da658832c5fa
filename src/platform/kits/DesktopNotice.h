#pragma once

#include <memory>
#include <string>

struct DBusConnection;

namespace platform {

/// A notice on the player's desktop, which goes with this object. The desktop is never waited for: it gets the notice
/// piece by piece, at each question for a click, and one that has no notices or does not answer shows none.
class DesktopNotice {
public:
    DesktopNotice(const std::string& title, const std::string& text);
    DesktopNotice(const DesktopNotice&) = delete;
    ~DesktopNotice();

    /// Whether the player has clicked it since the last question. Once a second is often enough.
    bool WasClicked();

    /// The last words of a program that ends: a notice that stays. This one waits until it is shown, for a second at
    /// most.
    static void Leave(const std::string& title, const std::string& text);

private:
    void Exchange(int longestMilliseconds);

    std::unique_ptr<DBusConnection, void (*)(DBusConnection*)> _bus;
    unsigned _request = 0; ///< The one for the notice, until the desktop has answered it.
    unsigned _id = 0;      ///< The desktop's own for it, or 0 where it shows none.
    std::string _server;   ///< Who gave that id. Another one that takes its place may give the same id to others.
    bool _wasClicked = false;
};

} // namespace platform
