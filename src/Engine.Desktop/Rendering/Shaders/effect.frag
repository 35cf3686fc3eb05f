in vec2 texel;
in vec4 color;

uniform sampler2D Picture;

out vec4 result;

void main()
{
    vec4 painted = texture(Picture, texel);
    result = vec4(painted.rgb * painted.a, painted.a) * color;
}
