#pragma once

// The calls about the player's account.

#include "game/base/server/CallBase.h"

namespace game {

/// Gives the player a nickname.
class CallUpdateNick : public CallBase {
public:
    CallUpdateNick() : CallBase("User/UpdateNick", Session::WhenMade, FillsPlayer) {}

    void SetNick(const std::string& nick) { AppendParameter("nick", nick); }
};

/// Changes the player's picture.
class CallChangeAvatar : public CallBase {
public:
    CallChangeAvatar() : CallBase("User/ChangeAvatar", Session::WhenMade, FillsPlayer) {}

    void SetAvatar(const std::string& avatar) { AppendParameter("avatar", avatar); }
};

/// Asks whether a sign-in account is linked to a player. It fails with `SocialNetworkLinkDoesNotExist` if not.
class CallCheckLink : public CallBase {
public:
    static void Describe(Type<CallCheckLink>& type);
    CallCheckLink() : CallBase("User/CheckLink", Session::WhenMade, FillsPlayer) {}

    void SetId(const std::string& id) { AddParameter("id", id); }

    int playerLevel = 0;
};

/// Links a sign-in account to the player.
class CallUpdateLink : public CallBase {
public:
    CallUpdateLink() : CallBase("User/UpdateLink", Session::WhenMade, FillsPlayer) {}

    void SetId(const std::string& id) { AddParameter("id", id); }
    void SetIdUser(const std::string& idUser) { AddParameter("idUser", idUser); }
    void SetSocialNetwork(const std::string& socialNetwork) { AddParameter("socialNetwork", socialNetwork); }
    void SetRealName(const std::string& realName) { AddParameter("realName", realName); }
    void SetEmail(const std::string& email) { AddParameter("email", email); }
    void SetExtra(const std::string& extra) { AddParameter("extra", extra); }
    void SetForceOverride(bool forceOverride) { AddParameter("forceOverride", forceOverride); }
};

/// Tells the server where to send push messages.
class CallUserUpdateToken : public CallBase {
public:
    static void Describe(Type<CallUserUpdateToken>& type);
    CallUserUpdateToken() : CallBase("User/UpdateToken", Session::None) {}

    void SetToken(const std::string& token) { AppendParameter("token", token); }
    void SetLanguage(const std::string& language) { AppendParameter("language", language); }
    void OnInject() override;

    std::string session;
};

/// Names the advertising campaign that brought the player.
class CallSetCampaign : public CallBase {
public:
    CallSetCampaign() : CallBase("/User/SetCampaign", Session::WhenSent, FillsPlayer) {}

    void SetCampaign(const std::string& campaign) { AddParameter("campaign", campaign); }
};

/// Enters the player in the A/B test of an advertising campaign.
class CallAssignClientSideABTest : public CallBase {
public:
    CallAssignClientSideABTest()
        : CallBase("/ABTests/AssignClientSide", Session::WhenSent, FillsPlayerAndDynamicData) {}

    void SetAbTest(const std::string& abTest) { AddParameter("abTest", abTest); }
    void SetCampaign(const std::string& campaign) { AddParameter("campaign", campaign); }
};

/// For developers: puts the player into one variant of an A/B test.
class CallForceABTest : public CallBase {
public:
    CallForceABTest() : CallBase("/ABTests/ForceABTest", Session::WhenSent, FillsPlayer) {}

    void SetAbTest(const std::string& abTest) { AddParameter("abTest", abTest); }
    void SetVariant(const std::string& variant) { AddParameter("variant", variant); }

protected:
    bool ShouldSendBiGameEvents() const override { return false; }
};

/// Fetches all rankings.
class CallRefreshRanking : public CallBase {
public:
    CallRefreshRanking() : CallBase("/User/RefreshRanking", Session::WhenMade, FillsRankingData) {}
};

/// Tells the server that the player is still there. The session stays as it is.
class CallRefreshSession : public CallBase {
public:
    CallRefreshSession() : CallBase("/User/Login", Session::None) {}

    void OnInject() override;
};

/// For developers: has the server repeat a text.
class CallEcho : public CallBase {
public:
    static void Describe(Type<CallEcho>& type);
    CallEcho() : CallBase("echo", Session::None) {}

    void SetVoice(const std::string& voice) { AppendParameter("voice", voice); }

    std::string message;
};

} // namespace game
