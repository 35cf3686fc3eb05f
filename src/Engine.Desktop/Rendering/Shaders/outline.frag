in vec3 toEye;

uniform vec4 Ink;
uniform vec4 IsCharacter;
uniform vec4 Trail = vec4(0.0, 0.0, 0.0, 0.0);

#ifdef HIGHLIGHT
uniform sampler2D Distances;
uniform vec4 OccludedOpacity;
#endif

uniform vec4 Size;

out vec4 result;

// A hull shows its far side. It must open with the prop's near side, wherever that is, or it stands there as a black wall.
float openingOfNearSide()
{
    float opening = 0.0;
    for (float depth = 0.25; depth <= 1.0; depth += 0.25)
    {
        opening = max(opening, openingBefore(toEye * max(1.0 - depth * Size.x / length(toEye), 0.0), SubjectMargin));
    }

    return opening;
}

void main()
{
    bool isAroundCamera = Subject.w > 1.0 && length(toEye) < distance(Subject.xyz, Eye.xyz);
    if (IsCharacter.x > 0.0 ? openingAtLens(toEye) > 0.1 : isAroundCamera || openingOfNearSide() > 0.1)
    {
        discard;
    }

    result = Ink;
#ifdef HIGHLIGHT
    if (gl_FragCoord.z < texelFetch(Distances, ivec2(gl_FragCoord.xy), 0).r)
    {
        result *= OccludedOpacity.x;
    }
#else
    result.a = alphaOfPerson(Trail.x);
#endif
}
