in vec3 normal;
in vec3 toEye;

uniform vec4 _Color = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 _EffectVisibility = vec4(1.0, 0.0, 0.0, 0.0);

out vec4 result;

// Fades inward without a border: on a thin limb a border would look like a stain.
void main()
{
    float rim = 1.0 - max(dot(normalize(normal), normalize(toEye)), 0.0);
    float strength = _EffectVisibility.x * _Color.a * (0.1 + rim * rim * 0.9);
    result = vec4(_Color.rgb, strength);
}
