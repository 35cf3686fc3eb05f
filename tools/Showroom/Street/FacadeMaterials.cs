/*
 * Offers six house-front materials and paints each texture only when its property is first read.
 * Each Lazy runs its factory once and keeps the result, so share one instance of the class: a
 * second one would paint and hold textures of its own.
 */
using Skyline.Engine.Rendering;

namespace Skyline.Showroom.Street;

/// <summary>Facade materials, generated on first use.</summary>
public sealed class FacadeMaterials
{
    private readonly Lazy<FacadeMaterial> _brick = new(static () => Make(FacadePainter.Brick(), 3.4f, 2.8f));
    private readonly Lazy<FacadeMaterial> _limestone = new(static () => Make(FacadePainter.Limestone(), 4f, 3.2f));
    private readonly Lazy<FacadeMaterial> _curtain = new(static () => Make(FacadePainter.Curtain(), 3.8f, 3f));
    private readonly Lazy<FacadeMaterial> _ribbon = new(static () => Make(FacadePainter.Ribbon(), 3.6f, 4.2f));
    private readonly Lazy<FacadeMaterial> _deco = new(static () => Make(FacadePainter.Deco(), 3.8f, 4f));
    private readonly Lazy<FacadeMaterial> _shops = new(static () => Make(FacadePainter.Shops(), 4.4f, 4.6f));

    public FacadeMaterial Brick => _brick.Value;

    public FacadeMaterial Limestone => _limestone.Value;

    public FacadeMaterial Curtain => _curtain.Value;

    public FacadeMaterial Ribbon => _ribbon.Value;

    public FacadeMaterial Deco => _deco.Value;

    /// <summary>For ground floors of one storey.</summary>
    public FacadeMaterial Shops => _shops.Value;

    /// <summary>
    /// Names the material after its texture and hands the picture to the facade shader as
    /// "Picture"; storey and bay travel beside it, unused here.
    /// </summary>
    private static FacadeMaterial Make(Texture picture, float storey, float bay) =>
        new(new Material(picture.Name, ShaderKind.Facade).With("Picture", picture), storey, bay);
}
