layout(location = 0) in vec3 pointPosition;
layout(location = 4) in vec3 pointRim;
layout(location = 5) in vec4 placeX;
layout(location = 6) in vec4 placeY;
layout(location = 7) in vec4 placeZ;

uniform mat4 ViewProjection;
uniform vec4 Thickness; // in metres, and the most in pixels
uniform vec4 PixelSize; // in metres, one metre away

uniform vec4 IsCharacter;

// A coat is two sheets that may cross in a wide stride: the far one's hull has to stay behind the near one.
const float SheetDepth = 0.08;

out vec3 toEye;

// Inverted hull, wide enough at any distance and resolution that the line never breaks up.
void main()
{
    vec4 point = vec4(pointPosition, 1.0);
    vec3 world = vec3(dot(point, placeX), dot(point, placeY), dot(point, placeZ));
    vec3 outward = vec3(dot(pointRim, placeX.xyz), dot(pointRim, placeY.xyz), dot(pointRim, placeZ.xyz));
    float pixel = distance(world, Eye.xyz) * PixelSize.x;
    world += normalize(outward) * clamp(Thickness.x, pixel, pixel * Thickness.y);
    toEye = Eye.xyz - world;
#ifndef HIGHLIGHT
    world -= IsCharacter.x * SheetDepth * normalize(toEye);
#endif
    gl_Position = vec4(world, 1.0) * ViewProjection;
}
