uniform sampler2DShadow ShadowMap;
uniform vec4 ShadowMiddles;

// 1 in the sun, 0 in the shade; the line half way between lit and shaded texels is the shadow's edge.
// The fine field fills the map's lower half, the coarse one its upper half, and each wraps around.
float sunReaching(vec3 nearSpot, vec3 farSpot)
{
    bool isNear = max(abs(nearSpot.x), abs(nearSpot.y)) < 0.499;
    vec3 spot = isNear ? nearSpot : farSpot;
    vec2 place = fract(spot.xy + (isNear ? ShadowMiddles.xy : ShadowMiddles.zw)) * ShadowTexels.z + ShadowTexels.w;
    float lit = texture(ShadowMap, vec3(place.x, place.y * 0.5 + (isNear ? 0.0 : 0.5), spot.z));
    return max(abs(spot.x), abs(spot.y)) < 0.499 ? smoothstep(0.28, 0.72, lit) : 1.0;
}
