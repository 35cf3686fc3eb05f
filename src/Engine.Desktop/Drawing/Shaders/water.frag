in vec3 spot;
in vec2 texel;
in vec4 color;
in vec4 air;
flat in vec3 shade;
flat in vec3 sun;

uniform vec4 Tint = vec4(0.16, 0.36, 0.46, 1.0);

out vec4 result;

// Two slow trains of waves, crossing; where both rise, the sun glints.
void main()
{
    vec2 drift = texel + vec2(Time.x * 0.35, Time.x * 0.2);
    float swell = sin(drift.x * 0.9 + sin(drift.y * 0.45) * 1.3) + sin(drift.y * 1.15 - Time.x * 0.5 + sin(drift.x * 0.3) * 1.7);
    vec3 way = normalize(vec3(texel.x, 0.0, texel.y) - Eye.xyz);
    vec3 mirrored = skyToward(vec3(way.x, abs(way.y) + 0.05 + swell * 0.02, way.z));
    float flatness = 1.0 - abs(way.y);
    vec3 seen = mix(color.rgb * Tint.rgb * (shade + sun * 0.4), mirrored, 0.2 + 0.6 * flatness * flatness * flatness);
    seen += step(1.82, swell) * sunReaching(spot) * SunLight.rgb * 0.6;
    result = vec4(seen * air.a + air.rgb, 1.0);
}
