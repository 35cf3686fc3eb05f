using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Content.City.Looks;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Planning;
using Skyline.Content.Missions.Campaign.Chain5Charter;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Messages;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases.Travel;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>Knitting that unrolls from the crown of a bridge's arch down to both banks once the player gets to the ring below.</summary>
/// <param name="lengths">From the crown outward.</param>
/// <param name="fluff">What flies off as it unrolls.</param>
/// <param name="remark">What is said about it over the radio.</param>
internal sealed class KnittedArch(IReadOnlyList<SceneObject> lengths, SceneObject fluff, MessageId remark) : Component
{
    /// <summary>Metres within which the ring counts as reached, also from the bridge: not every hero gets up to the crown.</summary>
    public const float Reach = 8f;

    /// <summary>All arches are as long as the canal is wide.</summary>
    private const float Span = 48f;

    private const float SecondsPerLength = 0.12f;
    private const int StripesPerPiece = 3;

    /// <summary>The stripes of each bridge's, from the south. The last gets all leftovers.</summary>
    private static readonly uint[][] Wools =
    [
        [0x2468D8, 0xBFE4FF], [0xFFC928, 0xFFF3B8], [0x2FA84F, 0xD6F06A], [0x8B45C9, 0xFF9BD2],
        [0xE8443A, 0xFF9B2E, 0xFFD93B, 0x3FB457, 0x2F7FE0, 0x9450CC],
    ];

    private IPlayerProvider _playerProvider = null!;
    private SignalBus _signalBus = null!;
    private IMissionMessageConfigurations _messages = null!;
    private double? _start;

    /// <summary>Belongs on <see cref="City.Places.Arch"/>, and stays for the rest of the mission.</summary>
    public static GameObjectTransformConfig Marker(int bridge) =>
        new(new GameObjectAssetId($"Marker.KnittedArch{bridge}"), HideOnClose: true);

    public static IEnumerable<GameObjectAsset> CreateTemplates(Material paint) => Wools.Select((wool, bridge) => CreateTemplate(
        bridge, [.. wool.Select(static color => Color.Hex(color))], paint));

    private static GameObjectAsset CreateTemplate(int bridge, Color[] wool, Material paint)
    {
        var meshes = Enumerable.Range(0, StreetMeshes.ArchPieces / 2).Select(length => new MeshLods(BuildLength(length, wool))).ToArray();
        return new(Marker(bridge).GameObjectAssetId, new Template<KnittedArch>(nameof(KnittedArch), () =>
        {
            var arch = new SceneObject(nameof(KnittedArch));
            SceneObject[] lengths = [.. meshes.Select(mesh => new SceneObject("Length", arch) { IsActive = false })];
            foreach (var (mesh, length) in meshes.Zip(lengths))
            {
                length.Add(new MeshRenderer(mesh, paint));
            }

            var fluff = new SceneObject("Fluff", arch)
            {
                IsActive = false, LocalPosition = Maths.Up * (PropCollider.ArchHeight - SpawnLocationFinder.ArchPointHeight),
            };
            Array.ForEach(wool, color => fluff.Add(new ParticleEffect(CreateFluff(color))));
            var remark = MissionCatalogue.CallOf(nameof(LastRound), $"arch{bridge + 1}");
            return arch.Add(new KnittedArch(lengths, fluff, remark)).Object;
        }));
    }

    [Inject]
    public void Construct(IPlayerProvider playerProvider, SignalBus signalBus, IMissionMessageConfigurations messages)
    {
        _playerProvider = playerProvider;
        _signalBus = signalBus;
        _messages = messages;
    }

    protected override void OnFrame()
    {
        var now = Runtime.Clock.GameTime;
        if (_start is null && _playerProvider.IsPlayerExist
            && Vector3.Distance(_playerProvider.Player!.Body.Position, Object.Position) <= Reach)
        {
            _start = now;
            fluff.IsActive = true;
            _signalBus.CallOverRadio(_messages, remark);
        }

        for (var i = 0; i < lengths.Count; i++)
        {
            lengths[i].IsActive = now - _start >= i * SecondsPerLength;
        }

        IsEnabled = !lengths[^1].IsActive;
    }

    private static ParticleSettings CreateFluff(Color color) => new()
    {
        Shape = EffectShape.Puff, Burst = 16, Lifetime = (0.9f, 1.6f), Speed = (3f, 8f), Size = (0.5f, 1.1f), Drag = 2f, Gravity = 1.5f,
        Spin = 90f, Colors = new Gradient((0f, color), (0.7f, color), (1f, color.WithAlpha(0f))),
    };

    /// <summary>A sleeve around the same piece of both sides of the bow, in stripes, with a fringe.</summary>
    private static Mesh BuildLength(int length, Color[] wool)
    {
        var builder = new MeshBuilder();
        for (var stripe = 0; stripe < StripesPerPiece; stripe++)
        {
            var (from, to) = (length + (float)stripe / StripesPerPiece, length + (stripe + 1f) / StripesPerPiece);
            foreach (var side in new[] { -1f, 1f })
            {
                var (start, end) = (Point(from * side), Point(to * side));
                builder.Color = wool[(length * StripesPerPiece + stripe) % wool.Length];
                builder.Bar(start, end, 1.5f);
                builder.Walls((start + end) * 0.5f - Maths.Up * 1.5f, new Vector3(0.5f, 2f, 0.08f));
            }
        }

        return builder.Build("Knitting");

        static Vector3 Point(float fromCrown) =>
            StreetMeshes.OnArch(StreetMeshes.ArchPieces * 0.5f + fromCrown, Span) - Maths.Up * SpawnLocationFinder.ArchPointHeight;
    }
}
