using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks;

/// <summary>The instance set that holds all static city geometry, with the basic meshes and materials its builders share.</summary>
internal sealed class CityBatch
{
    /// <summary>About the length of a block.</summary>
    private const float LongestQuad = 104f;

    public InstanceSet Instances { get; } = new();

    public MeshLods Floor { get; } = new(new MeshBuilder().Floor(Vector3.Zero, 1f, 1f).Build("Floor"));

    public MeshLods Walls { get; } = new(MeshBuilder.UnitWalls());

    public Material Plain { get; } = new("Plain", ShaderKind.Matte);

    /// <summary>For piers, awnings, eaves and the like: unlike <see cref="Plain"/>, it fades out in front of a hero.</summary>
    public Material Reliefs { get; } = new("Reliefs", ShaderKind.Relief);

    /// <summary>For what stands on roofs and would hide a hero: it fades out like <see cref="Reliefs"/>, but belongs to no wall.</summary>
    public Material RoofProps { get; } = new Material("Roof props", ShaderKind.Relief).With("StandsFree", 1f);

    public Material Water { get; } = new Material("Water", ShaderKind.Water).With("Tint", new Color(0.06f, 0.42f, 0.5f));

    /// <summary>Adds a horizontal rectangle whose texture repeats every <paramref name="period"/> metres.</summary>
    public void AddGround(Area area, float height, Material material, float period, Color? tint = null) => AddFloor(
        new Vector2(area.Width, area.Depth), Matrix4x4.CreateTranslation(area.At(height)), material,
        new Vector2(area.Width, area.Depth) / period, tint ?? Color.White);

    /// <summary>Adds a rectangle, cut into several quads if it is long: fog is computed per vertex.</summary>
    /// <param name="repeats">How many times its texture fits across it and along it.</param>
    public void AddFloor(Vector2 size, Matrix4x4 placement, Material material, Vector2 repeats, Color tint)
    {
        var (columns, rows) = (MathF.Ceiling(size.X / LongestQuad), MathF.Ceiling(size.Y / LongestQuad));
        var part = new Vector2(1f / columns, 1f / rows);
        for (var column = 0; column < columns; column++)
        {
            for (var row = 0; row < rows; row++)
            {
                var corner = part * new Vector2(column, row);
                var offset = (corner + part * 0.5f - new Vector2(0.5f)) * size;
                var transform = Matrix4x4.CreateScale(size.X * part.X, 1f, size.Y * part.Y)
                    * Matrix4x4.CreateTranslation(offset.X, 0f, -offset.Y) * placement;
                Instances.Add(Floor, material, transform, tint, new Vector4(repeats * part, repeats.X * corner.X, repeats.Y * corner.Y),
                    castsShadow: false);
            }
        }
    }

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
