/*
 * Makes prop models from signed distance shapes and keeps each one after its first use. The
 * indexer looks in the cache and, on a miss, has Create run the maker of that name, wrap the piece
 * in a rigid body definition and take levels and material from the resulting CharacterModel. The
 * makers only describe shape and paint through Piece and Solid. A new prop therefore needs a maker
 * and an entry in the table.
 */
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters;

/// <summary>All prop models by name, each created once. The origin is the grip; +z is where the fist points, +y the thumb's side.</summary>
public sealed class ItemModels
{
    private static readonly Color Steel = Color.Hex(0x8C949C);
    private static readonly Color Dark = Color.Hex(0x2E3238);
    private static readonly Color Wood = Color.Hex(0x8A5C38);
    private static readonly Color Amber = Color.Hex(0xE0A030);
    private static readonly Color Rust = Color.Hex(0xA8502E);
    private static readonly Color Olive = Color.Hex(0x5C6444);

    /// <summary>An item this close to a hero is in his own hand, where it doesn't hide him.</summary>
    private const float ArmsLength = 0.8f;

    /// <summary>
    /// Props have no bones of their own, so all of them can share one empty skeleton.
    /// </summary>
    private readonly Skeleton _none = new();
    private readonly Dictionary<string, ItemModel> _models = [];
    /// <summary>
    /// The keys are the only names the indexer accepts. The values are methods and not pieces, so
    /// filling the table builds nothing.
    /// </summary>
    private readonly Dictionary<string, Func<BodyPiece>> _makers = new()
    {
        ["Baton"] = Baton,
        ["Rapier"] = Rapier,
        ["Pistol"] = Pistol,
        ["Rifle"] = Rifle,
        ["Launcher"] = Launcher,
        ["Rocket"] = Rocket,
        ["Stone"] = Stone,
    };

    /// <summary>
    /// Lists what can be made, whether or not it has been made yet.
    /// </summary>
    public IEnumerable<string> Names => _makers.Keys;

    public ItemModel this[string name]
    {
        get
        {
            if (!_models.TryGetValue(name, out var model))
            {
                // Create runs before Add, so when it throws, nothing is stored and the next
                // request fails in the same way.
                _models.Add(name, model = Create(name));
            }

            return model;
        }
    }

    private ItemModel Create(string name)
    {
        if (!_makers.TryGetValue(name, out var maker))
        {
            // Lists the valid names, since a wrong one is most likely a misspelling or a missing
            // table entry.
            throw new ArgumentException($"There is no prop look '{name}'; there are {string.Join(", ", Names)}.");
        }

        var plan = new BodyDefinition(name, _none, [maker()]) { IsRigid = true, Levels = [(320, 20f), (60, 90f)], TextureSize = 128 };
        var model = new CharacterModel(name, plan);
        // Only levels and material are kept from the character model.
        return new ItemModel(name, model.Levels, model.Material.With("Trail", ArmsLength));
    }

    /// <summary>
    /// The last argument of Over reads as a signed distance: the colour covers the points where it
    /// is negative. So wood starts above 0.075, the grip below stays dark, and an amber ring runs
    /// from 0.078 to 0.092.
    /// </summary>
    private static BodyPiece Baton() => Piece("Baton", 0.007f,
        p => p.Over(p.Over(Dark, Wood, 0.075f - p.Position.Y), Amber, MathF.Abs(p.Position.Y - 0.085f) - 0.007f),
        Solid(new SdfCapsule(new(0f, -0.07f, 0f), new(0f, 0.50f, 0f), 0.015f, 0.019f)),
        Solid(new SdfEllipsoid(new(0f, -0.075f, 0f), new(0.022f))));

    /// <summary>
    /// The guard reaches up to 0.084, so the amber below 0.09 covers it whole and the blade keeps
    /// the brightened steel.
    /// </summary>
    private static BodyPiece Rapier() => Piece("Rapier", 0.006f, p => p.Over(Steel * 1.6f, Amber, p.Position.Y - 0.09f),
        Solid(new SdfCapsule(new(0f, -0.07f, 0f), new(0f, 0.74f, 0f), 0.014f, 0.008f)),
        Solid(new SdfEllipsoid(new(0f, 0.06f, 0f), new(0.055f, 0.024f, 0.055f))));

    private static BodyPiece Pistol() => Piece("Pistol", 0.005f, p => p.Over(Steel, Dark, p.Position.Y - 0.012f - p.Position.Z * 0.06f),
        Solid(new SdfBox(new(0f, -0.022f, -0.004f), new(0.013f, 0.052f, 0.019f), 0.006f, Maths.Euler(-14f, 0f, 0f))),
        Solid(new SdfBox(new(0f, 0.044f, 0.062f), new(0.014f, 0.021f, 0.104f), 0.005f)),
        Solid(new SdfCapsule(new(0f, 0.050f, 0.16f), new(0f, 0.050f, 0.185f), 0.010f)),
        Solid(new SdfRing(new(0f, 0.008f, 0.040f), new(0.018f, 0.018f), new(0.0045f, 0.005f), Maths.Euler(0f, 0f, 90f))));

