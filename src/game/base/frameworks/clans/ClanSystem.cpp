/*
 * Runs the player's clan operations: local rules are checked where they apply, a call goes to the
 * server, and the outcome is reported to the analytics and handed to the caller. An operation
 * picks one of the Operation constants, wraps its handler with Failure, and gives both outcomes to
 * Send, which refreshes the warehouse before the success step runs. The clans themselves live in
 * _clans, while _cachedClanInfo only records how fresh and how complete each one is, which lets
 * GetClan answer without a call. Initialize creates that record, so it must run before the
 * operations.
 */
#include "game/base/frameworks/clans/ClanSystem.h"

#include "game/base/data/characters/Character.h"
#include "game/base/data/model/ConfigurationStaticModel.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/data/user/UserController.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

struct ClanSystem::Operation {
    std::string event;
    std::string failurePrefix;
    /// Failures that the player's own choice explains, and how much they weigh.
    List<EClanOperationError> expectedErrors = {};
    ErrorEvent::ESeverity expectedSeverity = ErrorEvent::ESeverity::Warning;
};

namespace {

using enum EClanOperationError;
using Operation = ClanSystem::Operation;

// Must stay above Creation and Joining, which copy it while they are built: constants in one
// source file are initialised from top to bottom.
const List<EClanOperationError> EntryErrors{InvalidName,   NameAlreadyInUse,    NotEnoughLevel,      NotEnoughResources,
                                            AlreadyInClan, ExitDelayNotExpired, NotEnoughPermissions};
// The errors in EntryErrors weigh only Debug here, while Joining keeps the default Warning for the
// same list. An error outside the list, such as MemberLimitReached, is reported as Error in both.
const Operation Creation{"CLAN_CREATION", "Failed to create clan with error ", EntryErrors,
                         ErrorEvent::ESeverity::Debug};
// With no expected errors listed, any failure of this operation is reported with severity Error.
const Operation Search{"CLAN_FIND", "Failed to find clan with error "};
const Operation Suggestions{"CLAN_FIND_SUGGESTIONS", "Failed to find clan suggestions with error "};
const Operation Enquiry{"CLAN_GET_INFO", "Failed to get info of a clan with error "};
const Operation Joining{"CLAN_JOIN", "Failed to join a clan with error ", EntryErrors};
const Operation Leaving{"CLAN_LEAVE", "Failed to leave a clan with error "};
// NotEnoughPermissions is reported as Warning, but NotInClan, which ObjectionToManage can also
// give, counts as Error.
const Operation Expulsion{"CLAN_KICK_PLAYER", "Failed to kick player from a clan with error ", {NotEnoughPermissions}};
const Operation Change{"CLAN_UPDATE_DETAILS", "Failed to update clan details with error "};

// Covers each enumerator of EClanOperationError; one added there without an entry here shows up in
// the analytics as a bare number.
std::string NameOf(EClanOperationError error) {
    static const Map<EClanOperationError, std::string> Names{{ServerUnknownError, "ServerUnknownError"},
                                                             {ServerException, "ServerException"},
                                                             {None, "None"},
                                                             {InvalidName, "InvalidName"},
                                                             {NameAlreadyInUse, "NameAlreadyInUse"},
                                                             {NotEnoughLevel, "NotEnoughLevel"},
                                                             {NotEnoughResources, "NotEnoughResources"},
                                                             {AlreadyInClan, "AlreadyInClan"},
                                                             {ExitDelayNotExpired, "ExitDelayNotExpired"},
                                                             {NotInClan, "NotInClan"},
                                                             {NotEnoughPermissions, "NotEnoughPermissions"},
                                                             {NoClanFound, "NoClanFound"},
                                                             {MemberLimitReached, "MemberLimitReached"}};
    // The server's code is cast to the enum unchecked, so a value without a name can arrive: 1711,
    // one past MemberLimitReached, becomes "1711".
    return Names.GetOr(error, std::to_string(static_cast<int>(error)));
}

} // namespace

DESCRIBE(ClanSystem) {
    INJECT(_userModel, _userController, _gameDynamicModel, _gameSettings, _gameStaticModel, _characters, _serverTime,
           _clans, _clanFactory, _callFactory, _analyticsProvider);
}

// Waits for injection, since the cache needs the server clock and the expiration time from the
// settings. Until this has run the optional is empty and must not be dereferenced.
void ClanSystem::Initialize() {
    _cachedClanInfo.emplace(_serverTime, _gameSettings->CLANS_CACHE_EXPIRATION_TIME);
}

