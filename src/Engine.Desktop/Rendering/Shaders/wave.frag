in vec2 spot;

uniform sampler2D MainTexture;
uniform sampler2D Distances;
uniform mat4 _ViewProjectInverse;
uniform vec4 _Radius = vec4(0.0, 0.0, 0.0, 0.0);
uniform vec4 _RevealOrigin = vec4(0.0, 0.0, 0.0, 0.0);
uniform vec4 _Power = vec4(10.0, 0.0, 0.0, 0.0);
uniform vec4 _OverlayColor = vec4(0.3, 0.8, 1.0, 1.0);
uniform vec4 _OverlayEmission = vec4(1.0, 0.0, 0.0, 0.0);

out vec4 result;

void main()
{
    ivec2 pixel = ivec2(gl_FragCoord.xy);
    vec4 seen = texelFetch(MainTexture, pixel, 0);
    vec4 world = vec4(spot * 2.0 - 1.0, depthIn(Distances), 1.0) * _ViewProjectInverse;
    float behind = _Radius.x - distance(world.xyz / world.w, _RevealOrigin.xyz);
    float front = step(0.0, behind) * step(0.001, _Radius.x);
    behind = max(behind, 0.0);
    // The trail grows with the ring, so that it still shows from the street when it is far away.
    float trail = pow(clamp(1.0 - behind / max(_Radius.x, 0.001), 0.001, 1.0), _Power.x);
    float ring = front * (trail * 0.6 + step(behind, 0.25));
    float grid = front * exp(-behind * 0.35) * step(0.92, max(fract(world.x / world.w), fract(world.z / world.w))) * 0.4;
    float glow = min(ring + grid, 1.2) * _OverlayEmission.x * _OverlayColor.a;
    // Added light alone is lost on sunlit walls.
    result = vec4(seen.rgb * max(1.0 - glow * 0.6, 0.0) + _OverlayColor.rgb * glow, seen.a);
}
