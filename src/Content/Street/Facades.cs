using Skyline.Engine.Drawing;

namespace Skyline.Content.Street;

/// <summary>Facade materials, generated on first use.</summary>
public sealed class Facades
{
    private readonly Lazy<Facade> _brick = new(static () => Make(FacadePainter.Brick(), 3.4f, 2.8f));
    private readonly Lazy<Facade> _limestone = new(static () => Make(FacadePainter.Limestone(), 4f, 3.2f));
    private readonly Lazy<Facade> _curtain = new(static () => Make(FacadePainter.Curtain(), 3.8f, 3f));
    private readonly Lazy<Facade> _ribbon = new(static () => Make(FacadePainter.Ribbon(), 3.6f, 4.2f));
    private readonly Lazy<Facade> _deco = new(static () => Make(FacadePainter.Deco(), 3.8f, 4f));
    private readonly Lazy<Facade> _shops = new(static () => Make(FacadePainter.Shops(), 4.4f, 4.6f));

    public Facade Brick => _brick.Value;

    public Facade Limestone => _limestone.Value;

    public Facade Curtain => _curtain.Value;

    public Facade Ribbon => _ribbon.Value;

    public Facade Deco => _deco.Value;

    /// <summary>For ground floors of one storey.</summary>
    public Facade Shops => _shops.Value;

    private static Facade Make(Picture picture, float storey, float bay) =>
        new(new Material(picture.Name, Surface.Facade).With("Picture", picture), storey, bay);
}
