in vec3 nearSpot;
in vec3 farSpot;
in vec2 texel;
in vec4 color;
in vec4 air;
flat in vec3 shade;
flat in vec3 sun;
#ifdef OPENS
in vec3 toEye;
flat in float surrounds;

uniform vec4 StandsFree = vec4(0.0, 0.0, 0.0, 0.0);
#endif

uniform vec4 Tint = vec4(1.0, 1.0, 1.0, 1.0);
#ifdef TEXTURED
uniform sampler2D MainTexture;
#endif

out vec4 result;

void main()
{
    vec3 base = color.rgb * Tint.rgb;
#ifdef TEXTURED
    base *= texture(MainTexture, texel).rgb;
#endif
    float opening = 0.0;
#ifdef OPENS
    opening = max(openingBefore(toEye, SubjectMargin), openingAround(toEye, surrounds));

    // Seen from within a wall, what stands out from it would stand there alone.
    opening = max(opening, Subject.w > 1.0 && StandsFree.x == 0.0 ? clamp((24.0 - length(toEye)) * 0.3, 0.0, 1.0) : 0.0);
    if (isDitheredAway(opening))
    {
        discard;
    }

#endif
    result = vec4(base * (shade + sun * sunReaching(nearSpot, farSpot)) * air.a + air.rgb, alphaOf(opening));
}
