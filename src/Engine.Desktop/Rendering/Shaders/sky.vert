layout(location = 0) in vec3 pointPosition;
layout(location = 3) in vec2 pointTexture;

uniform mat4 ViewProjection;

out vec3 direction;
out vec2 panorama;

// On the far plane, so that whatever stands in the world hides it.
void main()
{
    direction = pointPosition;
    // The clouds reach from the horizon, half way down the dome, up to where it begins to close.
    panorama = vec2(pointTexture.x + Time.x * 0.0004, (pointTexture.y - 0.2) / 0.31);
    gl_Position = vec4(pointPosition + Eye.xyz, 1.0) * ViewProjection;
    gl_Position.z = 0.0;
}
