/*
 * Declares the interface through which game code reports progress, its implementation on top of
 * the call factory, and the installers that tie the two together. Callers hold the interface, and
 * the container supplies the class behind it. A report with details takes two actions, one for
 * success and one for failure, while the shorter forms take none.
 */
#pragma once

#include "game/base/server/CallBase.h"

namespace game {

// Both types are only named here, so a source file that uses the injected members has to include
// their headers itself.
class CallFactory;
class UserModel;

/// Tells the server how far the player has come. An empty text is left out of a report.
class IProgressGoalsSystem : public virtual Object {
public:
    virtual void SendGoal(const std::string& goalId) = 0;
    // The tags start at 2 because the implementation fills tag 1 from the player.
    virtual void SendGoalWithExtraData(const std::string& goalId, const std::string& extraData, const std::string& tag2,
                                       const std::string& tag3, const std::string& tag4, CallAction onSuccess,
                                       CallAction onFail) = 0;
    virtual void SendNoAdsConverted() = 0;
    virtual void SendAdViewed(double revenue, const std::string& extra_info) = 0;
    // Takes the same details as a goal, but is sent as a different call with an event id.
    virtual void SendEventCompletedWithExtraData(const std::string& eventId, const std::string& extraData,
                                                 const std::string& tag2, const std::string& tag3,
                                                 const std::string& tag4, CallAction onSuccess, CallAction onFail) = 0;
};

/// Turns each report into its server call.
class ProgressGoalsSystem : public IProgressGoalsSystem {
public:
    static void Describe(Type<ProgressGoalsSystem>& type);

    void SendGoal(const std::string& goalId) override;
    void SendGoalWithExtraData(const std::string& goalId, const std::string& extraData, const std::string& tag2,
                               const std::string& tag3, const std::string& tag4, CallAction onSuccess,
                               CallAction onFail) override;
    void SendNoAdsConverted() override;
    void SendAdViewed(double revenue, const std::string& extra_info) override;
    void SendEventCompletedWithExtraData(const std::string& eventId, const std::string& extraData,
                                         const std::string& tag2, const std::string& tag3, const std::string& tag4,
                                         CallAction onSuccess, CallAction onFail) override;

private:
    // Both members are named in INJECT in the source file, and a new dependency has to be added
    // there too.
    Inject<CallFactory> callFactory;
    Inject<UserModel> _player;
};

/// Binds the progress reports.
struct ProgressGoalsDomainInstaller {
    static void InstallBindings(Container& container);
};

/// Installs the module of the progress reports.
struct ProgressGoalsModuleInstaller {
    // Passes straight on to the domain installer, so a new binding of this domain belongs there.
    static void InstallBindings(Container& container) { container.Install<ProgressGoalsDomainInstaller>(); }
};

} // namespace game
