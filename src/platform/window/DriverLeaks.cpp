/// The GL driver keeps a few allocations for good, and has been unloaded by the time that the leak sanitizer looks.
extern "C" const char* __lsan_default_suppressions() {
    return "leak:<unknown module>";
}
