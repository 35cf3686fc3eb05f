layout(location = 0) in vec3 pointPosition;

uniform mat4 ViewProjection;

out vec3 direction;

// On the far plane, so that whatever stands in the world hides it.
void main()
{
    direction = pointPosition;
    gl_Position = vec4(pointPosition + Eye.xyz, 1.0) * ViewProjection;
    gl_Position.z = gl_Position.w * 0.999999;
}
