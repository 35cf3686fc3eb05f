using Skyline.Engine.Animation;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Bodies;

/// <summary>A grown body: its meshes for near and far, and the sheet on which any number of looks are painted for it.</summary>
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

    /// <summary>Paints the body as its plan says.</summary>
    public Picture Paint() => Paint(_plan.Pieces);

    /// <summary>Paints the body as other pieces of the same shape say.</summary>
    public Picture Paint(IReadOnlyList<BodyPiece> pieces) => _sheet.Paint(Name, [.. pieces.Select(p => p.Paint)]);
}
