layout(location = 0) in vec3 pointPosition;
layout(location = 1) in vec2 pointTexture;
layout(location = 2) in vec4 pointColor;

uniform mat4 ViewProjection;

out vec2 texel;
out vec4 color;

void main()
{
    texel = pointTexture;
    gl_Position = vec4(pointPosition, 1.0) * ViewProjection;

    // Smoke that the camera flies through would fill the screen; w is the depth in metres.
    color = pointColor * smoothstep(1.0, 2.8, gl_Position.w);
}
