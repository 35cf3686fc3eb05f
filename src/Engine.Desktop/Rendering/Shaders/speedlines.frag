in vec2 spot;

uniform sampler2D MainTexture;
uniform vec4 Pixel;
uniform vec4 _SpeedLinesRemap = vec4(1.0, 0.0, 0.0, 0.0);

out vec4 result;

// Thin wedges from the border toward the middle, never at every angle, drawn anew about fifteen times a second.
void main()
{
    vec2 way = (spot - 0.5) * vec2(Pixel.z / Pixel.w, 1.0);
    float ray = atan(way.y, way.x) * 36.0;
    float number = floor(ray);
    float chance = fract(sin(number * 12.9898 + floor(Time.x * 15.0) * 4.1414) * 43758.5453);
    float reach = 0.92 - chance * 0.55 * (1.0 - _SpeedLinesRemap.x) * 5.0;
    float depth = length(way) - reach;
    float width = 0.5 - abs(ray - number - 0.5);
    float line = smoothstep(0.0, 0.04, depth * 0.55 - (0.5 - width) * 0.22) * step(_SpeedLinesRemap.x, 0.995) * step(0.5, chance);
    vec4 seen = texelFetch(MainTexture, ivec2(gl_FragCoord.xy), 0);
    result = vec4(mix(seen.rgb, vec3(1.0), line * 0.32), seen.a);
}
