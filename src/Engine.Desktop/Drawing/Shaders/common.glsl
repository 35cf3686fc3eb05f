uniform vec4 Eye;
uniform vec4 ToSun;
uniform vec4 SunLight;
uniform vec4 SkyLight;
uniform vec4 GroundLight;
uniform vec4 Zenith;
uniform vec4 Horizon;
uniform vec4 SunnyHorizon;
uniform vec4 Air;
uniform mat4 ShadowMatrix;
uniform sampler2D ShadowMap;

vec3 horizonToward(vec3 direction)
{
    float sunny = max(dot(direction, ToSun.xyz), 0.0);
    return mix(Horizon.rgb, SunnyHorizon.rgb, sunny * sunny);
}

vec3 skyToward(vec3 direction)
{
    float height = clamp(direction.y * 1.6, 0.0, 1.0);
    return mix(horizonToward(direction), Zenith.rgb, sqrt(height));
}

vec3 throughAir(vec3 seen, vec3 world)
{
    vec3 way = world - Eye.xyz;
    float distance = length(way);
    float lost = 1.0 - exp2(-distance * Air.x);
    return mix(seen, horizonToward(way / distance), lost * lost);
}

vec3 skyShine(vec3 normal)
{
    return mix(GroundLight.rgb, SkyLight.rgb, normal.y * 0.5 + 0.5);
}

// 1 in the sun, 0 in the shade; the four nearest texels are weighed for a clean edge.
float sunReaching(vec3 world, vec3 normal)
{
    vec3 spot = (vec4(world + normal * 0.12, 1.0) * ShadowMatrix).xyz;
    vec2 size = vec2(textureSize(ShadowMap, 0));
    vec2 texel = spot.xy * size - 0.5;
    vec2 part = fract(texel);
    vec2 corner = (floor(texel) + 0.5) / size;
    vec2 pace = 1.0 / size;
    vec4 depths = vec4(
        texture(ShadowMap, corner).r,
        texture(ShadowMap, corner + vec2(pace.x, 0.0)).r,
        texture(ShadowMap, corner + vec2(0.0, pace.y)).r,
        texture(ShadowMap, corner + pace).r);
    vec4 lit = step(vec4(spot.z), depths);
    float share = mix(mix(lit.x, lit.y, part.x), mix(lit.z, lit.w, part.x), part.y);
    vec2 rim = abs(spot.xy - 0.5);
    return max(rim.x, rim.y) > 0.495 ? 1.0 : share;
}
