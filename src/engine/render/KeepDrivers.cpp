// The sanitizers look for leaks when the program ends, and cannot tell which ones are those of a graphics
// driver once it is unloaded. So in their builds nothing is ever unloaded.
#ifdef __SANITIZE_ADDRESS__
extern "C" int dlclose(void*) {
    return 0;
}
#endif
