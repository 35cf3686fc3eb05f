layout(location = 0) in vec2 pointPosition;
layout(location = 1) in vec2 pointTexture;
layout(location = 2) in vec4 pointColor;

uniform mat4 ToClipSpace;

out vec2 texel;
out vec4 color;
out vec4 tone;

void main()
{
    texel = pointTexture;
    color = pointColor;
    tone = vec4(0.0);
    gl_Position = vec4(pointPosition, 0.0, 1.0) * ToClipSpace;
}
