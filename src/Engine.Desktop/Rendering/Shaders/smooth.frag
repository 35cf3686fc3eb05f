in vec2 spot;

uniform sampler2D MainTexture;
uniform vec4 Pixel; // the size of one, and of the whole texture
uniform vec4 IsFlipped;

out vec4 result;

const vec3 Brightness = vec3(0.3, 0.59, 0.11);

vec4 at(ivec2 pixel)
{
    return texelFetch(MainTexture, clamp(pixel, ivec2(0), ivec2(Pixel.zw) - 1), 0);
}

// Anti-aliasing: blends along an edge where a pixel differs from its neighbours. Software rendering executes every branch and pays fourfold
// for a filtered sample, so there is no such sample, and only one small branch.
void main()
{
    ivec2 pixel = ivec2((IsFlipped.x > 0.0 ? vec2(spot.x, 1.0 - spot.y) : spot) * Pixel.zw);
    vec4 middle = at(pixel);
    vec4 left = at(pixel + ivec2(-1, 0));
    vec4 right = at(pixel + ivec2(1, 0));
    vec4 down = at(pixel + ivec2(0, -1));
    vec4 up = at(pixel + ivec2(0, 1));
    vec4 around = vec4(dot(left.rgb, Brightness), dot(right.rgb, Brightness), dot(down.rgb, Brightness), dot(up.rgb, Brightness));
    float low = min(min(around.x, around.y), min(around.z, around.w));
    float high = max(max(around.x, around.y), max(around.z, around.w));

    // The flatter the edge, the longer its stairs. The pixel keeps its share: a line one pixel wide would break up without it.
    float own = 2.0 * dot(middle.rgb, Brightness);
    vec2 change = abs(around.yw - around.xz) + abs(around.yw + around.xz - own);
    bool isLevel = change.y > change.x;
    ivec2 along = isLevel ? ivec2(2, 0) : ivec2(0, 2);
    vec3 near = isLevel ? left.rgb + right.rgb : down.rgb + up.rgb;
    vec3 mixed = 0.3 * middle.rgb + 0.22 * near + 0.13 * (at(pixel - along).rgb + at(pixel + along).rgb);

    // What changes both ways is a detail rather than a stair, and stays crisp.
    float share = 0.45 + 0.55 * abs(change.x - change.y) / (change.x + change.y + 0.001);
    result = vec4(mix(middle.rgb, mixed, high - low > max(0.06, high * 0.14) ? share : 0.0), middle.a);

    // What the camera looks through is drawn in a part of the pixels only.
    vec4 off = abs(vec4(left.a, right.a, down.a, up.a) - SeeThrough);
    if (min(min(min(off.x, off.y), min(off.z, off.w)), abs(middle.a - SeeThrough)) < 0.01)
    {
        result = vec4((middle + left + right + down + up).rgb * 0.2, 1.0);
    }
}