// Builds the one function through which both local refusals and server errors pass, so that the
// two are reported alike. Result is deduced from the handler's signature.
template <class... Result>
ClanSystem::Fail ClanSystem::Failure(const Operation& operation, const Action<Result...>& handler) {
    // The operation is captured by reference and used when the reply arrives, so it must outlive
    // the call; the constants above do, a local Operation would not. The handler is copied.
    return [this, &operation, handler](EClanOperationError error) {
        const bool isExpected = operation.expectedErrors.Contains(error);
        _analyticsProvider->SendEvent(ErrorEvent(operation.event + "_FAILED",
                                                 isExpected ? operation.expectedSeverity : ErrorEvent::ESeverity::Error,
                                                 operation.failurePrefix + NameOf(error)));
        // A handler with one parameter takes just the error, as in Leave and KickPlayer.
        if constexpr (sizeof...(Result) == 1) {
            handler(error);
        } else {
            // The braces become an empty Ref or an empty list, whichever the handler takes first.
            handler({}, error);
        }
    };
}

bool ClanSystem::Create(const std::string& name, const std::string& description, const ClanVisuals& visuals,
                        const ClanHandler& handler) {
    // The id is made here rather than taken from the reply, so the success step can look the clan
    // up by it. User 42 at server time 1000 gets "CLAN_42_1000".
    const std::string clanId = fmt::format("CLAN_{0}_{1}", _userModel->id_user, _serverTime->GetServerTimestamp());
    const Ref<CallCreateClan> call = _callFactory->Create<CallCreateClan>();
    call->SetClanId(clanId);
    call->SetClanName(name);
    call->SetClanDescription(description);
    call->SetClanVisuals(visuals);
    // The lambda copies its arguments, because the references passed in may be gone by the time
    // the server replies.
    return Send(*call, ObjectionToCreate(), Failure(Creation, handler), [=, this] {
        const Ref<IClan> clan = RefreshClanCache(clanId, true);
        Report(Creation, {{"name", name}});
        ReportCreationCost();
        handler(clan, None);
    });
}

bool ClanSystem::Find(const std::string& fuzzyName, const ClansHandler& handler) {
    const Ref<CallFindClan> call = _callFactory->Create<CallFindClan>();
    call->SetFuzzyName(fuzzyName);
    return AskForClans(*call, Search, {{"name", fuzzyName}}, handler);
}

bool ClanSystem::FindSuggestions(const ClansHandler& handler) {
    return AskForClans(*_callFactory->Create<CallFindClanSuggestions>(), Suggestions, {}, handler);
}

bool ClanSystem::GetClan(const std::string& clanId, const ClanHandler& handler) {
    // Being in the warehouse is not enough: the clan must also have been loaded completely and not
    // have expired. Clans known only from a search are marked partial and so go on to the server.
    if (const Ref<IClan> clan = _clans->Find(clanId); clan && IsDataValid(clanId)) {
        Report(Enquiry, {{"clanId", clanId}});
        handler(clan, None);
        return true;
    }
    // Looking at a clan has no local rule, hence the fixed None as objection.
    return AskForClan(*_callFactory->Create<CallGetClanInfo>(), None, Enquiry, clanId, handler);
}

bool ClanSystem::Join(const std::string& clanId, const ClanHandler& handler) {
    return AskForClan(*_callFactory->Create<CallJoinClan>(), ObjectionToJoin(), Joining, clanId, handler);
}

bool ClanSystem::Leave(const std::string& clanId, const Handler& handler) {
    const Ref<CallLeaveClan> call = _callFactory->Create<CallLeaveClan>();
    call->SetClanId(clanId);
    return Send(*call, IsMember() ? None : NotInClan, Failure(Leaving, handler), [=, this] {
        Report(Leaving, {{"clanId", clanId}});
        handler(None);
    });
}

bool ClanSystem::KickPlayer(const std::string& clanId, const std::string& userId, const Handler& handler) {
    const Ref<CallKickPlayerFromClan> call = _callFactory->Create<CallKickPlayerFromClan>();
    call->SetClanId(clanId);
    call->SetMemberId(userId);
    Send(*call, ObjectionToManage(), Failure(Expulsion, handler), [=, this] {
        // The returned clan is not needed; the call serves to mark the clan as freshly and
        // completely loaded.
        RefreshClanCache(clanId, true);
        Report(Expulsion, {{"clanId", clanId}, {"userId", userId}});
        handler(None);
    });
    return false;
}

