in vec2 spot;

uniform sampler2D Picture;
uniform vec4 Pixel; // the size of one, and of the whole picture
uniform vec4 IsFlipped;

out vec4 result;

float brightness(ivec2 pixel)
{
    return dot(texelFetch(Picture, pixel, 0).rgb, vec3(0.3, 0.59, 0.11));
}

// Smooths the stairs of slanted edges: mixes along the edge, where a pixel differs from its neighbours.
void main()
{
    vec2 place = IsFlipped.x > 0.0 ? vec2(spot.x, 1.0 - spot.y) : spot;
    ivec2 pixel = ivec2(place * Pixel.zw);
    vec4 middle = texelFetch(Picture, pixel, 0);
    float upLeft = brightness(pixel + ivec2(-1, 1));
    float upRight = brightness(pixel + ivec2(1, 1));
    float downLeft = brightness(pixel + ivec2(-1, -1));
    float downRight = brightness(pixel + ivec2(1, -1));
    float low = min(min(upLeft, upRight), min(downLeft, downRight));
    float high = max(max(upLeft, upRight), max(downLeft, downRight));

    // Software drawing skips a loop that no pixel enters, but never a branch.
    bool isEdge = high - low > max(0.06, high * 0.14);
    while (isEdge)
    {
        vec2 along = vec2((downLeft + downRight) - (upLeft + upRight), (upLeft + downLeft) - (upRight + downRight));
        float shortest = min(abs(along.x), abs(along.y)) + max((upLeft + upRight + downLeft + downRight) * 0.03125, 0.0078125);
        along = clamp(along / shortest, -6.0, 6.0) * Pixel.xy * 0.35;
        // The pixel keeps its share: a line one pixel wide would break up without it.
        middle.rgb = 0.4 * middle.rgb + 0.3 * (texture(Picture, place - along).rgb + texture(Picture, place + along).rgb);
        isEdge = false;
    }

    result = middle;
}