    /// <summary>
    /// Wood covers what lies behind z = -0.10. The stock ends just behind that plane, so it is
    /// wooden throughout and the rest stays dark.
    /// </summary>
    private static BodyPiece Rifle() => Piece("Rifle", 0.008f,
        p => p.Over(p.Over(Dark, Wood, p.Position.Z + 0.10f), Amber, MathF.Abs(p.Position.Z - 0.36f) - 0.012f),
        Solid(new SdfBox(new(0f, -0.022f, 0f), new(0.014f, 0.055f, 0.020f), 0.006f, Maths.Euler(-14f, 0f, 0f))),
        Solid(new SdfBox(new(0f, 0.052f, 0.060f), new(0.020f, 0.034f, 0.17f), 0.008f)),
        Solid(new SdfCapsule(new(0f, 0.060f, 0.20f), new(0f, 0.060f, 0.56f), 0.013f)),
        Solid(new SdfCapsule(new(0f, 0.060f, 0.52f), new(0f, 0.060f, 0.59f), 0.019f)),
        Solid(new SdfBox(new(0f, 0.026f, -0.23f), new(0.017f, 0.042f, 0.12f), 0.01f, Maths.Euler(-9f, 0f, 0f))),
        Solid(new SdfBox(new(0f, -0.030f, 0.125f), new(0.012f, 0.062f, 0.022f), 0.005f, Maths.Euler(10f, 0f, 0f))),
        Solid(new SdfCapsule(new(0f, 0.112f, -0.02f), new(0f, 0.112f, 0.11f), 0.016f)));

    /// <summary>
    /// Dark goes on last and covers both flared ends, beyond z = 0.49 and -0.45.
    /// </summary>
    private static BodyPiece Launcher() => Piece("Launcher", 0.0105f,
        p => p.Over(p.Over(Olive, Amber, MathF.Abs(p.Position.Z - 0.34f) - 0.025f), Dark, 0.47f - MathF.Abs(p.Position.Z - 0.02f)),
        Solid(new SdfBox(new(0f, -0.020f, 0f), new(0.015f, 0.055f, 0.020f), 0.006f, Maths.Euler(-12f, 0f, 0f))),
        Solid(new SdfCapsule(new(0f, 0.105f, -0.42f), new(0f, 0.105f, 0.46f), 0.060f)),
        Solid(new SdfCapsule(new(0f, 0.105f, 0.46f), new(0f, 0.105f, 0.52f), 0.062f, 0.085f)),
        Solid(new SdfCapsule(new(0f, 0.105f, -0.42f), new(0f, 0.105f, -0.50f), 0.062f, 0.090f)),
        Solid(new SdfBox(new(0.062f, 0.165f, 0.06f), new(0.020f, 0.032f, 0.05f), 0.008f)));

    private static BodyPiece Rocket() => Piece("Rocket", 0.007f,
        p => p.Over(p.Over(Rust, Steel, 0.06f - p.Position.Z), Amber, MathF.Abs(p.Position.Z - 0.02f) - 0.012f),
        Solid(new SdfCapsule(new(0f, 0f, -0.14f), new(0f, 0f, 0.08f), 0.032f)),
        Solid(new SdfCapsule(new(0f, 0f, 0.08f), new(0f, 0f, 0.17f), 0.038f, 0.008f)),
        Solid(new SdfBox(new(0f, 0f, -0.145f), new(0.075f, 0.008f, 0.032f), 0.004f)),
        Solid(new SdfBox(new(0f, 0f, -0.145f), new(0.008f, 0.075f, 0.032f), 0.004f)));

    /// <summary>
    /// The sine varies the brightness between 0.84 and 1.16. The stone is far larger than the other
    /// props, so its grain is coarser to keep the number of voxels down.
    /// </summary>
    private static BodyPiece Stone() => Piece("Stone", 0.05f,
        p => Color.Hex(0x8C867C) * (1f + 0.16f * MathF.Sin(p.Position.X * 9f + p.Position.Y * 13f)),
        Solid(new SdfEllipsoid(default, new(0.42f, 0.34f, 0.38f))),
        Solid(new SdfBox(new(0.10f, 0.06f, -0.05f), new(0.32f, 0.24f, 0.30f), 0.03f, Maths.Euler(24f, 40f, 12f))),
        Solid(new SdfBox(new(-0.12f, -0.05f, 0.08f), new(0.28f, 0.26f, 0.26f), 0.03f, Maths.Euler(-30f, 15f, 38f))));

    /// <summary>
    /// A volume must name a bone, so all take the same one; a rigid prop doesn't bend.
    /// </summary>
    private static SdfVolume Solid(SdfShape shape) => new(shape, HumanBone.Hips) { Blend = 0.004f };

    /// <summary>
    /// The grain sets both voxel size and normal smoothing, so finer detail also gets less
    /// smoothing.
    /// </summary>
    private static BodyPiece Piece(string name, float grain, Func<PaintPoint, Color> paint, params SdfVolume[] volumes) =>
        new(name, volumes) { Paint = paint, VoxelSize = grain, NormalSmoothing = grain };
}
