// Sanitizers report memory leaks when the program ends. Leaks of a graphics driver can only be recognised,
// and ignored, while the driver is loaded. So builds with sanitizers never unload a library.
#ifdef __SANITIZE_ADDRESS__
extern "C" int dlclose(void*) {
    return 0;
}
#endif
