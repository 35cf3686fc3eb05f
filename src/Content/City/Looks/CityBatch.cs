using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks;

/// <summary>The instance set that holds all static city geometry, with the basic meshes and materials its builders share.</summary>
internal sealed class CityBatch
{
    public InstanceSet Instances { get; } = new();

    public MeshLods Floor { get; } = new(new MeshBuilder().Floor(Vector3.Zero, 1f, 1f).Build("Floor"));

    public MeshLods Walls { get; } = new(MeshBuilder.UnitWalls());

    public Material Plain { get; } = new("Plain", ShaderKind.Matte);

    /// <summary>For piers, awnings, eaves and the like: unlike <see cref="Plain"/>, it fades out in front of a hero.</summary>
    public Material Reliefs { get; } = new("Reliefs", ShaderKind.Relief);

    public Material Water { get; } = new Material("Water", ShaderKind.Water).With("Tint", new Color(0.06f, 0.42f, 0.5f));

    /// <summary>Adds a horizontal quad whose texture repeats every <paramref name="period"/> metres.</summary>
    public void AddGround(Area area, float height, Material material, float period, Color? tint = null) => Instances.Add(
        Floor, material, Matrix4x4.CreateScale(area.Width, 1f, area.Depth) * Matrix4x4.CreateTranslation(area.At(height)),
        tint ?? Color.White,
        new Vector4(area.Width / period, area.Depth / period, 0f, 0f), castsShadow: false);

    /// <summary>Scales a unit mesh to fill a box.</summary>
    public void AddBox(
        MeshLods shape, Material material, Area area, float bottom, float top, Color tint, Vector4 parameters = default,
            bool castsShadow = true)
    {
        var transform = Matrix4x4.CreateScale(area.Width, top - bottom,
            area.Depth) * Matrix4x4.CreateTranslation(area.At((bottom + top) * 0.5f));
        Instances.Add(shape, material, transform, tint, parameters, castsShadow);
    }
}
