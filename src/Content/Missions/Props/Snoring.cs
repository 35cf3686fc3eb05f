using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Props;

/// <summary>Letters that grow out of a sleeper's head.</summary>
internal sealed class Snoring(SceneObject[] letters) : Component
{
    private const float SecondsPerLetter = 2.4f;
    private const float Rise = 1.1f;

    /// <param name="paint">Shows vertex colours.</param>
    public static ITemplate CreateTemplate(Material paint)
    {
        var mesh = new MeshLods(BuildLetter());
        return new Template<Snoring>(nameof(Snoring), () =>
        {
            var root = new SceneObject(nameof(Snoring));
            var letters = Enumerable.Range(0, 3).Select(_ => new SceneObject("Z", root)
                .Add(new MeshRenderer(mesh, paint) { OutlineWidth = 0.016f, CastsShadow = false }).Object);
            return root.Add(new Snoring([.. letters])).Object;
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
                + Vector3.Transform(new Vector3(0.15f + age * 0.5f, 0.1f + age * Rise, 0f), letter.Rotation);
            letter.LocalScale = new Vector3(0.4f + age * 0.6f) * MathF.Min(1f, (1f - age) * 5f);
        }
    }

    private static Mesh BuildLetter() => new MeshBuilder { Color = Color.Hex(0xF4F7FF) }
        .Bar(new(-0.13f, 0.16f, 0f), new(0.13f, 0.16f, 0f), 0.07f).Bar(new(0.12f, 0.15f, 0f), new(-0.12f, -0.15f, 0f), 0.07f)
        .Bar(new(-0.13f, -0.16f, 0f), new(0.13f, -0.16f, 0f), 0.07f).Build("Z");
}
