in vec2 spot;

uniform sampler2D MainTexture;

out vec4 result;

void main()
{
    result = texture(MainTexture, spot);
}
