using System.Numerics;
using Skyline.Content.Combat.Breakables;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Content.Missions.Props;

/// <summary>What is left of a toll booth: its walls, its roof, and the takings.</summary>
internal static class TollBoothWreck
{
    private static readonly Color Yellow = Color.Hex(0xE8A93A);
    private static readonly Vector3 Panel = new(1.7f, 0.76f, 0.08f);
    private static readonly Vector3 Slat = new(0.55f, 0.2f, 2.3f);

    private static readonly ParticleSettings Coins = new()
    {
        Shape = EffectShape.Dot, Burst = 40, Lifetime = (1f, 1.7f), Speed = (4f, 9f), Spread = 70f, Size = (0.14f, 0.22f), Gravity = 12f,
        Glow = 0.3f, Colors = new Gradient((0f, Color.Hex(0xFFC531)), (1f, Color.Hex(0xFFC531))),
    };

    /// <param name="paint">Shows vertex colours.</param>
    public static ITemplate CreateTemplate(Material paint)
    {
        MeshLods panel = new MeshBuilder { Color = Yellow }.Box(Vector3.Zero, Panel).Build("Panel");
        MeshLods slat = new MeshBuilder { Color = Color.Hex(0xD9513C) }.Box(Vector3.Zero, Slat).Build("Slat");
        return new Template<Debris>("Toll booth's wreck", () =>
        {
            var wreck = new SceneObject("Wreck");

            // It outlasts the last picture.
            wreck.Add(new Debris { Lifetime = 25f });
            wreck.Add(new ParticleEffect(DustParticles.Cloud(16, 4.5f)));
            new SceneObject("Takings", wreck) { LocalPosition = Maths.Up, LocalRotation = Maths.Euler(-90f, 0f, 0f) }
                .Add(new ParticleEffect(Coins));
            for (var i = 0; i < 4; i++)
            {
                AddPiece(slat, Slat, new((i - 1.5f) * 0.575f, 2.6f, 0f), heading: 0f);
            }

            for (var i = 0; i < 12; i++)
            {
                var heading = i % 4 * 90f;
                var offset = Vector3.Transform(Maths.Forward * 0.9f, Maths.Euler(0f, heading, 0f));
                AddPiece(panel, Panel, offset + Maths.Up * (0.42f + i / 4 * 0.8f), heading);
            }

            return wreck;

            void AddPiece(MeshLods mesh, Vector3 size, Vector3 position, float heading)
            {
                var piece = new SceneObject("Piece", wreck)
                {
                    LocalPosition = position, LocalRotation = Maths.Euler(0f, heading, 0f), Layer = UnitUtils.DebrisLayer,
                };
                piece.Add(new BoxCollider { Size = size });
                piece.Add(new PhysicsBody { Mass = 3f });
                piece.Add(new MeshRenderer(mesh, paint) { OutlineWidth = 0.014f });
            }
        });
    }
}
