using System.Numerics;
using Skyline.Content.Effects;
using Skyline.Content.Sounds;
using Skyline.Content.Street;
using Skyline.Engine.Drawing;
using Skyline.Engine.Drawing.Effects;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units.Props;

namespace Skyline.Content.Units;

/// <summary>Things that a blow breaks.</summary>
public sealed class Breakables
{
    /// <summary>The edge of a crate in metres.</summary>
    public const float CrateSize = 0.9f;

    private static readonly ParticlePlan[] Splinters =
    [
        Dust.Cloud(8, 3f), Wood(12, Color.Hex(0xC08A52), 0.55f), Wood(8, Color.Hex(0x8E5F38), 0.45f), Wood(16, Color.Hex(0xE8C590), 0.16f),
        Effects.Blows.Ring(2.4f, 0.22f),
    ];

    private readonly Props _props = new();
    private readonly Template<Debris> _splinters = new("Splinters", BuildSplinters);

    public Breakables() => Crate = new Template<BreakableObject>("Crate", BuildCrate);

    /// <summary>Around its own middle.</summary>
    public Template<BreakableObject> Crate { get; }

    private static ParticlePlan Wood(int count, Color color, float size) => new()
    {
        Shape = EffectShape.Shard, Burst = count, Lifetime = (0.6f, 1f), Speed = (2f, 6f), Size = (size * 0.55f, size), Radius = 0.4f,
        Spin = 520f, Gravity = 13f, Colors = new Gradient((0f, color), (0.85f, color), (1f, color.WithAlpha(0f))),
    };

    private static SceneObject BuildSplinters()
    {
        var splinters = new SceneObject("Splinters");
        splinters.Add<Debris>();
        Array.ForEach(Splinters, plan => splinters.Add(new ParticleEffect(plan)));
        return splinters;
    }

    private SceneObject BuildCrate()
    {
        var crate = new SceneObject("Crate") { LocalScale = new Vector3(CrateSize) };
        crate.Add(new BreakableObject { HitSFX = SoundName.Splinter, DestroyedGO = _splinters, DestroyOnHit = true });
        crate.Add<BoxCollider>();
        crate.Add(new MeshRenderer(_props.Crate, _props.Painted) { Outline = 0.014f });
        return crate;
    }
}
