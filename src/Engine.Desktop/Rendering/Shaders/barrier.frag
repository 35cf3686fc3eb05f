in vec4 color;
in vec3 normal;
in vec3 toEye;

uniform vec4 _Color = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 _ClosestDistance = vec4(0.0, 0.0, 0.0, 0.0);
uniform vec4 _Position = vec4(0.0, 0.0, 0.0, 0.0);
uniform vec4 Reach = vec4(12.0, 0.0, 0.0, 0.0);

out vec4 result;

void main()
{
    vec3 place = Eye.xyz - toEye;
    float along = dot(place.xz, vec2(normal.z, -normal.x));
    float stripe = smoothstep(0.22, 0.28, abs(fract(along + place.y - Time.x * 0.4) - 0.5));
    float near = 1.0 - smoothstep(0.3, 1.0, sqrt(_ClosestDistance.x) / Reach.x);
    float spot = 1.0 - smoothstep(0.1, 0.6, distance(place, _Position.xyz) / Reach.x);
    result = vec4(_Color.rgb, _Color.a * max(0.3 * near, spot) * (0.3 + 0.7 * stripe));
}
