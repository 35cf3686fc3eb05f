using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Props;

/// <summary>A loudspeaker's two horns, and what is seen of their noise.</summary>
internal static class Horns
{
    /// <summary>Rings of sound that grow out of a horn.</summary>
    private static readonly ParticleSettings Shout = new()
    {
        Shape = EffectShape.Ring, Rate = 1.6f, Duration = 1f, IsLooping = true, Lifetime = (1f, 1f), Speed = (0f, 0f), Size = (1.4f, 1.4f),
        SizeCurve = Curve.Linear((0f, 0.2f), (1f, 1f)), IsFlat = true,
        Colors = new Gradient((0f, Color.White), (0.4f, Color.Hex(0x7FD8FF)), (1f, Color.Hex(0x6A5CFF, 0f))),
    };

    /// <summary>What the toll brings in.</summary>
    private static readonly ParticleSettings Coins = new()
    {
        Shape = EffectShape.Dot, Rate = 2.5f, Duration = 1f, IsLooping = true, Lifetime = (1f, 1.5f), Speed = (1.5f, 2.5f), Spread = 24f,
        Size = (0.15f, 0.2f), Gravity = 3f, Glow = 0.3f, Colors = new Gradient((0f, Color.Hex(0xFFC531)), (1f, Color.Hex(0xFFC531))),
    };

    /// <summary>What rides on the rings. Nothing about it resembles the sign of an enemy's attack.</summary>
    private static readonly ParticleSettings Notes = new()
    {
        Shape = EffectShape.Note, Rate = 1.6f, Duration = 1f, IsLooping = true, Lifetime = (0.9f, 1.2f), Speed = (1.7f, 2.5f), Spread = 14f,
        Size = (0.45f, 0.65f), SizeCurve = Curve.Smooth((0f, 0.2f), (0.3f, 1f), (0.85f, 1f), (1f, 0f)),
        Colors = new Gradient((0f, Color.Hex(0x9BE4FF)), (1f, Color.Hex(0x8C7BFF))),
    };

    /// <summary>Returns what adds them to a pole.</summary>
    public static Func<SceneObject, SceneObject[]> CreateAdder(Material paint)
    {
        MeshLods mesh = MissionMeshes.Horn();
        return pole => [Add(pole, height: 2.95f, heading: 25f), Add(pole, height: 1.75f, heading: -25f)];

        SceneObject Add(SceneObject pole, float height, float heading)
        {
            // Flat rings lie across the up axis, which points out of the horn.
            var horn = new SceneObject("Horn", pole) { LocalPosition = Maths.Up * height, LocalRotation = Maths.Euler(90f, heading, 0f) };
            horn.Add(new MeshRenderer(mesh, paint) { OutlineWidth = 0.014f });
            var mouth = new SceneObject("Shout", horn) { LocalPosition = Maths.Up * 1.15f, LocalRotation = Maths.Euler(-90f, 0f, 0f) };
            new SceneObject("Rings", mouth) { LocalRotation = Maths.Euler(90f, 0f, 0f) }.Add(new ParticleEffect(Shout));
            mouth.Add(new ParticleEffect(Notes));
            mouth.Add(new ParticleEffect(Coins));
            return horn;
        }
    }
}
