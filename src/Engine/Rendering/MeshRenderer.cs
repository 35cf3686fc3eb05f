namespace Skyline.Engine.Rendering;

/// <summary>Renders a rigid mesh with its object's transform.</summary>
public sealed class MeshRenderer : Renderer
{
    public MeshRenderer()
    {
    }

    public MeshRenderer(MeshLods levels, Material material)
    {
        Lods = levels;
        Material = material;
    }

    public MeshLods Lods { get; set; } = null!;
}
