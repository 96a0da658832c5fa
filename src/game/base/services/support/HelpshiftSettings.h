/*
 * Holds the account data and the screen behaviour for the support service as serialized settings.
 * The account fields are public because the provider reads them directly, while the behaviour is
 * private and reaches the provider through the two configuration methods.
 */
#pragma once

#include "game/Game.h"
#include "platform/kits/KitLog.h"

namespace game {

/// The game's account at the support service, and how its screens behave.
class HelpshiftSettings : public virtual Object {
public:
    // EnumName sends these spellings to the kit as they stand, so renaming an enumerator changes
    // what is sent.
    enum class YesNo { yes, no };
    enum class ContactUs { always, never, after_viewing_faqs, after_marking_answer_unhelpful };
    // Sent as a number, so the order counts: -1 is followed by 0 for landscape and 1 for portrait.
    enum class Orientation {
        SCREEN_ORIENTATION_UNSPECIFIED = -1,
        SCREEN_ORIENTATION_LANDSCAPE,
        SCREEN_ORIENTATION_PORTRAIT,
    };

    static void Describe(Type<HelpshiftSettings>& type);

    platform::KitValues InstallConfiguration() const;
    platform::KitValues ScreenConfiguration() const;

    std::string apiKey;
    std::string domainName;
    std::string androidAppId;
    std::string iosAppId;

private:
    YesNo enableInAppNotification = YesNo::yes;
    YesNo enableLogging = YesNo::yes;
    Orientation screenOrientation = Orientation::SCREEN_ORIENTATION_PORTRAIT;
    Array<std::string> supportedFileFormats = List<std::string>{"token"};

    ContactUs enableContactUs = ContactUs::after_viewing_faqs;
    YesNo gotoConversationAfterContactUs = YesNo::no;
    YesNo requireEmail = YesNo::no;
    YesNo hideNameAndEmail = YesNo::no;
    YesNo enableFullPrivacy = YesNo::no;
    YesNo showSearchOnNewConversation = YesNo::no;
    YesNo showConversationResolutionQuestion = YesNo::yes;
    YesNo enableTypingIndicator = YesNo::yes;
    YesNo showConversationInfoScreen = YesNo::yes;
};
// EnumName takes its text from these lists, so a new enumerator has to be added here as well.
ENUM_NAMES(HelpshiftSettings::YesNo, yes, no);
ENUM_NAMES(HelpshiftSettings::ContactUs, always, never, after_viewing_faqs, after_marking_answer_unhelpful);
ENUM_NAMES(HelpshiftSettings::Orientation, SCREEN_ORIENTATION_UNSPECIFIED, SCREEN_ORIENTATION_LANDSCAPE,
           SCREEN_ORIENTATION_PORTRAIT);

} // namespace game
