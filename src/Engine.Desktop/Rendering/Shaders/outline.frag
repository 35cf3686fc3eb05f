in vec3 toEye;

uniform vec4 Ink;

#ifdef HIGHLIGHT
uniform sampler2D Distances;
uniform vec4 OccludedOpacity;
#endif

out vec4 result;

void main()
{
    if (hidesSubject(toEye, CharacterMargin))
    {
        discard;
    }

    result = Ink;
#ifdef HIGHLIGHT
    if (gl_FragCoord.z > texelFetch(Distances, ivec2(gl_FragCoord.xy), 0).r)
    {
        result *= OccludedOpacity.x;
    }
#endif
}
