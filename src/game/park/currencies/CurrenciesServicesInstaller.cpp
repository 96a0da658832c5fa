/*
 * Binds the eight interfaces that the currencies depend on to the park's implementations.
 */
#include "game/park/currencies/CurrenciesServicesInstaller.h"

#include "game/park/currencies/CurrenciesControllersFactory.h"
#include "game/park/currencies/CurrenciesEventListener.h"
#include "game/park/currencies/CurrenciesPersistenceService.h"
#include "game/park/currencies/CurrenciesRepository.h"
#include "game/park/currencies/CurrenciesStatistics.h"
#include "game/park/currencies/CurrencyModelConversor.h"

namespace game {

// CurrencyController takes the event listener and the statistic as optional, so it can work
// without those two bindings; it uses the persistence service and the conversor without a check,
// so those must stay. CurrenciesSystem likewise relies on the repository and the factory when it
// initializes.
void CurrenciesServicesInstaller::InstallBindings(Container& container) {
    container.Bind<ICurrenciesRepository>().To<CurrenciesRepository>();
    container.Bind<ICurrenciesControllersFactory>().To<CurrenciesControllersFactory>();
    container.Bind<ICurrencyEventListener>().To<CurrenciesEventListener>();
    container.Bind<ICurrencyStatistic>().To<CurrenciesStatistics>();
    container.Bind<IPremiumCurrencyStatistic>().To<PremiumCurrencyStatistic>();
    container.Bind<IPremiumCurrencyEventsListener>().To<PremiumCurrenciesEventsListener>();
    container.Bind<ICurrencyModelConversor>().To<CurrencyModelConversor>();
    container.Bind<ICurrencyPersistenceService>().To<CurrenciesPersistenceService>();
}

} // namespace game
