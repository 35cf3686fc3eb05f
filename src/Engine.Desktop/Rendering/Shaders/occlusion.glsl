uniform vec4 Subject; // what the camera keeps in view; w is 0 without one

// Dithers away what stands between the camera and its subject, and whatever else fills the lens. What is within the margin of the
// subject's depth stays.
bool hidesSubject(vec3 toEye, float margin)
{
    vec3 line = Subject.xyz - Eye.xyz;
    float range = max(length(line), 0.001);
    float ahead = -dot(toEye, line) / range;
    float aside = length(toEye + line * (ahead / range));
    float between = clamp((1.25 - aside) * 3.0, 0.0, 1.0);
    float near = clamp((2.4 - length(toEye)) * 2.0, 0.0, 1.0);
    float fade = Subject.w * clamp((range - margin - ahead) * 3.0, 0.0, 1.0) * max(between, near);
    vec2 cell = mod(floor(gl_FragCoord.xy), 2.0);
    return fade * 0.75 > fract(0.125 + 0.5 * cell.x + 0.75 * cell.y);
}

// A character's own limbs and cape trail this far behind its chest.
const float CharacterMargin = 1.9;
const float PropMargin = 0.35;
