in vec3 world;
in vec3 normal;
in vec4 color;
in vec2 texel;

uniform vec4 Tint = vec4(1.0, 1.0, 1.0, 1.0);
uniform sampler2D Picture;

out vec4 result;

// The picture's opacity tells wall (1, takes the tint) from glass (0, mirrors the sky).
void main()
{
    vec4 painted = texture(Picture, texel);
    vec3 facing = normalize(normal);
    vec3 base = painted.rgb * mix(vec3(1.0), color.rgb * Tint.rgb, painted.a);
    float sun = smoothstep(0.0, 0.2, dot(facing, ToSun.xyz)) * sunReaching(world, facing);
    vec3 lit = base * (skyShine(facing) + sun * SunLight.rgb);
    vec3 mirrored = reflect(normalize(world - Eye.xyz), facing);
    lit = mix(lit, skyToward(mirrored), (1.0 - painted.a) * 0.38);
    result = vec4(throughAir(lit, world), 1.0);
}
