using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Props;

/// <summary>Letters that grow out of a sleeper's head, and the fog around him.</summary>
internal sealed class Snoring(SceneObject[] letters, ParticleEffect haze) : Component
{
    private const float SecondsPerLetter = 2.4f;
    private const float Rise = 1.5f;

    /// <summary>What keeps him asleep.</summary>
    private static readonly ParticleSettings Haze = new()
    {
        Shape = EffectShape.Glow, Rate = 7f, Duration = 1f, IsLooping = true, Lifetime = (2f, 3f), Speed = (0.1f, 0.3f), Radius = 0.8f,
        Size = (1.6f, 2.6f), Spin = 10f, Wind = new(0f, 0.3f, 0f),
        Colors = new Gradient(
            (0f, Color.Hex(0x7FD04E).WithAlpha(0f)), (0.4f, Color.Hex(0x8FD85E).WithAlpha(0.65f)), (1f, Color.Hex(0xB8E89A).WithAlpha(0f))),
    };

    /// <summary>More than 1 for one who is to be seen from afar.</summary>
    public float Scale
    {
        get => haze.StartSize;
        set => haze.StartSize = value;
    }

    /// <param name="paint">Shows vertex colours.</param>
    public static ITemplate CreateTemplate(Material paint)
    {
        var mesh = new MeshLods(BuildLetter());
        return new Template<Snoring>(nameof(Snoring), () =>
        {
            var root = new SceneObject(nameof(Snoring));
            var letters = Enumerable.Range(0, 3).Select(_ => new SceneObject("Z", root)
                .Add(new MeshRenderer(mesh, paint) { OutlineWidth = 0.016f, CastsShadow = false }).Object);
            var haze = new SceneObject("Haze", root) { LocalPosition = Maths.Up * -0.8f }.Add(new ParticleEffect(Haze));
            return root.Add(new Snoring([.. letters], haze)).Object;
        });
    }

    protected override void OnLateFrame()
    {
        var camera = Runtime.Cameras.Output.Position;
        foreach (var (index, letter) in letters.Index())
        {
            var age = (float)((Runtime.Clock.GameTime / SecondsPerLetter + (double)index / letters.Length) % 1d);
            var away = (letter.Position - camera).Flat();
            letter.Rotation = Maths.LookRotation(away);
            letter.Position = Object.Position
                + Vector3.Transform(new Vector3(0.2f + age * 0.7f, 0.2f + age * Rise, 0f) * Scale, letter.Rotation);
            letter.LocalScale = new Vector3(0.7f + age * 1.1f) * Scale * MathF.Min(1f, (1f - age) * 5f);
        }
    }

    private static Mesh BuildLetter() => new MeshBuilder { Color = Color.Hex(0xF4F7FF) }
        .Bar(new(-0.13f, 0.16f, 0f), new(0.13f, 0.16f, 0f), 0.07f).Bar(new(0.12f, 0.15f, 0f), new(-0.12f, -0.15f, 0f), 0.07f)
        .Bar(new(-0.13f, -0.16f, 0f), new(0.13f, -0.16f, 0f), 0.07f).Build("Z");
}
