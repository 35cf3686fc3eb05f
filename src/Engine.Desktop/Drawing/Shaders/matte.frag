in vec3 world;
in vec3 normal;
in vec4 color;
in vec2 texel;

uniform vec4 Tint = vec4(1.0, 1.0, 1.0, 1.0);
#ifdef PICTURE
uniform sampler2D Picture;
#endif

out vec4 result;

void main()
{
    vec3 facing = normalize(normal);
    vec3 base = color.rgb * Tint.rgb;
#ifdef PICTURE
    base *= texture(Picture, texel).rgb;
#endif
    float sun = smoothstep(0.0, 0.2, dot(facing, ToSun.xyz)) * sunReaching(world, facing);
    result = vec4(throughAir(base * (skyShine(facing) + sun * SunLight.rgb), world), 1.0);
}
