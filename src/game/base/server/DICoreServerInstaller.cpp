/*
 * Fills the container with what the game needs for its server calls, from the settings, clock and
 * scheduler to the engine, the signer and the call types themselves. Three implementations are
 * components on the installer's own node: the description requires them and `InstallBindings`
 * fetches them as ready instances. Other services are bound by type and left to the container to
 * make. The user model comes last, and only if the installer's flag asks for it.
 */
#include "game/base/server/DICoreServerInstaller.h"

#include "engine/scene/Assets.h"
#include "game/base/data/sales/SalesCalls.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/CallSecuritySigner.h"
#include "game/base/server/CallUserController.h"
#include "game/base/server/Claims.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/GenericDownloader.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/WebCallDefaultScheduler.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/base/server/WebCallJsonEngineEventsHandler.h"
#include "game/base/server/calls/CallInGame.h"
#include "game/base/server/calls/CallSpinLaunch.h"
#include "game/base/server/calls/ChatCalls.h"
#include "game/base/server/calls/ChestCalls.h"
#include "game/base/server/calls/InBoxCalls.h"
#include "game/base/server/calls/LoginCalls.h"
#include "game/base/server/calls/ProgressCalls.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/base/server/calls/UserCalls.h"

namespace game {
namespace {

void BindCoreCalls(Container& container) {
    // A call class has to stand in one of these lists to be bound here, so a new call needs an
    // entry as well as its header.
    BindCalls<CallUserRegister, CallUserLogin, CallGameDataRefresh, CallEcho>(container);
    BindCalls<CallUserUpdateToken, CallUpdateNick, CallChangeAvatar, CallUpdateLink, CallCheckLink, CallRefreshRanking>(
        container);
    BindCalls<CallAssignClientSideABTest, CallForceABTest, CallSetCampaign>(container);
    BindCalls<CallAddPremium, CallUsePremium, CallUserFillWarehouse, CallUserConvertResource>(container);
    BindCalls<CallInGame, CallSpinLaunch, CallGetPremiumResearch, CallGetDraftBooster, CallUserGiveReward>(container);
    BindCalls<CallRefreshSales, CallPurchaseIncrementalSale, CallRefreshIncrementalSales>(container);
    BindCalls<CallStartOpen, CallOpenInstantly, CallFinishOpen, CallFinishOpenFree, CallFinishOpenInstantly>(container);
    BindCalls<CallInBoxRefresh, CallInBoxClaim, CallInBoxDelete, CallAddMessage, CallGetHistory>(container);
    BindCalls<CallProgressSet, CallAdViewed, CallNoAdsConverted, CallProgressGoalReached, CallEventGoalCompleted>(
        container);
}

} // namespace

DESCRIBE(DICoreServerInstaller) {
    FIELDS(BindUserModel);
    // `InstallBindings` looks for these three on the node with `GetComponent`. Without the
    // requirement, a node lacking one would leave its interface bound to nothing.
    type.Requires<WebCallJsonEngine>();
    type.Requires<GenericDownloader>();
    type.Requires<CallGeoIp>();
}

void DICoreServerInstaller::InstallBindings(Container& container) {
    const Ref<CoreServerSettings> settings = Assets::Settings<CoreServerSettings>();
    // Comes before the binding, so that nobody receives the settings from the container with data
    // decrypted earlier still in them.
    settings->ClearDecryptedData();
    container.BindInstance(settings);

    container.BindWithInterfaces<ServerTimeController>();
    container.Bind<IWebCallScheduler>().To<WebCallDefaultScheduler>();
    container.Bind<IWebCallEngine>().ToInstance(GetComponent<WebCallJsonEngine>());
    // `Eager` asks for the object without waiting for a first user, as for `CallFactory` below.
    container.BindWithInterfaces<WebCallJsonEngineEventsHandler>().Eager();
    container.Bind<ISecuritySigner>().To<CallSecuritySigner>();
    container.Bind<IGenericDownloader>().ToInstance(GetComponent<GenericDownloader>());
    container.Bind<ICallGeoIp>().ToInstance(GetComponent<CallGeoIp>());
    container.Bind<CallFactory>().Eager();
    container.Bind<Claims>();
    container.Bind<ICallUserController>().To<CallUserController>();
    BindCoreCalls(container);

    if (BindUserModel) {
        container.Bind<UserModel>();
    }
}

} // namespace game
