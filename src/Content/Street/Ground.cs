using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.Street;

/// <summary>What streets and pavements are made of; one repeat of each picture covers four by four metres.</summary>
public sealed class Ground
{
    public const float Tile = 4f;

    private readonly Lazy<Material> _asphalt = new(static () => Make("Asphalt", Asphalt()));
    private readonly Lazy<Material> _slabs = new(static () => Make("Slabs", Slabs()));
    private readonly Lazy<Material> _paint = new(static () => new Material("Road paint", Surface.Matte));

    public Material Road => _asphalt.Value;

    public Material Pavement => _slabs.Value;

    /// <summary>Lines and other plain surfaces.</summary>
    public Material Plain => _paint.Value;

    private static Material Make(string name, Picture picture) => new Material(name, Surface.Matte).With("Picture", picture);

    private static Picture Asphalt()
    {
        var random = new Random(2);
        var painter = new Painter(new Picture("Asphalt", 256, 256)).Fill(new Color(0.92f, 0.92f, 0.94f));
        for (var i = 0; i < 1400; i++)
        {
            var shade = 0.84f + random.NextSingle() * 0.16f;
            painter.Rectangle(random.Next(256), random.Next(256), 1 + random.Next(3), 1 + random.Next(2), new Color(shade, shade, shade * 1.02f));
        }

        return painter.Picture;
    }

    private static Picture Slabs()
    {
        var random = new Random(4);
        var painter = new Painter(new Picture("Slabs", 512, 512));
        for (var y = 0; y < 4; y++)
        {
            for (var x = 0; x < 4; x++)
            {
                var shade = 0.93f + random.NextSingle() * 0.07f;
                painter.Rectangle(x * 128, y * 128, 128, 128, new Color(0.70f, 0.69f, 0.70f));
                painter.Rectangle(x * 128 + 2, y * 128 + 2, 124, 124, new Color(shade, shade, shade));
                painter.Rectangle(x * 128 + 2, y * 128 + 2, 124, 3, new Color(1f, 1f, 1f));
            }
        }

        return painter.Picture;
    }
}
