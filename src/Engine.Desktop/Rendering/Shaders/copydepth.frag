uniform sampler2D Standing;

void main()
{
    gl_FragDepth = texelFetch(Standing, ivec2(gl_FragCoord.xy), 0).r;
}
