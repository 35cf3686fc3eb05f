in vec3 nearSpot;
in vec3 farSpot;
in vec2 texel;
in vec4 color;
flat in vec3 shade;
flat in vec3 sun;

uniform vec4 Tint = vec4(0.16, 0.36, 0.46, 1.0);

out vec4 result;

// In radians a second: whole turns until the time begins anew.
const vec3 Speeds = vec3(358.0, 438.0, 676.0) * (6.2831853 / 2500.0);

// Broad bands of mirrored sky on a dark ground, broken by slow waves that calm down with distance.
void main()
{
    vec3 toEye = Eye.xyz - vec3(texel.x, 0.0, texel.y);
    float distance = length(toEye);
    vec3 looking = toEye / distance;
    float first = sin(texel.x * 0.31 + texel.y * 0.17 + Time.x * Speeds.x);
    float second = sin(texel.y * 0.43 - texel.x * 0.22 - Time.x * Speeds.y + first);
    float third = sin(texel.x * 1.1 + texel.y * 1.3 + Time.x * Speeds.z + second * 2.0);
    vec2 slope = vec2(first + third * 0.6, second - third * 0.5) * (0.05 / (1.0 + distance * 0.012));
    vec3 facing = normalize(vec3(slope.x, 1.0, slope.y));
    vec3 mirrored = reflect(-looking, facing);
    float flatness = 1.0 - max(dot(looking, facing), 0.0);
    vec3 base = color.rgb * Tint.rgb * (shade + sun * 0.6 * sunReaching(nearSpot, farSpot));
    vec3 seen = mix(base, skyToward(mirrored), 0.22 + 0.58 * flatness * flatness * flatness);
    float crest = smoothstep(1.5, 1.58, first + third) * 0.16 / (1.0 + distance * 0.02);
    seen += (smoothstep(0.985, 0.995, dot(mirrored, ToSun.xyz)) + crest) * SunLight.rgb;
    vec4 air = fogBefore(-toEye); // per pixel, as a piece of water is larger than the fog is deep
    result = vec4(seen * air.a + air.rgb, 1.0);
}
