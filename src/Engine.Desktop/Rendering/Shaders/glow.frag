in vec2 texel;
in vec4 color;
in vec3 toEye;
flat in float surrounds;

uniform vec4 Tint = vec4(1.0, 1.0, 1.0, 1.0);
#ifdef TEXTURED
uniform sampler2D MainTexture;
#endif

out vec4 result;

void main()
{
    result = color * Tint;
#ifdef TEXTURED
    result *= texture(MainTexture, texel);
#endif
#ifndef TRANSPARENT
    // A lamp is dissolved together with its car. Pools of light lie on the ground, where they can't hide the subject.
    float opening = max(openingBefore(toEye, SubjectMargin), openingAround(toEye, surrounds));
    if (isDitheredAway(opening))
    {
        discard;
    }

    result.a = alphaOf(opening);
#endif
}
