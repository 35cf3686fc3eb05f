uniform sampler2D ShadowMap;

// 1 in the sun, 0 in the shade; the line half way between lit and shaded texels is the shadow's edge.
float sunReaching(vec3 spot)
{
    float size = ShadowTexel.y;
    vec2 texel = spot.xy * size - 0.5;
    vec2 whole = floor(texel);
    vec2 part = texel - whole;
    vec2 corner = (whole + 0.5) / size;
    vec2 next = corner + 1.0 / size;
    vec4 depths = vec4(
        texture(ShadowMap, corner).r,
        texture(ShadowMap, vec2(next.x, corner.y)).r,
        texture(ShadowMap, vec2(corner.x, next.y)).r,
        texture(ShadowMap, next).r);
    // What lies behind the map has nothing before it.
    vec4 lit = step(vec4(min(spot.z, 1.0)), depths);
    vec2 rows = mix(lit.xz, lit.yw, part.x);
    vec2 fromMiddle = abs(spot.xy - 0.5);
    return max(fromMiddle.x, fromMiddle.y) > 0.498 ? 1.0 : smoothstep(0.28, 0.72, mix(rows.x, rows.y, part.y));
}
