in vec2 texel;
in vec4 color;

uniform vec4 Tint = vec4(1.0, 1.0, 1.0, 1.0);
#ifdef PICTURE
uniform sampler2D Picture;
#endif

out vec4 result;

void main()
{
    result = color * Tint;
#ifdef PICTURE
    result *= texture(Picture, texel);
#endif
}
