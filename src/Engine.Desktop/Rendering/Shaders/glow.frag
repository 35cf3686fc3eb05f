in vec2 texel;
in vec4 color;

uniform vec4 Tint = vec4(1.0, 1.0, 1.0, 1.0);
#ifdef TEXTURED
uniform sampler2D MainTexture;
#endif

out vec4 result;

void main()
{
    result = color * Tint;
#ifdef TEXTURED
    result *= texture(MainTexture, texel);
#endif
}
