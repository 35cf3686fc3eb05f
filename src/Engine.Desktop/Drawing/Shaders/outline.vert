layout(location = 0) in vec3 pointPosition;
layout(location = 4) in vec3 pointRim;
layout(location = 5) in vec4 placeX;
layout(location = 6) in vec4 placeY;
layout(location = 7) in vec4 placeZ;

uniform mat4 ViewProjection;
uniform vec4 Thickness;

// The thing once more, a little larger and seen from within. Farther away the rim grows, to keep its width on the picture.
void main()
{
    vec4 point = vec4(pointPosition, 1.0);
    vec3 world = vec3(dot(point, placeX), dot(point, placeY), dot(point, placeZ));
    vec3 outward = vec3(dot(pointRim, placeX.xyz), dot(pointRim, placeY.xyz), dot(pointRim, placeZ.xyz));
    float distance = length(world - Eye.xyz);
    world += normalize(outward) * Thickness.x * clamp(distance * 0.16, 0.7, 2.6);
    gl_Position = vec4(world, 1.0) * ViewProjection;
}
