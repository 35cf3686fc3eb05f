in vec3 nearSpot;
in vec3 farSpot;
in vec2 texel;
in vec4 color;
in vec4 air;
in vec3 mirrored;
in float height;
flat in float seed;
flat in vec3 shade;
flat in vec3 sun;
#ifdef OPENS
in vec3 toEye;
#endif

uniform vec4 Tint = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 Lit = vec4(0.0, 0.0, 0.0, 0.0);
uniform vec4 WindowLight;
uniform sampler2D MainTexture;

out vec4 result;

// A random value for each window of each house.
float diceOf(vec2 window)
{
    vec3 mixed = fract(vec3(window, seed) * vec3(0.1031, 0.1030, 7.3));
    mixed += dot(mixed, mixed.yzx + 33.33);
    return fract((mixed.x + mixed.y) * mixed.z);
}

// The texture's alpha is a mask: 1 is wall and takes the tint, 0.5 is paint, 0 is glass and reflects the sky.
void main()
{
    vec4 painted = texture(MainTexture, texel);
    float opening = 0.0;
#ifdef OPENS
    opening = openingBefore(toEye, SubjectMargin);
    if (isDitheredAway(opening))
    {
        discard;
    }

#endif
    float glass = clamp(1.0 - painted.a * 2.0, 0.0, 1.0);
    vec3 base = painted.rgb * mix(vec3(1.0), color.rgb * Tint.rgb, clamp(painted.a * 2.0 - 1.0, 0.0, 1.0));
    // Little light finds its way down into a street.
    vec3 lit = base * (shade * clamp(height * 0.006 + 0.88, 0.0, 1.0) + sun * sunReaching(nearSpot, farSpot));
    lit = mix(lit, mirrored, glass * 0.38);
    float isLit = step(diceOf(floor(texel * 4.0)), WindowLight.a + Lit.x);
    lit += WindowLight.rgb * (painted.rgb + 0.12) * (isLit * (1.0 + Lit.x * 0.6) * clamp(1.1 - painted.a * 1.8, 0.0, 1.0));
    result = vec4(lit * air.a + air.rgb, alphaOf(opening));
}
