uniform vec4 Subject; // what the camera keeps in view; w is 0 without one and 2 from behind a wall
uniform vec4 Opening = vec4(1.25, 0.0, 0.0, 0.0); // how far from the line to the subject a thing opens, in metres

// The alpha of a thing that is partly open: the anti-aliasing blends such a pixel with its neighbours. Nearly 1, or the thing would show
// through a person before it.
const float SeeThrough = 0.98;

// How far from the lens a thing fills too much of the picture. Looking down on it, it fills less.
float lensReach(float reach, vec3 line)
{
    return reach * (1.0 - 0.6 * clamp(-2.0 * line.y / length(line), 0.0, 1.0));
}

// Each pixel and its four neighbours have the five levels between them, so that blended they show an even transparency.
// Read textures before a discard: beside a pixel that is gone, a graphics card no longer knows which mip level to take.
bool isDitheredAway(float opening)
{
    return opening * 5.0 > mod(dot(floor(gl_FragCoord.xy), vec2(1.0, 2.0)), 5.0) + 0.5;
}

float alphaOf(float opening)
{
    return opening > 0.1 ? SeeThrough : 1.0;
}

// With a wall behind and a roof above, the lens may come so near to the subject that nothing else would be seen.
float openingAtLens(vec3 toEye)
{
    return min(Subject.w, 1.0) * clamp((1.0 - length(toEye)) * 2.5, 0.0, 1.0);
}

// How far a thing opens that stands between the camera and its subject, or else fills the lens. What is within the margin of the subject's
// depth stays.
float openingBefore(vec3 toEye, float margin)
{
    vec3 line = Subject.xyz - Eye.xyz;
    float range = max(length(line), 0.001);
    float ahead = -dot(toEye, line) / range;
    float aside = length(toEye + line * (ahead / range));
    float between = clamp((Opening.x - aside) * 8.0, 0.0, 1.0);
    float near = clamp((lensReach(max(2.8, 0.8 * range), line) - length(toEye)) * 2.0, 0.0, 1.0);
    float opening = clamp((range - margin - ahead) * 3.0, 0.0, 1.0) * max(between, near);
    opening = max(min(Subject.w * opening, 1.0), openingAtLens(toEye));

    // A shade of it is left, but not right before the lens, where that would lie over the whole picture like a veil.
    return opening * mix(1.0, 0.8, clamp(length(toEye) * 0.5 - 0.75, 0.0, 1.0));
}

// Of a car or a kiosk around or right before the lens, what is left would stand there alone.
float openingAround(vec3 toEye, float surrounds)
{
    return min(Subject.w, 1.0) * surrounds * clamp(6.0 - length(toEye), 0.0, 1.0);
}

// A hero's alpha says how much is left of whoever covers him.
float alphaOfPerson(float trail)
{
    return Subject.w > 0.0 && trail > 1.0 ? 0.15 : 1.0;
}

const float SubjectMargin = 0.35;
