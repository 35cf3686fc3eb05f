in vec3 direction;

out vec4 result;

void main()
{
    vec3 toward = normalize(direction);
    vec3 seen = skyToward(toward);
    float disc = dot(toward, ToSun.xyz);
    seen += SunnyHorizon.rgb * (smoothstep(0.9986, 0.9990, disc) * 0.8 + pow(max(disc, 0.0), 60.0) * 0.25);
    result = vec4(seen, 1.0);
}
