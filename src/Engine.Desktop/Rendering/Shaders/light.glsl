uniform vec4 Eye;
uniform vec4 ToSun;
uniform vec4 SunLight;
uniform vec4 SkyLight;
uniform vec4 GroundLight;
uniform vec4 Zenith;
uniform vec4 Horizon;
uniform vec4 SunnyHorizon;
uniform vec4 Air;
uniform vec4 Time; // in seconds, from 0 to 2,500: what moves by it has to end where it began
uniform vec4 ShadowTexels; // metres of a fine and of a coarse one; the share of the map that a field spans, and where it begins

vec3 horizonToward(vec3 direction)
{
    float sunny = max(dot(direction, ToSun.xyz), 0.0);
    return mix(Horizon.rgb, SunnyHorizon.rgb, sunny * sunny);
}

vec3 skyToward(vec3 direction)
{
    float height = clamp(direction.y * 1.6, 0.0, 1.0);
    return mix(horizonToward(direction), Zenith.rgb, height * (2.0 - height));
}

vec3 skyShine(vec3 normal)
{
    return mix(GroundLight.rgb, SkyLight.rgb, normal.y * 0.5 + 0.5);
}

// What the fog before a point adds to its colour, and the share of that colour that it lets through.
vec4 fogBefore(vec3 way)
{
    float distance = length(way);
    float lost = 1.0 - exp2(-distance * Air.x);
    lost *= lost;
    return vec4(horizonToward(way / distance) * lost, 1.0 - lost);
}
