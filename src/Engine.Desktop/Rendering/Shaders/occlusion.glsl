uniform vec4 Subject; // what the camera keeps in view; w is 0 without one and 2 from behind a wall
uniform vec4 Opening = vec4(1.25, 0.0, 0.0, 0.0); // how far from the line to the subject a thing opens, in metres

// The alpha of a thing that is partly open: the anti-aliasing blends such a pixel with its neighbours.
const float SeeThrough = 0.5;

// How far from the lens a thing fills too much of the picture. Looking down on it, it fills less.
float lensReach(float reach, vec3 line)
{
    return reach * (1.0 - 0.6 * clamp(-2.0 * line.y / length(line), 0.0, 1.0));
}

// Each pixel and its four neighbours have the five levels between them, so that blended they show an even transparency.
bool isDitheredAway(float opening)
{
    return opening * 5.0 > mod(dot(floor(gl_FragCoord.xy), vec2(1.0, 2.0)), 5.0) + 0.5;
}

float alphaOf(float opening)
{
    return opening > 0.1 ? SeeThrough : 1.0;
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

    // With a wall behind and a roof above, the lens may come so near to the subject that nothing else would be seen.
    opening = min(Subject.w * max(opening, clamp((1.0 - length(toEye)) * 2.5, 0.0, 1.0)), 1.0);

    // A shade of it is left, but not right before the lens, where that would lie over the whole picture like a veil.
    return opening * mix(1.0, 0.8, clamp(length(toEye) * 0.5 - 0.75, 0.0, 1.0));
}

// How far a person opens: by half where he covers the subject, who stands upright, so that his contour stays and it is always seen who
// strikes. The rest of him is as solid as ever. Only who would fill a large part of the picture gives way whole.
float openingOf(vec3 toEye, float margin)
{
    vec3 line = Subject.xyz - Eye.xyz;
    float range = max(length(line), 0.001);
    float ahead = -dot(toEye, line) / range;

    // Where the ray passes the upright line through the subject: how far aside, and how far above his head or below his hips.
    float steps = -dot(toEye.xz, line.xz) / max(dot(toEye.xz, toEye.xz), 0.0001);
    float height = -toEye.y * steps - line.y;
    vec2 off = vec2(length(toEye.xz * steps + line.xz), (height - clamp(height, -0.45, 0.15)) * length(line.xz) / range);

    float between = clamp((0.5 - length(off)) * 5.0, 0.0, 1.0);
    float near = clamp((lensReach(min(2.9, 0.56 * range), line) - length(toEye.xz)) * 4.0, 0.0, 1.0);
    float opening = clamp((range - margin - ahead) * 3.0, 0.0, 1.0) * max(0.6 * between, near);
    return min(Subject.w, 1.0) * max(opening, clamp((1.0 - length(toEye)) * 2.5, 0.0, 1.0));
}

// Opens from where the surface faces the camera toward the contour. Dots would hide both people.
bool isOpen(float opening, vec3 toEye, vec3 normal)
{
    return opening > 0.0 && abs(dot(normalize(normal), normalize(toEye))) >= 1.0 - opening;
}

const float SubjectMargin = 0.35;
