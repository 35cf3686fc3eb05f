in vec3 direction;
in vec2 panorama;

#ifdef CLOUDS
uniform sampler2D MainTexture;
#endif

out vec4 result;

void main()
{
    vec3 toward = normalize(direction);
    vec3 seen = skyToward(toward);
    float disc = dot(toward, ToSun.xyz);
    seen += SunnyHorizon.rgb * (smoothstep(0.9986, 0.9990, disc) * 0.8 + pow(max(disc, 0.0), 60.0) * 0.25);
#ifdef CLOUDS
    vec4 cloud = texture(MainTexture, panorama);
    float cover = cloud.a * step(0.0, panorama.y) * step(panorama.y, 1.0);
    seen = mix(seen, cloud.rgb * min(SkyLight.rgb * 0.8 + SunLight.rgb * 0.75, vec3(1.0)), cover * (0.55 + 0.4 * smoothstep(0.0, 0.2, toward.y)));
#endif
    result = vec4(seen, 1.0);
}
