layout(location = 0) in vec3 pointPosition;
layout(location = 1) in vec2 pointTexture;
layout(location = 2) in vec4 pointColor;

uniform mat4 ViewProjection;

out vec2 texel;
out vec4 color;

void main()
{
    texel = pointTexture;
    color = pointColor;
    gl_Position = vec4(pointPosition, 1.0) * ViewProjection;
}
