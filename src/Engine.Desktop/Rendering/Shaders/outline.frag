in vec3 toEye;

uniform vec4 Ink;
uniform vec4 IsCharacter;
uniform vec4 Trail;

#ifdef HIGHLIGHT
uniform sampler2D Distances;
uniform vec4 OccludedOpacity;
#endif

const float PropDepth = 1.0;

out vec4 result;

void main()
{
    // A hull shows its far side. It must fade with a prop's near side, or it stands there as a black wall.
    vec3 nearSide = toEye * max(1.0 - PropDepth / length(toEye), 0.0);
    bool isAroundCamera = Subject.w > 1.0 && length(toEye) < distance(Subject.xyz, Eye.xyz);
    if (IsCharacter.x > 0.0 ? hidesSubject(toEye, SubjectMargin + Trail.x) : isAroundCamera || hidesSubject(nearSide, SubjectMargin))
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