bool ClanSystem::UpdateDetails(const std::string& description, const std::optional<ClanVisuals>& visuals,
                               const ClanHandler& handler) {
    const Ref<CallUpdateClanDetails> call = _callFactory->Create<CallUpdateClanDetails>();
    // Leaving the parameter unset is what allows UpdateVisuals to pass "" without touching the
    // description.
    if (!description.empty()) {
        call->SetDescription(description);
    }
    if (visuals) {
        call->SetVisuals(*visuals);
    }
    return Send(*call, ObjectionToManage(), Failure(Change, handler), [=, this] {
        // No clan id is passed in, so the player's own is read from the user model when the reply
        // arrives.
        const Ref<IClan> clan = RefreshClanCache(_userModel->clanId, true);
        Report(Change);
        handler(clan, None);
    });
}

// Both an empty id and "none" stand for no clan. Membership is then looked up in the warehouse, so
// a player whose clan is not loaded there counts as not being a member.
bool ClanSystem::IsMember() const {
    const std::string& clanId = _userModel->clanId;
    return !clanId.empty() && clanId != "none" && IsMember(_userModel->id_user, clanId);
}

bool ClanSystem::IsMember(const std::string& memberId, const std::string& clanId) const {
    const Ref<IClan> clan = _clans->Find(clanId);
    return clan && clan->Members().Any([&](const Ref<IClanMember>& member) { return member->Id() == memberId; });
}

bool ClanSystem::IsLeader() const {
    return IsMember() && IsLeader(_userModel->id_user, _userModel->clanId);
}

bool ClanSystem::IsLeader(const std::string& memberId, const std::string& clanId) const {
    // IsMember has to come first: it is true only if the warehouse holds the clan, which makes the
    // dereference after it valid.
    return IsMember(memberId, clanId) && _clans->Find(clanId)->LeaderId() == memberId;
}

bool ClanSystem::CanJoin() const {
    return ObjectionToJoin() == None;
}

bool ClanSystem::CanCreate() const {
    return ObjectionToCreate() == None;
}

// The later of the two deadlines decides. With a 24 hour rule, a player who left at 100000 has a
// leaveEnd of 186400: at 150000 the result is 36400. At 200000, with no later expelEnd, it is
// -13600, so callers should test for below 1, not for 0.
int ClanSystem::CalculateRemainigTimeToJoin() const {
    const Ref<ConfigurationStaticModel> rules = _gameStaticModel->GetConfiguration();
    const int now = _serverTime->GetServerTimestamp();
    const int leaveEnd = _userModel->clanLeaveDate + TimeUtils::HoursToSeconds(rules->clan_join_min_hours);
    const int expelEnd = _userModel->clanExpelDate + TimeUtils::HoursToSeconds(rules->clan_expel_min_hours);
    return leaveEnd <= 0 && expelEnd <= now ? 0 : std::max(leaveEnd, expelEnd) - now;
}

void ClanSystem::RefreshWarehouses() {
    const Ref<IClansContainer> container = _gameDynamicModel.As<IClansContainer>();
    // The cast gives nothing when the game's dynamic model does not keep clans.
    if (!container) {
        return;
    }
    for (const std::string& clanId : container->Clans()) {
        // Clans already registered are skipped, so the objects that callers hold stay the same
        // ones.
        if (const Ref<ClanDynamicModel> record = container->GetClan(clanId); record && !_clans->Find(clanId)) {
            const Ref<IClan> clan = _clanFactory->Create();
            clan->AssociateWith(record);
            _clans->Register(clanId, clan);
        }
    }
    // Registration only queues up here; one resolve after the loop serves all the new clans.
    _clans->ResolvePending();
}

// The first rule broken is the one returned: a player short of both resources and level gets
// NotEnoughResources.
EClanOperationError ClanSystem::ObjectionToCreate() const {
    if (IsMember()) {
        return AlreadyInClan;
    }
    const Ref<ConfigurationStaticModel> rules = _gameStaticModel->GetConfiguration();
    const std::string& resource = rules->clan_creation_resource;
    // An empty resource name means that creation is free, whatever the amount says.
    if (!resource.empty() && _userController->GetResourceAmount(resource) < rules->clan_creation_resource_amount) {
        return NotEnoughResources;
    }
    const Ref<Character> player = _characters->Find("MAIN_PLAYER-" + _userModel->id_user);
    // A missing main character is treated like one of too low a level.
    return player && player->Level() >= rules->clan_creation_min_level ? None : NotEnoughLevel;
}

EClanOperationError ClanSystem::ObjectionToJoin() const {
    if (IsMember()) {
        return AlreadyInClan;
    }
    // Below 1 rather than equal to 0, as the remaining time turns negative once a deadline has
    // passed.
    return CalculateRemainigTimeToJoin() < 1 ? None : ExitDelayNotExpired;
}

// Shared by KickPlayer and UpdateDetails, which are thus reserved for the clan's leader.
EClanOperationError ClanSystem::ObjectionToManage() const {
    if (!IsMember()) {
        return NotInClan;
    }
    return IsLeader() ? None : NotEnoughPermissions;
}

