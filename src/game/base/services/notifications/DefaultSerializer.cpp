/*
 * Turns the manager's entries into a compact binary file and back. Writer appends to a byte string
 * and Reader consumes a view of one, with matching methods for numbers, optional numbers, texts
 * and times. WriteEntry and ReadEntry must go through the same fields in the same order, since the
 * file holds no field names. Errors while reading are thrown up to Deserialize, which logs them
 * and returns an empty list.
 */
#include "game/base/services/notifications/DefaultSerializer.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "platform/device/Files.h"

namespace game {

namespace {

// Its type matters too: Write deduces the width from it, so the header is a single byte.
constexpr uint8_t FileVersion = 1;
constexpr int BitsPerByte = 8;

// A time is written in ticks since the year 1.
constexpr int64_t TicksPerMicrosecond = 10;

// A text's length is written in groups of seven bits, lowest first; the eighth bit says that another follows.
constexpr int GroupBits = 7;
constexpr size_t MoreGroups = 1 << GroupBits;
constexpr int LongestLengthBits = 5 * GroupBits;

class Writer {
public:
    template <class Integer>
    void Write(Integer value) {
        for (size_t index = 0; index < sizeof value; ++index) {
            // The lowest byte goes first. A negative number is sign-extended by the cast, so an
            // int32_t of -1 becomes four bytes of 255, and Read's final cast makes it -1 again.
            bytes += static_cast<char>(static_cast<uint64_t>(value) >> index * BitsPerByte);
        }
    }

    void WriteOptional(std::optional<int> value) {
        Write<uint8_t>(value.has_value());
        if (value) {
            Write<int32_t>(*value);
        }
    }

    void WriteText(const std::string& text) {
        size_t length = text.size();
        // A length of 300 is written as two bytes: 172, which is its low seven bits (44) plus the
        // marker 128, and then 2. An empty text is a single 0.
        for (; length >= MoreGroups; length >>= GroupBits) {
            Write<uint8_t>(length | MoreGroups);
        }
        Write<uint8_t>(length);
        bytes += text;
    }

    void WriteTime(DateTime time) { Write((time - DateTime::MinValue()).TotalMicroseconds() * TicksPerMicrosecond); }

    std::string bytes;
};

class Reader {
public:
    explicit Reader(std::string_view bytes) : _rest(bytes) {}

    template <class Integer>
    Integer Read() {
        const std::string_view bytes = Take(sizeof(Integer));
        uint64_t value = 0;
        for (size_t index = 0; index < bytes.size(); ++index) {
            // The step through uint8_t keeps a byte above 127 from being sign-extended and setting
            // the higher bits as well.
            value |= uint64_t{static_cast<uint8_t>(bytes[index])} << index * BitsPerByte;
        }
        return static_cast<Integer>(value);
    }

    std::optional<int> ReadOptional() { return Read<uint8_t>() ? std::optional(Read<int32_t>()) : std::nullopt; }

    std::string ReadText() {
        size_t length = 0;
        // At most five groups are read, with shifts from 0 to 28. For the bytes 172 and 2 this
        // gives 44 + (2 << 7) = 300.
        for (int shift = 0; shift < LongestLengthBits; shift += GroupBits) {
            const size_t group = Read<uint8_t>();
            length |= (group & ~MoreGroups) << shift;
            if (group < MoreGroups) {
                return std::string(Take(length));
            }
        }
        throw Error("A text has no valid length");
    }

    DateTime ReadTime() {
        return DateTime::MinValue() + TimeSpan::FromMicroseconds(Read<int64_t>() / TicksPerMicrosecond);
    }

private:
    // Reads go through here, so a damaged length or count ends in an error and not beyond the
    // buffer.
    std::string_view Take(size_t count) {
        if (count > _rest.size()) {
            throw Error("The file ends too soon");
        }
        return std::exchange(_rest, _rest.substr(count)).substr(0, count);
    }

    std::string_view _rest;
};

/// The texts of an entry, in the file's order.
constexpr std::array Texts{&IGameNotification::Title, &IGameNotification::Body, &IGameNotification::Subtitle,
                           &IGameNotification::Group, &IGameNotification::Data};

void WriteEntry(Writer& writer, const IGameNotification& notification) {
    writer.WriteOptional(notification.Id);
    for (const auto text : Texts) {
        writer.WriteText(notification.*text);
    }
    writer.WriteOptional(notification.BadgeNumber);
    // An absent time is stored as the year 1 and comes back as that date, not as absent.
    // GameNotificationsManager then drops it as past.
    writer.WriteTime(notification.DeliveryTime.value_or(DateTime::MinValue()));
}

void ReadEntry(Reader& reader, IGameNotification& notification) {
    notification.Id = reader.ReadOptional();
    for (const auto text : Texts) {
        notification.*text = reader.ReadText();
    }
    notification.BadgeNumber = reader.ReadOptional();
    notification.DeliveryTime = reader.ReadTime();
}

List<Ref<IGameNotification>> ReadAll(Reader reader, IGameNotificationsPlatform& platform) {
    if (reader.Read<uint8_t>() != FileVersion) {
        throw Error("The file has an unknown version");
    }
    List<Ref<IGameNotification>> notifications;
    // The platform creates the objects, so its concrete class stays unknown here. A count of 0 or
    // less gives an empty list.
    for (int left = reader.Read<int32_t>(); left > 0; --left) {
        ReadEntry(reader, *notifications.Add(platform.CreateNotification()));
    }
    return notifications;
}

} // namespace

void DefaultSerializer::Serialize(const List<Ref<QueuedNotification>>& notifications) {
    Writer writer;
    writer.Write(FileVersion);
    writer.Write<int32_t>(notifications.Count());
    for (const Ref<QueuedNotification>& entry : notifications) {
        WriteEntry(writer, *entry->Notification);
    }
    try {
        platform::files::WriteAtomically(_file, writer.bytes);
    } catch (const std::exception& error) {
        Debug::LogWarningFormat("#LocalPush# The notifications cannot be saved: {}", error.what());
    }
}

List<Ref<IGameNotification>> DefaultSerializer::Deserialize(IGameNotificationsPlatform& platform) {
    try {
        if (const std::optional<std::string> bytes = platform::files::Read(_file)) {
            // The Reader only views the text in bytes, which stays alive until ReadAll has
            // returned.
            return ReadAll(Reader(*bytes), platform);
        }
    } catch (const std::exception& error) {
        Debug::LogWarningFormat("#LocalPush# The saved notifications cannot be read: {}", error.what());
    }
    return {};
}

} // namespace game
