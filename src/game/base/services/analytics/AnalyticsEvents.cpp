/*
 * Builds the analytics records and gives each kind its Copy. The constructors move their text and
 * collections into the fields, so a record owns its data and does not depend on the caller's
 * variables. A milestone also derives a key from its categories, name and value, and keeps its
 * sent mark in the device preferences under that key, outside the record itself.
 */
#include "game/base/services/analytics/AnalyticsEvents.h"

#include "platform/device/Preferences.h"

namespace game {

// The cast is valid because each kind derives from EventOfKind of itself. The copy is made as
// Kind, so an object of a class derived from DesignEvent comes back as a plain DesignEvent with
// the same fields.
template <class Kind>
std::shared_ptr<IEvent> EventOfKind<Kind>::Copy() const {
    return std::make_shared<Kind>(static_cast<const Kind&>(*this));
}

// The body of Copy is visible in this source alone, so each kind must be instantiated here. A new
// kind without its line compiles wherever it is used but fails to link.
template struct EventOfKind<DesignEvent>;
template struct EventOfKind<ErrorEvent>;
template struct EventOfKind<ResourceEvent>;
template struct EventOfKind<BusinessEvent>;
template struct EventOfKind<ProgressEvent>;
template struct EventOfKind<MilestoneEvent>;
template struct EventOfKind<VideoAdEvent>;
template struct EventOfKind<ImpressionDataAdEvent>;
template struct EventOfKind<CheckoutInitiatedEvent>;
template struct EventOfKind<CompleteRegistrationEvent>;
template struct EventOfKind<LoginEvent>;
template struct EventOfKind<OpenedFromPushNotificationEvent>;
template struct EventOfKind<LevelAchievedEvent>;
template struct EventOfKind<RateEvent>;
template struct EventOfKind<SocialShareEvent>;
template struct EventOfKind<SocialInviteEvent>;
template struct EventOfKind<AchievementUnlockedEvent>;
template struct EventOfKind<TutorialCompletionEvent>;

DesignEvent::DesignEvent(std::string name, Map<std::string, std::string> parameters, List<std::string> categories,
                         std::optional<float> value)
    : Name(std::move(name)), Value(value), Parameters(std::move(parameters)), Categories(std::move(categories)) {}

ErrorEvent::ErrorEvent(std::string name, ESeverity severity, std::string message)
    : Name(std::move(name)), Severity(severity), Message(std::move(message)) {}

ResourceEvent::ResourceEvent(EType operationType, std::string itemType, std::string itemId, int amount,
                             std::string resourceType)
    : OperationType(operationType),
      ItemType(std::move(itemType)),
      ItemId(std::move(itemId)),
      ResourceAmount(amount),
      ResourceType(std::move(resourceType)) {}

BusinessEvent::BusinessEvent(std::string itemType, std::string itemId, float price, std::string priceString,
                             std::string currency, std::string screen, std::string receipt, std::string signature)
    : ItemType(std::move(itemType)),
      ItemId(std::move(itemId)),
      Price(price),
      PriceString(std::move(priceString)),
      Currency(std::move(currency)),
      Screen(std::move(screen)),
      Receipt(std::move(receipt)),
      Signature(std::move(signature)) {}

// The shorter constructors fill the lower levels with empty strings, which is what HasLevel and
// HasPhase test. A world alone therefore has neither a level nor a phase.
ProgressEvent::ProgressEvent(EStatus status, std::string world, int score)
    : ProgressEvent(status, std::move(world), "", "", score) {}

ProgressEvent::ProgressEvent(EStatus status, std::string world, std::string level, int score)
    : ProgressEvent(status, std::move(world), std::move(level), "", score) {}

ProgressEvent::ProgressEvent(EStatus status, std::string world, std::string level, std::string phase, int score)
    : status(status), world(std::move(world)), level(std::move(level)), phase(std::move(phase)), score(score) {}

// In the initializer the argument "name" is the parameter, not the field. The value becomes part
// of the name, so VIDEO with 3 and VIDEO with 4 are different milestones.
MilestoneEvent::MilestoneEvent(const std::string& name, List<std::string> categories, float value)
    : name(name + "_" + ToText(value)), categories(std::move(categories)), value(value) {
    // The field must be read through "this", because the parameter of the same name has already
    // been moved from.
    for (const std::string& category : this->categories) {
        id += category + "/";
    }
    // With the categories Videos and Watched, the loop leaves "Videos/Watched/" and this adds
    // "VIDEO_3". Without categories the id is just the name. The id is the preferences key, so
    // changing its form loses the marks already stored on devices.
    id += this->name;
}

bool MilestoneEvent::HasBeenSentBefore() const {
    return platform::Preferences::GetInt(id) == 1;
}

void MilestoneEvent::SetHasBeenSentBefore(bool hasBeenSent) const {
    platform::Preferences::SetBool(id, hasBeenSent);
}

VideoAdEvent::VideoAdEvent(VIDEO_AD_EVENT_ACTION action, std::string zone, std::string adProvider)
    : action(action), zone(std::move(zone)), adProvider(std::move(adProvider)) {}

ImpressionDataAdEvent::ImpressionDataAdEvent(std::string name, std::string currency, double value,
                                             std::string precision, std::string adNetwork, std::string country,
                                             std::string idfa, std::string idfv)
    : Name(std::move(name)),
      Currency(std::move(currency)),
      Value(value),
      Precision(std::move(precision)),
      AdNetwork(std::move(adNetwork)),
      Country(std::move(country)),
      IDFA(std::move(idfa)),
      IDFV(std::move(idfv)) {}

CheckoutInitiatedEvent::CheckoutInitiatedEvent(std::string itemType, std::string itemId, float price,
                                               std::string currency)
    : itemType(std::move(itemType)), itemId(std::move(itemId)), price(price), currency(std::move(currency)) {}

} // namespace game
