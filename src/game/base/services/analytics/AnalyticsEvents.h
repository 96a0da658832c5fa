#pragma once

#include "game/Game.h"

// The records that analytics understand. They carry data only; a provider ignores the kinds that it does not know.
namespace game {

/// Any analytics record. A subclass counts as its base.
struct IEvent {
    virtual ~IEvent() = default;

    /// The record as one kind, or null when it is another.
    template <class Kind>
    const Kind* As() const {
        return dynamic_cast<const Kind*>(this);
    }

    /// For whoever must keep it beyond the call.
    virtual std::shared_ptr<IEvent> Copy() const = 0;
};

/// The base of one kind of record.
template <class Kind>
struct EventOfKind : IEvent {
    std::shared_ptr<IEvent> Copy() const override;
};

/// The general-purpose event. The game's own events derive from it only to fill its fields.
struct DesignEvent : EventOfKind<DesignEvent> {
    explicit DesignEvent(std::string name, Map<std::string, std::string> parameters = {},
                         List<std::string> categories = {}, std::optional<float> value = {});

    std::string Name;
    std::optional<float> Value;
    Map<std::string, std::string> Parameters;
    List<std::string> Categories; ///< The hierarchy above the name, outermost first.
};

/// A failure report.
struct ErrorEvent : EventOfKind<ErrorEvent> {
    enum class ESeverity { Info, Warning, Error, Critical, Debug };

    ErrorEvent(std::string name, ESeverity severity, std::string message);

    std::string Name; ///< A code such as "MISSING_STATIC".
    ESeverity Severity;
    std::string Message;
};

/// One movement of a currency or resource.
struct ResourceEvent : EventOfKind<ResourceEvent> {
    enum class EType { Addition, Substraction };

    ResourceEvent(EType operationType, std::string itemType, std::string itemId, int amount, std::string resourceType);

    EType OperationType;
    std::string ItemType; ///< The kind of thing that it was gained from or spent on.
    std::string ItemId;
    int ResourceAmount;
    std::string ResourceType;
};

/// A purchase with real money.
struct BusinessEvent : EventOfKind<BusinessEvent> {
    BusinessEvent(std::string itemType, std::string itemId, float price, std::string priceString, std::string currency,
                  std::string screen, std::string receipt, std::string signature);

    std::string ItemType;
    std::string ItemId;
    float Price;
    std::string PriceString;
    std::string Currency;
    std::string Screen;
    std::string Receipt;
    std::string Signature;
};

/// A step of the player's progression, named by up to three levels.
struct ProgressEvent : EventOfKind<ProgressEvent> {
    enum class EStatus { Unknown, Start, Fail, Completed };

    ProgressEvent(EStatus status, std::string world, int score = 0);
    ProgressEvent(EStatus status, std::string world, std::string level, int score = 0);
    ProgressEvent(EStatus status, std::string world, std::string level, std::string phase, int score = 0);

    bool HasLevel() const { return !level.empty(); }
    bool HasPhase() const { return !phase.empty(); }

    EStatus status;
    std::string world;
    std::string level;
    std::string phase;
    int score;
};

/// A numbered milestone that is meant to be reported once.
struct MilestoneEvent : EventOfKind<MilestoneEvent> {
    MilestoneEvent(const std::string& name, List<std::string> categories, float value);

    /// A mark in the preferences, for senders to consult and set.
    bool HasBeenSentBefore() const;
    void SetHasBeenSentBefore(bool hasBeenSent) const;

    std::string id;   ///< "Videos/Watched/VIDEO_3".
    std::string name; ///< "VIDEO_3".
    List<std::string> categories;
    float value;
};

/// A step of a rewarded video.
struct VideoAdEvent : EventOfKind<VideoAdEvent> {
    enum class VIDEO_AD_EVENT_ACTION { Printed, Cancelled, Saw, Available, NoVideos, MaxVideos };

    VideoAdEvent(VIDEO_AD_EVENT_ACTION action, std::string zone, std::string adProvider);

    std::string Name = "VIDEO";
    VIDEO_AD_EVENT_ACTION action;
    std::string zone;
    std::string adProvider;
};

/// The revenue of one advertisement.
struct ImpressionDataAdEvent : EventOfKind<ImpressionDataAdEvent> {
    ImpressionDataAdEvent(std::string name, std::string currency, double value, std::string precision,
                          std::string adNetwork, std::string country, std::string idfa, std::string idfv);

    std::string Name;
    std::string Currency;
    double Value;
    std::string Precision;
    std::string AdNetwork;
    std::string Country;
    std::string IDFA;
    std::string IDFV;
};

/// The player has begun a purchase.
struct CheckoutInitiatedEvent : EventOfKind<CheckoutInitiatedEvent> {
    CheckoutInitiatedEvent(std::string itemType, std::string itemId, float price, std::string currency);

    std::string itemType;
    std::string itemId;
    float price;
    std::string currency;
    bool isPaymentInfoAvailable = true;
};

struct CompleteRegistrationEvent : EventOfKind<CompleteRegistrationEvent> {};
struct LoginEvent : EventOfKind<LoginEvent> {};
struct OpenedFromPushNotificationEvent : EventOfKind<OpenedFromPushNotificationEvent> {};

struct LevelAchievedEvent : EventOfKind<LevelAchievedEvent> {
    LevelAchievedEvent(int level, int score) : level(level), score(score) {}

    int level;
    int score;
};

/// The player has rated the app.
struct RateEvent : EventOfKind<RateEvent> {
    RateEvent(float maxRating, float rating) : maxRatingValue(maxRating), ratingValue(rating) {}

    float maxRatingValue;
    float ratingValue;
    std::string contentId = "APP_RATE";
    std::string contentType = "APP_RATE";
};

struct SocialShareEvent : EventOfKind<SocialShareEvent> {
    explicit SocialShareEvent(std::string description) : description(std::move(description)) {}

    std::string description;
};

struct SocialInviteEvent : EventOfKind<SocialInviteEvent> {
    explicit SocialInviteEvent(std::string description) : description(std::move(description)) {}

    std::string description;
};

struct AchievementUnlockedEvent : EventOfKind<AchievementUnlockedEvent> {
    explicit AchievementUnlockedEvent(std::string description) : description(std::move(description)) {}

    std::string description;
};

struct TutorialCompletionEvent : EventOfKind<TutorialCompletionEvent> {
    explicit TutorialCompletionEvent(std::string tutorialId) : tutorialId(std::move(tutorialId)) {}

    std::string tutorialId;
    bool success = true;
};

} // namespace game
