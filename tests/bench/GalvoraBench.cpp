// galvora-bench: runs the benchmarks in bench/cases.

#include <benchmark/benchmark.h>

BENCHMARK_MAIN();
