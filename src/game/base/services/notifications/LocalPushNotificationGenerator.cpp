/*
 * Builds pending local notifications and signs up the generators that supply them. Both
 * constructors end in the one that takes a date, which moves the due time out of the night hours,
 * so a notification given as a delay keeps the same rule. A generator subscribes itself to the
 * push service as soon as it is injected.
 */
#include "game/base/services/notifications/LocalPushNotificationGenerator.h"

#include "game/base/services/notifications/LocalPushNotificationApi.h"

namespace game {

namespace {

constexpr int MorningHour = 8;
constexpr int NightHour = 23;
constexpr int HoursPerDay = 24;

/// Keeps the minutes, so that the reminders of one night do not all ring at once.
DateTime AfterQuietHours(DateTime date) {
    const int hour = date.Hour();
    if (hour >= NightHour) {
        // At 23:40 this adds 24 - 23 + 8 = 9 hours, which gives 8:40 the next morning.
        return date.AddHours(HoursPerDay - hour + MorningHour);
    }
    // At 2:15 this adds 8 - 2 = 6 hours and gives 8:15 on the same day; a time from 8:00 up to
    // 22:59 stays as it is.
    return hour < MorningHour ? date.AddHours(MorningHour - hour) : date;
}

} // namespace

PendingNotification::PendingNotification(std::string title, std::string subTitle, std::string tickerText,
                                         std::string trackingType, double delaySeconds, int dictionaryId,
                                         bool isInDictionary, std::string imageUrl)
    : PendingNotification(std::move(title), std::move(subTitle), std::move(tickerText), std::move(trackingType),
                          DateTime::Now().AddSeconds(delaySeconds), dictionaryId, isInDictionary, std::move(imageUrl)) {
}

PendingNotification::PendingNotification(std::string title, std::string subTitle, std::string tickerText,
                                         std::string trackingType, DateTime date, int dictionaryId, bool isInDictionary,
                                         std::string imageUrl)
    : title(std::move(title)),
      subTitle(std::move(subTitle)),
      tickerText(std::move(tickerText)),
      trackingType(std::move(trackingType)),
      date(AfterQuietHours(date)),
      dictionaryId(dictionaryId),
      isInDictionary(isInDictionary),
      imageUrl(std::move(imageUrl)) {}

std::string PendingNotification::ToString() const {
    // Doubled braces print as single ones, since fmt reads a single one as a placeholder.
    return fmt::format(R"({{"title":"{}","subTitle":"{}","tickerText":"{}","date":"{}","dictionaryId":"{}"}})", title,
                       subTitle, tickerText, date.ToString(), dictionaryId);
}

DESCRIBE(LocalPushNotificationGenerator) {
    INJECT(LocalPushSystem);
}

void LocalPushNotificationGenerator::OnInject() {
    LocalPushSystem->SubscribeNotificationGenerator(*this);
}

} // namespace game
