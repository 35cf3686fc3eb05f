/*
 * Builds the templates for a breakable crate and for the boards that replace it. The crate refers
 * to the boards' template as what appears on destruction, and the Debris component on the boards'
 * root then moves and removes them. Both share the painted material from the same StreetProps.
 */
using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Props;

namespace Skyline.Content.Combat.Breakables;

/// <summary>Templates of breakable props.</summary>
public sealed class BreakableTemplates
{
    /// <summary>The edge of a crate in metres.</summary>
    public const float CrateSize = 1.15f;

    private const int BoardsPerSide = 3;

    /// <summary>
    /// That is 0.92 by 0.276 by 0.06 metres. Three rows lie 0.383 apart, which leaves gaps of about
    /// 0.107.
    /// </summary>
    private static readonly Vector3 Board = new(CrateSize * 0.8f, CrateSize * 0.24f, 0.06f);

    private readonly StreetProps _props = new();
    private readonly MeshLods _board = new MeshBuilder { Color = Color.Hex(0xC08A52) }.Box(Vector3.Zero, Board).Build("Board");
    private readonly Template<Debris> _boards;

    public BreakableTemplates()
    {
        // Assigned before Crate, because BuildCrate reads this field.
        _boards = new Template<Debris>("Boards", BuildBoards);
        Crate = new Template<BreakableObject>("Crate", BuildCrate);
    }

    /// <summary>Its pivot is at the centre.</summary>
    public Template<BreakableObject> Crate { get; }

    /// <summary>The four sides of a crate; they don't collide with units.</summary>
    private SceneObject BuildBoards()
    {
        var debris = new SceneObject("Boards");
        debris.Add<Debris>();
        debris.Add(new ParticleEffect(DustParticles.Cloud(10, 3.5f)));
        debris.Add(new ParticleEffect(ImpactParticles.Ring(2.6f, 0.22f)));
        for (var i = 0; i < 4 * BoardsPerSide; i++)
        {
            // Integer division is intended: boards 0 to 2 give 0 degrees, 3 to 5 give 90, and so
            // on around the crate.
            var side = Maths.Euler(0f, i / BoardsPerSide * 90f, 0f);
            // Computed for a crate of edge 1 and then scaled. Board 7 gets row 7 % 3 - 1 = 0, the
            // middle, at 0.54 metres from the centre, and its side turns it by 180 degrees to the
            // back.
            var position = new Vector3(0f, (i % BoardsPerSide - 1f) / BoardsPerSide, 0.47f) * CrateSize;
            var board = new SceneObject("Board", debris)
            {
                LocalPosition = Vector3.Transform(position, side), LocalRotation = side, Layer = UnitUtils.DebrisLayer,
            };
            board.Add(new BoxCollider { Size = Board });
            board.Add(new PhysicsBody { Mass = 2f });
            board.Add(new MeshRenderer(_board, _props.Painted) { OutlineWidth = 0.014f });
        }

        return debris;
    }

    private SceneObject BuildCrate()
    {
        // The scale gives the crate its size, whereas the boards carry theirs in the mesh and
        // their root stays unscaled.
        var crate = new SceneObject("Crate") { LocalScale = new Vector3(CrateSize) };
        crate.Add(new BreakableObject { HitSFX = Sounds.Splinter, DestroyedGO = _boards, DestroyOnHit = true });
        crate.Add<BoxCollider>();
        crate.Add<NavMeshObstacle>();
        crate.Add(new MeshRenderer(_props.Crate, _props.Painted) { OutlineWidth = 0.014f });
        return crate;
    }
}
