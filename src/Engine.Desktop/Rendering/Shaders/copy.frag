in vec2 spot;

uniform sampler2D Picture;

out vec4 result;

void main()
{
    result = texture(Picture, spot);
}
