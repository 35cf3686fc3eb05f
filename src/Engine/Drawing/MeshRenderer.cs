namespace Skyline.Engine.Drawing;

/// <summary>Renders a rigid mesh with its object's transform.</summary>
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
