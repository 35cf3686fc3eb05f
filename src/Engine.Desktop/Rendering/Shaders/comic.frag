in vec3 nearSpot;
in vec3 farSpot;
in vec2 texel;
in vec4 color;
in vec4 air;
in vec3 normal;
in vec3 toEye;
flat in float surrounds;

uniform vec4 Tint = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 Glow = vec4(0.0, 0.0, 0.0, 0.0);
uniform vec4 Flash = vec4(0.0, 0.0, 0.0, 0.0);
uniform vec4 Gloss = vec4(0.25, 0.0, 0.0, 0.0);
uniform vec4 _MainColor = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 _Grayscale = vec4(0.0, 0.0, 0.0, 0.0);
#ifdef TRANSPARENT
uniform vec4 _Opacity = vec4(1.0, 0.0, 0.0, 0.0);
uniform vec4 _DissolveValue = vec4(0.0, 0.0, 0.0, 0.0);
#endif
#ifdef TEXTURED
uniform sampler2D MainTexture;
uniform vec4 _MaskVariant = vec4(0.0, 0.0, 0.0, 0.0);
#endif

out vec4 result;

#ifdef TRANSPARENT
// Crumbles in flakes that lie on the surface.
float remaining()
{
    vec2 flake = floor(texel * 40.0);
    return fract(sin(dot(flake, vec2(12.9898, 78.233))) * 43758.5453) - _DissolveValue.x;
}
#endif

#ifdef TEXTURED
// Smudges with hatched rims, which spread from stage to stage.
float grime(float stage)
{
    vec2 bent = texel * 47.0 + 1.4 * sin(texel.yx * vec2(71.0, 59.0));
    float depth = sin(bent.x) * sin(bent.y) - 0.9 + 0.2 * stage;
    float hatching = step(0.5, fract((texel.x + texel.y) * 110.0));
    return max(step(0.22, depth), step(0.0, depth) * hatching);
}
#endif

#ifdef FOLIAGE
uniform vec4 Gaze;

// Opens a tunnel along the view, at least as far as a hero stands from the camera.
float parting()
{
    float ahead = -dot(toEye, Gaze.xyz);
    float aside = length(toEye + Gaze.xyz * ahead);
    float reach = max(5.0, Subject.w > 0.0 ? distance(Subject.xyz, Eye.xyz) : 0.0);
    return clamp(min(2.2 - aside, (reach - ahead) * 1.2) * 1.4, 0.0, 1.0);
}
#endif

#ifdef CHARACTER
uniform vec4 Rim = vec4(0.0, 0.0, 0.0, 0.0);
uniform vec4 Trail = vec4(0.0, 0.0, 0.0, 0.0);

// Two flat tones under a key light beside the camera. The sun only adds warmth, so no street is too dark for a face.
vec3 shade(vec3 base, vec3 facing, vec3 looking)
{
    vec3 key = normalize(looking + vec3(0.0, 0.55, 0.0) + 0.8 * ToSun.xyz);
    float toKey = dot(facing, key);
    float lit = smoothstep(0.30, 0.35, toKey);
    float sun = smoothstep(0.0, 0.06, dot(facing, ToSun.xyz)) * sunReaching(nearSpot, farSpot);
    vec3 ambient = mix(SkyLight.rgb + GroundLight.rgb, vec3(1.6), 0.55) * 0.62;
    vec3 light = ambient * mix(vec3(0.78, 0.69, 0.82), vec3(1.10, 1.08, 1.0), lit) + 0.07 * smoothstep(0.80, 0.84, toKey);
    float rim = smoothstep(0.60, 0.66, 1.0 - dot(facing, looking)) * smoothstep(-0.35, -0.15, facing.y);
    return base * (light + 0.36 * sun * SunLight.rgb) + rim * Rim.rgb * (base + 0.35);
}
#else
vec3 shade(vec3 base, vec3 facing, vec3 looking)
{
    float toSun = dot(facing, ToSun.xyz);
    float sun = smoothstep(-0.03, 0.03, toSun) * 0.62 + smoothstep(0.42, 0.50, toSun) * 0.38;
    sun *= sunReaching(nearSpot, farSpot);
    float rim = 1.0 - max(dot(facing, looking), 0.0);
    // A flat top is no rim, however slantingly it is seen.
    rim = smoothstep(0.62, 0.78, rim) * (facing.y * 0.5 + 0.5) * (1.0 - smoothstep(0.8, 0.97, facing.y));
    float shine = smoothstep(0.93, 0.95, dot(facing, normalize(ToSun.xyz + looking))) * Gloss.x * sun;
    // In the shade, what turns up and toward the viewer is a tone lighter, so nothing goes flat.
    float open = smoothstep(0.50, 0.57, dot(facing, normalize(looking + vec3(0.0, 0.9, 0.0)))) * (0.30 - 0.22 * sun);
    return base * (skyShine(facing) + open * SkyLight.rgb + sun * SunLight.rgb) + rim * 0.34 * SkyLight.rgb + shine;
}
#endif

void main()
{
    vec3 base = color.rgb * Tint.rgb * _MainColor.rgb;
#ifdef TEXTURED
    base *= texture(MainTexture, texel).rgb;
#endif
#ifdef CHARACTER
    float opening = openingAtLens(toEye);
#elif defined(FOLIAGE)
    float opening = parting();
#else
    float opening = max(openingBefore(toEye, SubjectMargin), openingAround(toEye, surrounds));
#endif
    if (isDitheredAway(opening))
    {
        discard;
    }

#ifdef TRANSPARENT
    if (_DissolveValue.x > 0.0 && remaining() <= 0.0)
    {
        discard;
    }

#endif
#ifdef TEXTURED
    float stage = dot(_MaskVariant, vec4(1.0, 2.0, 3.0, 4.0));
    if (stage > 0.0)
    {
        base = mix(base, vec3(0.25, 0.20, 0.17), 0.75 * grime(stage));
    }

#endif
    vec3 facing = normalize(normal);
    vec3 looking = normalize(toEye);
    vec3 lit = shade(base, facing, looking) + Glow.rgb;
    lit = mix(lit, Flash.rgb, Flash.a);
    lit = mix(lit, vec3(dot(lit, vec3(0.3, 0.59, 0.11))), _Grayscale.x);
#ifdef TRANSPARENT
    result = vec4(lit * air.a + air.rgb, color.a * Tint.a * _Opacity.x);
#elif defined(CHARACTER)
    result = vec4(lit * air.a + air.rgb, min(alphaOf(opening), alphaOfPerson(Trail.x)));
#else
    result = vec4(lit * air.a + air.rgb, alphaOf(opening));
#endif
}
