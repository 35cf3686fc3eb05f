// A pixel's depth in clip space, from 1 at the near plane to 0 at the far one.
float depthIn(sampler2D depths)
{
    float stored = texelFetch(depths, ivec2(gl_FragCoord.xy), 0).r;
#ifdef CLIPS_FROM_ZERO
    return stored;
#else
    return max(stored * 2.0 - 1.0, 0.0);
#endif
}
