uniform vec4 Ink;

out vec4 result;

void main()
{
    result = Ink;
}
