using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>The washing on the rope of a <see cref="RopeRide"/>: the rider tears it off, and wears the last piece on his head.</summary>
internal sealed class Laundry(RopeRide ride, SceneObject hanger, SceneObject[] pieces) : Component
{
    private const int SheetCount = 8;
    private const float Gravity = 7f;

    private static readonly Color Linen = Color.Hex(0xF4EEDC);
    private static readonly Color Rope = Color.Hex(0x4A3C30);
    private static readonly Color[] SheetColors = [Linen, Color.Hex(0xD9483B), Color.Hex(0x63C8FF), Color.Hex(0xFFC531)];

    private readonly Vector3?[] _speeds = new Vector3?[pieces.Length];
    private IPlayerProvider _playerProvider = null!;

    /// <param name="stunt">The origin lies where it starts; its rope ends at the anchor of its strand.</param>
    /// <param name="paint">Shows vertex colours.</param>
    public static ITemplate CreateTemplate(WashingLineStunt stunt, Material paint)
    {
        var ride = stunt.Ride;
        MeshLods rope = BuildRope(ride, ride.SwingStart + stunt.Anchor), hanger = BuildHanger(), bloomers = Bloomers.BuildMesh();
        MeshLods[] sheets = [.. SheetColors.Select(static color => new MeshLods(BuildSheet(color)))];
        return new Template<Laundry>(nameof(Laundry), () =>
        {
            var line = new SceneObject(nameof(Laundry)).Add(new MeshRenderer(rope, paint)).Object;
            SceneObject[] pieces =
            [
                .. Enumerable.Range(1, SheetCount).Select(number => Hang(sheets[number % sheets.Length], (float)number / (SheetCount + 1))),
                Hang(bloomers, 0.95f),
            ];
            return line.Add(new Laundry(ride, Hang(hanger, 0f), pieces)).Object;

            SceneObject Hang(MeshLods mesh, float fraction) =>
                new SceneObject("Piece", line) { LocalPosition = ride.PointAt(fraction) }.Add(new MeshRenderer(mesh, paint)).Object;
        });
    }

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnLateFrame()
    {
        if (!_playerProvider.IsPlayerExist)
        {
            return;
        }

        var hero = _playerProvider.Player!;
        var ahead = Object.ToLocal(hero.Body.Position).Z;
        hanger.LocalPosition = ride.PointAt(Math.Clamp((ahead - RopeRide.Top.Z) / ride.Length, 0f, 1f));
        for (var i = 0; i < pieces.Length; i++)
        {
            var piece = pieces[i];
            if (_speeds[i] is { } speed)
            {
                _speeds[i] = speed - Maths.Up * (Gravity * Runtime.Clock.FrameTime);
                piece.LocalPosition += speed * Runtime.Clock.FrameTime;
                piece.LocalRotation *= Maths.Euler(160f * Runtime.Clock.FrameTime, 90f * Runtime.Clock.FrameTime, 0f);
            }
            else if (ahead > piece.LocalPosition.Z - 1f)
            {
                _speeds[i] = new Vector3(i % 2 * 26f - 13f, 3f, 7f);
            }
        }

        if (_speeds[^1] is not null)
        {
            Bloomers.PutOn(pieces[^1], hero);
        }
    }

    private static Mesh BuildRope(RopeRide ride, Vector3 end)
    {
        const int pieces = 14;
        var builder = new MeshBuilder { Color = Rope };
        for (var i = 0; i < pieces; i++)
        {
            builder.Bar(ride.PointAt((float)i / pieces), ride.PointAt((i + 1f) / pieces), 0.08f).Bar(Rising(i), Rising(i + 1), 0.08f);
        }

        return builder.Bar(RopeRide.Top with { X = -1.6f, Y = 0f }, RopeRide.Top, 0.14f)
            .Bar(RopeRide.Top with { X = 1.6f, Y = 0f }, RopeRide.Top, 0.14f).Build("Rope");

        Vector3 Rising(int piece)
        {
            var fraction = (float)piece / pieces;
            return Vector3.Lerp(ride.Bottom, end, fraction) with { Y = float.Lerp(ride.Bottom.Y, end.Y, fraction * fraction) };
        }
    }

    private static Mesh BuildHanger()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xC98A4A) };
        foreach (var side in new[] { -0.34f, 0.34f })
        {
            builder.Bar(Vector3.UnitY * -0.02f, new(side, -0.16f, 0f), 0.045f);
        }

        return builder.Bar(new(-0.34f, -0.16f, 0f), new(0.34f, -0.16f, 0f), 0.045f).Build("Hanger");
    }

    /// <summary>Hangs from its origin, along z.</summary>
    private static Mesh BuildSheet(Color color)
    {
        var builder = new MeshBuilder();
        for (var fold = 0; fold < 4; fold++)
        {
            builder.Color = color * (fold % 2 == 0 ? 1f : 0.88f);
            builder.DoubleSidedPolygon(Corner(fold, 0f), Corner(fold + 1, 0f), Corner(fold + 1, 2f), Corner(fold, 2f));
        }

        return builder.Build("Sheet");

        static Vector3 Corner(int fold, float down) => new(fold % 2 * 0.16f * down, -down, fold * 0.55f - 1.1f);
    }
}
