using Skyline.Engine.Animation;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Meshing;

/// <summary>A generated body: its LOD meshes and the UV atlas on which any number of textures can be baked.</summary>
public sealed class BodyModel
{
    private readonly BodyAtlas _sheet;
    private readonly BodyDefinition _plan;

    internal BodyModel(BodyDefinition plan, MeshLods levels, BodyAtlas sheet)
    {
        _plan = plan;
        _sheet = sheet;
        Levels = levels;
    }

    public string Name => _plan.Name;

    public Skeleton Skeleton => _plan.Skeleton;

    public MeshLods Levels { get; }

    /// <summary>Bakes the texture of its own definition.</summary>
    public Texture BakeTexture() => BakeTexture(_plan.Pieces);

    /// <summary>Bakes a texture from other pieces of the same shape.</summary>
    public Texture BakeTexture(IReadOnlyList<BodyPiece> pieces) => _sheet.Bake(Name, [.. pieces.Select(p => p.Paint)]);
}
