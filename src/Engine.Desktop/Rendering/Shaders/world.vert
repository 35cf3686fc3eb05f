layout(location = 0) in vec3 pointPosition;
layout(location = 1) in vec3 pointNormal;
layout(location = 2) in vec4 pointColor;
layout(location = 3) in vec2 pointTexture;
layout(location = 4) in vec3 pointRim;
layout(location = 5) in vec4 placeX;
layout(location = 6) in vec4 placeY;
layout(location = 7) in vec4 placeZ;
layout(location = 8) in vec4 instanceTint;
layout(location = 9) in vec4 instanceParameters;
layout(location = 10) in vec4 instanceWhole;

uniform mat4 ViewProjection;
uniform mat4 NearShadows;
uniform mat4 FarShadows;

invariant gl_Position;

// Whatever varies little over a face is computed per vertex.
out vec3 nearSpot;
out vec3 farSpot;
out vec2 texel;
out vec4 color;
out vec4 air;
#ifdef FLAT
flat out vec3 shade;
flat out vec3 sun;
#else
out vec3 normal;
#endif
#if !defined(FLAT) || defined(OPENS)
out vec3 toEye;
flat out float surrounds; // 1 where the camera stands in the thing or right before it
#endif
#ifdef FACADE
out vec3 mirrored;
out float height;
flat out float seed;

// Whole bays and storeys on every wall: the texture holds four by four of them.
vec2 facadeTexel(vec3 size)
{
    bool alongZ = abs(pointNormal.x) > 0.5;
    float across = alongZ ? pointPosition.z * sign(pointNormal.x) : pointPosition.x * -sign(pointNormal.z);
    float bays = max(1.0, floor((alongZ ? size.z : size.x) / instanceParameters.y + 0.5));
    float storeys = max(1.0, floor(size.y / instanceParameters.x + 0.5));
    vec2 cell = vec2((across + 0.5) * bays, -(pointPosition.y + 0.5) * storeys);
    return (cell + floor(instanceParameters.zw)) * 0.25;
}
#endif

#ifdef DEPTH
void main()
{
    vec4 point = vec4(pointPosition, 1.0);
    vec3 world = vec3(dot(point, placeX), dot(point, placeY), dot(point, placeZ));
    gl_Position = vec4(world, 1.0) * ViewProjection;
}
#else
void main()
{
    vec4 point = vec4(pointPosition, 1.0);
    vec3 world = vec3(dot(point, placeX), dot(point, placeY), dot(point, placeZ));

    // The length of each axis undoes an uneven stretch of the normal.
    vec3 squares = placeX.xyz * placeX.xyz + placeY.xyz * placeY.xyz + placeZ.xyz * placeZ.xyz;
    vec3 upright = pointNormal / squares;
    vec3 facing = normalize(vec3(dot(upright, placeX.xyz), dot(upright, placeY.xyz), dot(upright, placeZ.xyz)));

    vec3 way = world - Eye.xyz;
    air = fogBefore(way);

    // The flatter the sun falls, the farther a texel reaches along the face.
    vec3 clearance = facing * (2.2 - 1.4 * abs(dot(facing, ToSun.xyz)));
    nearSpot = (vec4(world + clearance * ShadowTexels.x, 1.0) * NearShadows).xyz;
    farSpot = (vec4(world + clearance * ShadowTexels.y, 1.0) * FarShadows).xyz;
    color = pointColor * instanceTint;
#ifdef FLAT
    shade = skyShine(facing);
    sun = smoothstep(0.0, 0.2, dot(facing, ToSun.xyz)) * SunLight.rgb;
#else
    normal = facing;
#endif
#if !defined(FLAT) || defined(OPENS)
    toEye = -way;
    surrounds = clamp(4.0 - 1.5 * length(Eye.xyz - instanceWhole.xyz - vec3(0.0, 1.0, 0.0)), instanceWhole.w, 1.0);
#endif
#ifdef FACADE
    texel = facadeTexel(sqrt(squares));
    height = world.y;
    // The texture offset uses the integer part; the fraction tells houses apart.
    seed = fract(instanceParameters.z);
    mirrored = skyToward(reflect(normalize(way), facing));
#elif defined(WATER)
    texel = world.xz;
#else
    texel = pointTexture * (instanceParameters.xy + vec2(equal(instanceParameters.xy, vec2(0.0)))) + instanceParameters.zw;
#endif
    gl_Position = vec4(world, 1.0) * ViewProjection;
}
#endif
