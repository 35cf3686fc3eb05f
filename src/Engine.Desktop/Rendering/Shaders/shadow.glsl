uniform sampler2DShadow ShadowMap;
uniform vec4 ShadowMiddles;

// The fine field fills the map's lower half, the coarse one its upper half, and each wraps around.
float shadowSample(vec2 spot, float depth, float firstRow)
{
    vec2 place = fract(spot) * ShadowTexels.z + ShadowTexels.w;
    return texture(ShadowMap, vec3(place.x, place.y * 0.5 + firstRow, depth));
}

// 1 in the sun, 0 in the shade; the line half way between lit and shaded texels is the shadow's edge.
float sunReaching(vec3 nearSpot, vec3 farSpot)
{
    bool isNear = max(abs(nearSpot.x), abs(nearSpot.y)) < 0.499;
    vec3 spot = isNear ? nearSpot : farSpot;
    vec2 place = spot.xy + (isNear ? ShadowMiddles.xy : ShadowMiddles.zw);
    float firstRow = isNear ? 0.0 : 0.5;
#ifdef ROUND_SHADOWS
    // A person's shadow is only some texels wide: samples at the corners of a texel round its edge.
    vec2 corner = vec2(1.6, -1.6) * ShadowTexels.w;
    float lit = 0.25 * (shadowSample(place + corner.xx, spot.z, firstRow) + shadowSample(place + corner.xy, spot.z, firstRow)
        + shadowSample(place + corner.yx, spot.z, firstRow) + shadowSample(place + corner.yy, spot.z, firstRow));
#else
    float lit = shadowSample(place, spot.z, firstRow);
#endif
    return max(abs(spot.x), abs(spot.y)) < 0.499 ? smoothstep(0.28, 0.72, lit) : 1.0;
}
