in vec2 texel;
in vec4 color;

uniform sampler2D MainTexture;

out vec4 result;

void main()
{
    vec4 painted = texture(MainTexture, texel);
    result = vec4(painted.rgb * painted.a, painted.a) * color;
}
