using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.Characters.Models;

/// <summary>The coils of thread that bind somebody's arms to the body.</summary>
internal sealed class ThreadWrap
{
    private const float Thickness = 0.025f;
    private const float CoilsAMetre = 14f;
    private const float Seen = 60f;

    private readonly Material _material = new Material("Coils", ShaderKind.Comic) { IsTransparent = true }
        .WithTexture(PaintCoils()).With("Tint", Color.White * 0.9f);

    /// <summary>Built from the character's own mesh, so it fits any build.</summary>
    public SkinnedRenderer Around(CharacterModel model, Animator animator) => new()
    {
        Lods = new MeshLods(() => [Wrap(model.Levels.Finest, model.Skeleton)], Seen),
        Material = _material,
        Animator = animator,
    };

    private static Mesh Wrap(Mesh body, Skeleton skeleton)
    {
        var (low, high) = (skeleton[HumanBone.Hips].Y, skeleton[HumanBone.Neck].Y - 0.06f);
        var triangles = body.Indices.Chunk(3).Where(t => t.All(point => body.Positions[point].Y > low && body.Positions[point].Y < high));
        var positions = body.Positions.Zip(body.Normals, static (position, normal) => position + normal * Thickness).ToArray();
        return new Mesh("Coils", positions, body.Normals, [.. triangles.SelectMany(static t => t)])
        {
            Weights = body.Weights,
            // The coils climb from one side to the other, in front and behind alike: no seam has to be hidden.
            TextureCoordinates = Array.ConvertAll(body.Positions, static p => new Vector2(p.X * 4f, (p.Y + p.X * 0.22f) * CoilsAMetre)),
        };
    }

    private static Texture PaintCoils()
    {
        const int size = 64;
        var texture = new Texture("Coils", size, size);
        var (light, shade, edge) = (Color.Hex(0xFFFBF0), Color.Hex(0xD8D0BA), Color.Hex(0x2A3A40));
        for (var y = 0; y < size; y++)
        {
            var across = MathF.Abs((y + 0.5f) / size * 2f - 1f);
            for (var x = 0; x < size; x++)
            {
                var twist = MathF.Sin((x / (float)size + across * 0.15f) * MathF.Tau * 3f);
                texture[x, y] = across > 0.92f ? edge.WithAlpha(0f) : across > 0.74f ? edge : twist > -0.4f ? light : shade;
            }
        }

        return texture;
    }
}
