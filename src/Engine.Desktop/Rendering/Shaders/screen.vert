out vec2 spot;

// One triangle that covers the whole picture.
void main()
{
    spot = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
    gl_Position = vec4(spot * 2.0 - 1.0, 0.0, 1.0);
}
