in vec3 spot;
in vec2 texel;
in vec4 color;
in vec4 air;
in vec3 mirrored;
flat in vec3 shade;
flat in vec3 sun;

uniform vec4 Tint = vec4(1.0, 1.0, 1.0, 1.0);
uniform sampler2D Picture;

out vec4 result;

// The picture tells by its opacity: 1 is wall and takes the tint, a half is paint, 0 is glass and mirrors the sky.
void main()
{
    vec4 painted = texture(Picture, texel);
    float glass = clamp(1.0 - painted.a * 2.0, 0.0, 1.0);
    vec3 base = painted.rgb * mix(vec3(1.0), color.rgb * Tint.rgb, clamp(painted.a * 2.0 - 1.0, 0.0, 1.0));
    vec3 lit = base * (shade + sun * sunReaching(spot));
    lit = mix(lit, mirrored, glass * 0.38);
    result = vec4(lit * air.a + air.rgb, 1.0);
}
