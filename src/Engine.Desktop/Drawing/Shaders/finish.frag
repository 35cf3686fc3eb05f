in vec2 spot;

uniform sampler2D Picture;
uniform vec4 Pixel; // the size of one, and of the whole picture
uniform vec4 IsFlipped;

out vec4 result;

float brightness(vec3 color)
{
    return dot(color, vec3(0.3, 0.59, 0.11));
}

// Smooths the stairs of slanted edges: mixes along the edge, where a pixel differs from its neighbours.
void main()
{
    ivec2 last = ivec2(Pixel.zw) - 1;
    vec2 place = IsFlipped.x > 0.0 ? vec2(spot.x, 1.0 - spot.y) : spot;
    ivec2 pixel = ivec2(place * Pixel.zw);
    vec4 middle = texelFetch(Picture, pixel, 0);
    float upLeft = brightness(texelFetch(Picture, clamp(pixel + ivec2(-1, 1), ivec2(0), last), 0).rgb);
    float upRight = brightness(texelFetch(Picture, clamp(pixel + ivec2(1, 1), ivec2(0), last), 0).rgb);
    float downLeft = brightness(texelFetch(Picture, clamp(pixel + ivec2(-1, -1), ivec2(0), last), 0).rgb);
    float downRight = brightness(texelFetch(Picture, clamp(pixel + ivec2(1, -1), ivec2(0), last), 0).rgb);
    float center = brightness(middle.rgb);
    float low = min(center, min(min(upLeft, upRight), min(downLeft, downRight)));
    float high = max(center, max(max(upLeft, upRight), max(downLeft, downRight)));
    vec3 smoothed = middle.rgb;

    // Software drawing skips a loop that no pixel enters, but never a branch.
    bool isEdge = high - low > max(0.05, high * 0.11);
    while (isEdge)
    {
        vec2 along = vec2((downLeft + downRight) - (upLeft + upRight), (upLeft + downLeft) - (upRight + downRight));
        float shortest = min(abs(along.x), abs(along.y)) + max((upLeft + upRight + downLeft + downRight) * 0.03125, 0.0078125);
        along = clamp(along / shortest, -8.0, 8.0) * Pixel.xy;
        vec3 near = 0.5 * (texture(Picture, place - along / 6.0).rgb + texture(Picture, place + along / 6.0).rgb);
        vec3 wide = near * 0.5 + 0.25 * (texture(Picture, place - along * 0.5).rgb + texture(Picture, place + along * 0.5).rgb);
        float found = brightness(wide);
        smoothed = found < low || found > high ? near : wide;
        isEdge = false;
    }

    result = vec4(smoothed, middle.a);
}
