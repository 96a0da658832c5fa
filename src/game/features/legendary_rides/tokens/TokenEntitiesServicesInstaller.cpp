/*
 * Connects the token entity interfaces to their implementations in two layers. The first installer
 * binds the services over plain table rows; the second runs the first and then swaps in the
 * repository whose rows carry a kind.
 */
#include "game/features/legendary_rides/tokens/TokenEntitiesServicesInstaller.h"

#include "game/base/server/CallFactory.h"
#include "game/features/legendary_rides/tokens/TokenEntityModelFactory.h"
#include "game/features/legendary_rides/tokens/TokenEntityRemoteService.h"
#include "game/features/legendary_rides/tokens/TokenEntityStaticModelsRepository.h"
#include "game/features/legendary_rides/tokens/TokenEntitySystemEventsEmitter.h"

namespace game {

void TokenEntityServicesInstaller::InstallBindings(Container& container) {
    container.Bind<ITokenEntityModelFactory>().To<TokenEntityModelFactory>();
    container.Bind<ITokenEntityRemoteService>().To<TokenEntityRemoteService>();
    // Limited to ITokenEntitySystem, unlike the other bindings here.
    container.Bind<ITokenEntitySystemEventsEmitter>()
        .To<TokenEntitySystemEventsEmitter>()
        .OnlyInto<ITokenEntitySystem>();
    container.Bind<ITokenEntityStaticModelsRepository>().To<TokenEntityStaticModelsRepository>();
    BindCalls<CallLevelUpTokenEntity, CallBuyLevelUpTokenEntity>(container);
}

void TokenEntitiesServicesInstaller::InstallBindings(Container& container) {
    container.Install<TokenEntityServicesInstaller>();
    // Comes after the install, which makes the binding to be removed, and before the replacement,
    // which must survive.
    container.Unbind<ITokenEntityStaticModelsRepository>();
    container.Bind<ITokenEntityStaticModelsRepository>().To<GalvoraTokenEntityStaticModelsRepository>();
}

} // namespace game
