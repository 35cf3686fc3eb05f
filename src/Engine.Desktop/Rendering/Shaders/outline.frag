in vec3 toEye;

uniform vec4 Ink;

out vec4 result;

void main()
{
    if (hidesSubject(toEye, CharacterMargin))
    {
        discard;
    }

    result = Ink;
}
