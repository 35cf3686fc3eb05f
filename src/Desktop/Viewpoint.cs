using System.Globalization;
using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;

/// <summary>A place to look from: x, y and z in metres, then heading and pitch in degrees.</summary>
internal readonly record struct Viewpoint(Vector3 Position, float Heading, float Pitch)
{
    public static Viewpoint? Read(string text)
    {
        var numbers = new float[5];
        var parts = text.Split(',');
        if (parts.Length != numbers.Length)
        {
            return null;
        }

        for (var i = 0; i < numbers.Length; i++)
        {
            if (!float.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i]))
            {
                return null;
            }
        }

        return new Viewpoint(new Vector3(numbers[0], numbers[1], numbers[2]), numbers[3], numbers[4]);
    }

    public static Viewpoint Between(in Viewpoint from, in Viewpoint to, float share) => new(
        Vector3.Lerp(from.Position, to.Position, share),
        from.Heading + Maths.DeltaAngle(from.Heading, to.Heading) * share,
        Maths.Lerp(from.Pitch, to.Pitch, share));

    public void Show(Camera camera)
    {
        camera.Position = Position;
        camera.Rotation = Maths.Euler(-Pitch, Heading, 0f);
        camera.Subject = null;
    }
}