// The result tells only whether the call went out; whether it succeeded is known later, through
// fail or onOk.
bool ClanSystem::Send(CallBase& call, EClanOperationError objection, const Fail& fail,
                      const std::function<void()>& onOk) {
    // The handler runs inside this call, before false is returned.
    if (objection != None) {
        fail(objection);
        return false;
    }
    // The refresh comes first because the success steps look up clans that the reply may just have
    // brought; in the other order a new clan would not be found.
    const auto succeed = [this, onOk] {
        RefreshWarehouses();
        onOk();
    };
    call.Call({this, succeed},
              {this, [fail](CallBase& failed) { fail(static_cast<EClanOperationError>(failed.errorCode)); }});
    return true;
}

bool ClanSystem::AskForClans(CallListClans& call, const Operation& operation, const Parameters& parameters,
                             const ClansHandler& handler) {
    return Send(call, None, Failure(operation, handler), [=, this, &call, &operation] {
        List<Ref<IClan>> found;
        for (const std::string& clanId : call.clanIds) {
            // Ids without a clan in the warehouse are dropped, so the list can be shorter than the
            // reply's. The others are marked partial.
            if (const Ref<IClan> clan = RefreshClanCache(clanId, false)) {
                found.Add(clan);
            }
        }
        Report(operation, parameters);
        handler(found, None);
    });
}

bool ClanSystem::AskForClan(CallAboutClan& call, EClanOperationError objection, const Operation& operation,
                            const std::string& clanId, const ClanHandler& handler) {
    call.SetClanId(clanId);
    const Fail fail = Failure(operation, handler);
    return Send(call, objection, fail, [=, this, &operation] {
        const Ref<IClan> clan = RefreshClanCache(clanId, true);
        // A successful reply can still leave the clan unknown. It then goes through fail, so it is
        // reported as NoClanFound and the handler gets its single answer there.
        if (!clan) {
            fail(NoClanFound);
            return;
        }
        Report(operation, {{"clanId", clanId}});
        handler(clan, None);
    });
}

void ClanSystem::Report(const Operation& operation, const Parameters& parameters) {
    _analyticsProvider->SendEvent(DesignEvent(operation.event, parameters, {"Clan", "Operations"}));
}

void ClanSystem::ReportCreationCost() {
    const Ref<ConfigurationStaticModel> rules = _gameStaticModel->GetConfiguration();
    // A free creation spends nothing and sends no resource event.
    if (!rules->clan_creation_resource.empty() && rules->clan_creation_resource_amount > 0) {
        _analyticsProvider->SendEvent(ResourceEvent(ResourceEvent::EType::Substraction, "Clan Operations", "Creation",
                                                    rules->clan_creation_resource_amount,
                                                    rules->clan_creation_resource));
    }
}

// Touches the cache record only for clans the warehouse holds, and returns the clan so that
// callers need no second lookup.
Ref<IClan> ClanSystem::RefreshClanCache(const std::string& clanId, bool isComplete) {
    const Ref<IClan> clan = _clans->Find(clanId);
    if (!clan) {
        return nullptr;
    }
    if (!_cachedClanInfo->Contains(clanId)) {
        _cachedClanInfo->Add(clanId);
    }
    _cachedClanInfo->SetAsUpdated(clanId);
    if (isComplete) {
        _cachedClanInfo->SetAsComplete(clanId);
    } else {
        // This also downgrades a clan that was complete: after GetClan has loaded it, a search
        // that lists it makes the next GetClan ask the server again.
        _cachedClanInfo->SetAsPartial(clanId);
    }
    return clan;
}

bool ClanSystem::IsDataValid(const std::string& clanId) const {
    // Contains is tested first, so the other two are asked only about ids that have an entry.
    return _cachedClanInfo->Contains(clanId) && !_cachedClanInfo->IsExpired(clanId) &&
           _cachedClanInfo->IsComplete(clanId);
}

REGISTER(DiClanSystemInstaller);

void DiClanSystemInstaller::InstallBindings(Container& container) {
    container.Bind<Clan::Factory>();
    container.Bind<ClanMember::Factory>();
    container.Bind<ClanMemberJsonCreationConverter>();
    container.Bind<ClanWarehouse, IWarehouse<IClan>>();
    container.BindWithInterfaces<ClanSystem>();
    // These are the call types that ClanSystem creates through _callFactory.
    BindCalls<CallCreateClan, CallFindClan, CallFindClanSuggestions, CallGetClanInfo, CallJoinClan, CallLeaveClan,
              CallKickPlayerFromClan, CallUpdateClanDetails>(container);
}

} // namespace game
