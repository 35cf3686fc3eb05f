uniform sampler2D Distances;
uniform vec4 HiddenColor;

out vec4 result;

// Wipes the outline off the thing itself, and tints it where something stands in front.
void main()
{
    float nearest = texelFetch(Distances, ivec2(gl_FragCoord.xy), 0).r;
    result = gl_FragCoord.z > nearest + 0.00001 ? vec4(HiddenColor.rgb * HiddenColor.a, HiddenColor.a) : vec4(0.0);
}
