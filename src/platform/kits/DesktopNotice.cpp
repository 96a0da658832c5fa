/*
 * Shows one notice over the session bus without blocking the game. The constructor only queues the
 * greeting, the subscription to clicks and the notice. `Exchange` then moves bytes both ways and
 * reads the answers, and it runs from `WasClicked`, `Leave` and the destructor. The answer turns
 * `_request` into `_id` and `_server`, which are needed to recognise a click and to withdraw the
 * notice. Without a bus, or with text that is not UTF-8, the object does nothing.
 */
#include "platform/kits/DesktopNotice.h"

#include "engine/core/Text.h"

#include <dbus/dbus.h>

#include <chrono>
#include <cstdlib>

using namespace std::chrono_literals;

namespace platform {
namespace {

constexpr const char* AppName = "Galvora Park";
constexpr const char* Notifications = "org.freedesktop.Notifications";
constexpr const char* NotificationsPath = "/org/freedesktop/Notifications";
constexpr const char* ClicksOnNotices =
    "type='signal',interface='org.freedesktop.Notifications',member='ActionInvoked'";
constexpr auto LongestFarewell = 1s;
constexpr int FarewellStepMilliseconds = 50;

using Message = std::unique_ptr<DBusMessage, void (*)(DBusMessage*)>;

Message MakeCall(const char* receiver, const char* path, const char* interface, const char* method) {
    return {dbus_message_new_method_call(receiver, path, interface, method), dbus_message_unref};
}

/// The library's usual ways to the bus wait for its answers, and may even start one.
DBusConnection* OpenBus() {
    // With no address in the environment there is no connection, and so no notice. A private
    // connection is not shared with other users of the library in this process, so this object may
    // close it.
    const char* address = std::getenv("DBUS_SESSION_BUS_ADDRESS");
    return address ? dbus_connection_open_private(address, nullptr) : nullptr;
}

// The library wants a private connection closed before its last reference is dropped.
void CloseBus(DBusConnection* bus) {
    dbus_connection_close(bus);
    dbus_connection_unref(bus);
}

/// Most desktops read a notice's text as markup.
std::string AsMarkup(const std::string& text) {
    // The ampersand has to go first. "a<b" becomes "a&lt;b"; were "&" replaced last, that would
    // turn into "a&amp;lt;b" and the player would read the entity.
    return engine::Replace(engine::Replace(engine::Replace(text, "&", "&amp;"), "<", "&lt;"), ">", "&gt;");
}

Message MakeNotice(const std::string& title, const std::string& text) {
    constexpr dbus_uint32_t ReplacesNone = 0;
    constexpr dbus_int32_t LastsAsUsual = -1;
    const char* const icon = "";
    const char* const summary = title.c_str();
    const std::string markup = AsMarkup(text);
    const char* const body = markup.c_str();
    const char* const clickAndItsName[] = {"default", AppName};
    // The library takes an array argument by the address of a pointer to its first element, hence
    // this extra variable. The array holds pairs of an action's key and its label.
    const char* const* const actions = clickAndItsName;

    Message notice = MakeCall(Notifications, NotificationsPath, Notifications, "Notify");
    dbus_message_append_args(notice.get(), DBUS_TYPE_STRING, &AppName, DBUS_TYPE_UINT32, &ReplacesNone,
                             DBUS_TYPE_STRING, &icon, DBUS_TYPE_STRING, &summary, DBUS_TYPE_STRING, &body,
                             DBUS_TYPE_ARRAY, DBUS_TYPE_STRING, &actions, int(std::size(clickAndItsName)),
                             DBUS_TYPE_INVALID);
    // `Notify` takes its arguments in a fixed order: name, replaced id, icon, summary, body,
    // actions, hints, timeout. The hints are a dictionary, which `dbus_message_append_args` cannot
    // write, so an iterator adds an empty one between the two calls.
    DBusMessageIter arguments, hints;
    dbus_message_iter_init_append(notice.get(), &arguments);
    dbus_message_iter_open_container(&arguments, DBUS_TYPE_ARRAY, "{sv}", &hints);
    dbus_message_iter_close_container(&arguments, &hints);
    dbus_message_append_args(notice.get(), DBUS_TYPE_INT32, &LastsAsUsual, DBUS_TYPE_INVALID);
    return notice;
}

// The library requires valid UTF-8 in string arguments, so the constructor checks both texts
// before it opens the bus.
bool IsText(const std::string& text) {
    return dbus_validate_utf8(text.c_str(), nullptr);
}

} // namespace

DesktopNotice::DesktopNotice(const std::string& title, const std::string& text)
    : _bus(IsText(title) && IsText(text) ? OpenBus() : nullptr, CloseBus) {
    if (_bus) {
        // The bus expects `Hello` as the first message of a new connection. The match is queued
        // before the notice, so that an early click is not missed. `_request` receives the serial
        // number by which the answer is recognised.
        dbus_connection_send(_bus.get(),
                             MakeCall(DBUS_SERVICE_DBUS, DBUS_PATH_DBUS, DBUS_INTERFACE_DBUS, "Hello").get(), nullptr);
        dbus_bus_add_match(_bus.get(), ClicksOnNotices, nullptr);
        dbus_connection_send(_bus.get(), MakeNotice(title, text).get(), &_request);
    }
}

DesktopNotice::~DesktopNotice() {
    // A last look for the answer: without the id it brings, a notice already sent could not be
    // withdrawn below.
    if (_bus && !dbus_connection_has_messages_to_send(_bus.get())) { // What has not gone out yet never will.
        Exchange(0);
    }
    if (_id != 0) {
        // The call goes to the server that gave the id, not to the well-known name, whose present
        // owner may use the same number for another notice.
        const Message call = MakeCall(_server.c_str(), NotificationsPath, Notifications, "CloseNotification");
        dbus_message_append_args(call.get(), DBUS_TYPE_UINT32, &_id, DBUS_TYPE_INVALID);
        dbus_connection_send(_bus.get(), call.get(), nullptr);
    }
}

bool DesktopNotice::WasClicked() {
    Exchange(0);
    return std::exchange(_wasClicked, false);
}

void DesktopNotice::Leave(const std::string& title, const std::string& text) {
    DesktopNotice notice(title, text);
    const auto end = std::chrono::steady_clock::now() + LongestFarewell;
    // `_request` becomes 0 on an answer or a lost connection, and is 0 from the start without a
    // bus, so the loop may end well before the second is over.
    while (notice._request != 0 && std::chrono::steady_clock::now() < end) {
        notice.Exchange(FarewellStepMilliseconds);
    }
    // With an id the destructor would close the notice, which is meant to stay.
    notice._id = 0;
}

void DesktopNotice::Exchange(int longestMilliseconds) {
    if (!_bus) {
        return;
    }
    // With 0 this returns at once; otherwise it waits up to that long for the connection to become
    // readable or writable. Messages that have already arrived are still handled below when the
    // connection is lost.
    const bool isConnected = dbus_connection_read_write(_bus.get(), longestMilliseconds);
    while (const Message message{dbus_connection_pop_message(_bus.get()), dbus_message_unref}) {
        dbus_uint32_t id = 0;
        // An error in reply carries no number here, so `id` stays 0, which stands for no notice
        // shown.
        dbus_message_get_args(message.get(), nullptr, DBUS_TYPE_UINT32, &id, DBUS_TYPE_INVALID);
        if (dbus_message_is_signal(message.get(), Notifications, "ActionInvoked")) {
            _wasClicked |= id == _id && dbus_message_has_sender(message.get(), _server.c_str());
        } else if (_request != 0 && dbus_message_get_reply_serial(message.get()) == _request) {
            _request = 0;
            _id = id;
            _server = dbus_message_get_sender(message.get());
        }
    }
    if (!isConnected) {
        _request = 0;
    }
}

} // namespace platform
