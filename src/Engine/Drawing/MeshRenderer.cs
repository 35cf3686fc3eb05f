namespace Skyline.Engine.Drawing;

/// <summary>Shows a rigid mesh at its object's place.</summary>
public sealed class MeshRenderer : Renderer
{
    public MeshRenderer()
    {
    }

    public MeshRenderer(MeshLevels levels, Material material)
    {
        Levels = levels;
        Material = material;
    }

    public MeshLevels Levels { get; set; } = null!;
}
