out vec2 spot;

// A full-screen triangle.
void main()
{
    spot = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
    gl_Position = vec4(spot * 2.0 - 1.0, 0.0, 1.0);
}
