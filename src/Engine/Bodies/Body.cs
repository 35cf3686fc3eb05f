using Skyline.Engine.Animation;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Bodies;

/// <summary>A generated body: its LOD meshes and the UV atlas on which any number of textures can be baked.</summary>
public sealed class Body
{
    private readonly PaintSheet _sheet;
    private readonly BodyPlan _plan;

    internal Body(BodyPlan plan, MeshLevels levels, PaintSheet sheet)
    {
        _plan = plan;
        _sheet = sheet;
        Levels = levels;
    }

    public string Name => _plan.Name;

    public Skeleton Skeleton => _plan.Skeleton;

    public MeshLevels Levels { get; }

    /// <summary>Bakes the texture of its own definition.</summary>
    public Picture Paint() => Paint(_plan.Pieces);

    /// <summary>Bakes a texture from other pieces of the same shape.</summary>
    public Picture Paint(IReadOnlyList<BodyPiece> pieces) => _sheet.Paint(Name, [.. pieces.Select(p => p.Paint)]);
}
