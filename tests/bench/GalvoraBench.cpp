// galvora-bench: runs the benchmarks in bench/cases.

#include "bench/cases/ParkBench.h"

#include <benchmark/benchmark.h>

int main(int argc, char** argv) {
    // The menu openings must be registered before the run, because only benchmarks known by then
    // can be run.
    bench::RegisterMenuOpenings();
    benchmark::Initialize(&argc, argv);
    if (benchmark::ReportUnrecognizedArguments(argc, argv)) {
        return 1;
    }
    benchmark::RunSpecifiedBenchmarks();
    benchmark::Shutdown();
}
