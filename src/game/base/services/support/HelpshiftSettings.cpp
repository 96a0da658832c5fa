/*
 * Maps the support settings to serialized fields and turns them into the two key-value sets that
 * the kit takes, one at installation and one for each screen that is opened.
 */
#include "game/base/services/support/HelpshiftSettings.h"

#include "engine/core/JsonMapper.h"

namespace game {

// The ids and the domain are listed here but are in neither configuration; the provider hands the
// Android id and the domain to Install separately.
DESCRIBE(HelpshiftSettings) {
    FIELDS(apiKey, domainName, androidAppId, iosAppId, enableInAppNotification, enableLogging, screenOrientation,
           supportedFileFormats, enableContactUs, gotoConversationAfterContactUs, requireEmail, hideNameAndEmail,
           enableFullPrivacy, showSearchOnNewConversation, showConversationResolutionQuestion, enableTypingIndicator,
           showConversationInfoScreen);
}

// The switches go as the text yes or no, the orientation as its number, so that portrait is sent
// as 1, and the file formats as one JSON text.
platform::KitValues HelpshiftSettings::InstallConfiguration() const {
    return {{"enableInAppNotification", EnumName(enableInAppNotification)},
            {"enableLogging", EnumName(enableLogging)},
            {"screenOrientation", static_cast<int>(screenOrientation)},
            {"supportedFileFormats", ToJson(supportedFileFormats)}};
}

// Read anew for each screen. enableContactUs has four choices instead of two, and its default goes
// out as after_viewing_faqs.
platform::KitValues HelpshiftSettings::ScreenConfiguration() const {
    return {{"enableContactUs", EnumName(enableContactUs)},
            {"gotoConversationAfterContactUs", EnumName(gotoConversationAfterContactUs)},
            {"requireEmail", EnumName(requireEmail)},
            {"hideNameAndEmail", EnumName(hideNameAndEmail)},
            {"enableFullPrivacy", EnumName(enableFullPrivacy)},
            {"showSearchOnNewConversation", EnumName(showSearchOnNewConversation)},
            {"showConversationResolutionQuestion", EnumName(showConversationResolutionQuestion)},
            {"enableTypingIndicator", EnumName(enableTypingIndicator)},
            {"showConversationInfoScreen", EnumName(showConversationInfoScreen)}};
}

} // namespace game
