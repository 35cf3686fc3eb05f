in vec2 texel;
in vec4 color;
in vec4 tone;

uniform sampler2D MainTexture;

out vec4 pixel;

void main()
{
    pixel = texture(MainTexture, texel) * color;
    vec3 grey = vec3(dot(pixel.rgb, vec3(0.299, 0.587, 0.114)));
    pixel.rgb = mix(pixel.rgb, grey, tone.a) + tone.rgb;
}
