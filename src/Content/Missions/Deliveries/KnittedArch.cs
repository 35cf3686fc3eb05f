using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Content.City.Looks;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases.Travel;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>Knitting that unrolls from the crown of a bridge's arch down to both banks once the player gets there.</summary>
/// <param name="lengths">From the crown outward.</param>
internal sealed class KnittedArch(IReadOnlyList<SceneObject> lengths) : Component
{
    /// <summary>Belongs on <see cref="City.Places.Arch"/>, and stays for the rest of the mission.</summary>
    public static readonly GameObjectTransformConfig Marker = new(new GameObjectAssetId("Marker.KnittedArch"), HideOnClose: true);

    /// <summary>All arches are as long as the canal is wide.</summary>
    private const float Span = 48f;

    private const float SecondsPerLength = 0.12f;
    private const int StripesPerPiece = 3;

    private static readonly Color Red = Color.Hex(0xD9483B);
    private static readonly Color Linen = Color.Hex(0xF4EEDC);

    private IPlayerProvider _playerProvider = null!;
    private double? _start;

    public static GameObjectAsset CreateTemplate(Material paint)
    {
        MeshLods[] meshes =
            [.. Enumerable.Range(0, StreetMeshes.ArchPieces / 2).Select(static length => new MeshLods(BuildLength(length)))];
        return new(Marker.GameObjectAssetId, new Template<KnittedArch>(nameof(KnittedArch), () =>
        {
            var arch = new SceneObject(nameof(KnittedArch));
            SceneObject[] lengths = [.. meshes.Select(mesh => new SceneObject("Length", arch) { IsActive = false })];
            foreach (var (mesh, length) in meshes.Zip(lengths))
            {
                length.Add(new MeshRenderer(mesh, paint));
            }

            return arch.Add(new KnittedArch(lengths)).Object;
        }));
    }

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnFrame()
    {
        var now = Runtime.Clock.GameTime;
        if (_start is null && _playerProvider.IsPlayerExist
            && Vector3.Distance(_playerProvider.Player!.Body.Position, Object.Position) <= DeliveryAssets.Reach)
        {
            _start = now;
        }

        for (var i = 0; i < lengths.Count; i++)
        {
            lengths[i].IsActive = now - _start >= i * SecondsPerLength;
        }

        IsEnabled = !lengths[^1].IsActive;
    }

    /// <summary>A sleeve around the same piece of both sides of the bow, in stripes, with a fringe.</summary>
    private static Mesh BuildLength(int length)
    {
        var builder = new MeshBuilder();
        for (var stripe = 0; stripe < StripesPerPiece; stripe++)
        {
            var (from, to) = (length + (float)stripe / StripesPerPiece, length + (stripe + 1f) / StripesPerPiece);
            foreach (var side in new[] { -1f, 1f })
            {
                var (start, end) = (Point(from * side), Point(to * side));
                builder.Color = (length * StripesPerPiece + stripe) % 2 == 0 ? Red : Linen;
                builder.Bar(start, end, 1.15f);
                builder.Color = Red;
                builder.Walls((start + end) * 0.5f - Maths.Up * 1.1f, new Vector3(0.5f, 1.4f, 0.08f));
            }
        }

        return builder.Build("Knitting");

        static Vector3 Point(float fromCrown) =>
            StreetMeshes.OnArch(StreetMeshes.ArchPieces * 0.5f + fromCrown, Span) - Maths.Up * PropCollider.ArchHeight;
    }
}
