/*
 * Builds a copy of a JSON record with its moments moved back, descending through arrays and
 * objects. Integers count when IsMoment accepts them, and texts and object keys when they end in
 * such a number after "_" or "@". Other values are passed through unchanged.
 */
#include "engine/core/calendar/Moments.h"

#include <charconv>

namespace engine {
namespace {

constexpr int SecondsPerDay = 24 * 60 * 60;
constexpr int SecondsPerQuarter = 15 * 60;

// From 2015 on. The largest integer is left out: it stands for "never".
constexpr int64_t Earliest = 1'420'070'400;
constexpr int64_t Latest = 2'145'916'800;

int64_t SetBackMoment(int64_t moment, int seconds) {
    // Quarter-hour moments move by the nearest number of days: 100000 seconds is 1.16 days and
    // moves them 86400, while 40000 rounds to no move at all.
    const bool isOfCalendar = moment % SecondsPerQuarter == 0;
    return moment -
           (isOfCalendar ? ToInt64(Round(static_cast<double>(seconds) / SecondsPerDay)) * SecondsPerDay : seconds);
}

std::string SetBackId(const std::string& id, int seconds) {
    // Without a separator, npos + 1 wraps to 0, which `isDated` rejects.
    const size_t digits = id.find_last_of("_@") + 1;
    const char* end = id.data() + id.size();
    int64_t number = 0;
    const auto [parsedTo, error] = std::from_chars(id.data() + digits, end, number);
    // The number must fill the rest of the id; an empty, overflowing or mixed ending leaves the id
    // alone.
    const bool isDated = digits > 0 && error == std::errc() && parsedTo == end && moments::IsMoment(number);
    return isDated ? id.substr(0, digits) + std::to_string(SetBackMoment(number, seconds)) : id;
}

} // namespace

bool moments::IsMoment(int64_t number) {
    return number >= Earliest && number <= Latest;
}

Json moments::SetBack(const Json& record, int seconds) {
    if (seconds == 0) {
        return record;
    }
    switch (record.GetKind()) {
    case Json::Kind::Integer:
        return IsMoment(record.AsInt64()) ? Json(SetBackMoment(record.AsInt64(), seconds)) : record;
    case Json::Kind::Text:
        return SetBackId(record.AsText(), seconds);
    case Json::Kind::Array:
        return Json::MakeArray(record.Items().Select([&](const Json& item) { return SetBack(item, seconds); }));
    case Json::Kind::Object: {
        Json moved = Json::MakeObject();
        for (const auto& [key, value] : record.Members()) {
            moved.Set(SetBackId(key, seconds), SetBack(value, seconds));
        }
        return moved;
    }
    default:
        return record;
    }
}

} // namespace engine
