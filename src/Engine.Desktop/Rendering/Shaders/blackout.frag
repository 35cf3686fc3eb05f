in vec3 normal;
in vec3 toEye;

uniform vec4 _Color = vec4(0.0, 0.0, 0.0, 1.0);
uniform vec4 _EdgeColor = vec4(0.0, 0.0, 0.0, 1.0);
uniform vec4 _Percent = vec4(1.0, 0.0, 0.0, 0.0);
uniform vec4 _Height = vec4(1.0, 0.0, 0.0, 0.0);
uniform vec4 _BottomOffsetY = vec4(0.0, 0.0, 0.0, 0.0);
uniform vec4 _IsInverted = vec4(0.0, 0.0, 0.0, 0.0);

out vec4 result;

void main()
{
    float share = clamp((Eye.y - toEye.y - _BottomOffsetY.x) / _Height.x, 0.0, 1.0);
    float covered = (_IsInverted.x > 0.0 ? 1.0 - share : share) - _Percent.x;
    if (covered < 0.0 || _Percent.x >= 1.0)
    {
        discard;
    }

    float rim = smoothstep(0.6, 0.85, 1.0 - max(dot(normalize(normal), normalize(toEye)), 0.0));
    float edge = _Percent.x > 0.0 ? 1.0 - smoothstep(0.004, 0.012, covered) : 0.0;
    result = vec4(mix(_Color.rgb, _EdgeColor.rgb, max(edge, rim * 0.45)), 1.0);
}
