using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Utilities.Coroutines;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>The place at which a delivery ends: somebody waits there with folded arms, and is seen to like what he gets.</summary>
internal sealed class LastStop
{
    private readonly MissionLayout _layout;
    private readonly SpawnPointId _corner;

    public LastStop(MissionLayout layout, SpawnPointId corner, UnitId recipient)
    {
        _layout = layout;
        _corner = corner;
        Goal = layout.Stop(corner);
        Recipient = layout.Spectator(recipient, new(0f, 0f, 2.1f), heading: 180f);
        Recipient.Object.Add(new PlacedAtSpawnPoint(corner));
    }

    /// <summary>Where the hero has to go.</summary>
    public SpawnPointId Goal { get; }

    public Bystander Recipient { get; }

    /// <param name="act">What else happens as the recipient shows his joy.</param>
    /// <param name="delay">Seconds after the hero's arrival.</param>
    public void OnDelivered(Action? act = null, float delay = DeliveryAssets.HandOverTime) => _layout.OnWin(
        () => Recipient.WaitAndStart(delay, () =>
        {
            act?.Invoke();
            Recipient.React();
        }),
        HandOver(_corner));

    /// <summary>From the side, of a hero who stands at a place and of somebody two metres before him.</summary>
    public static WinShot HandOver(SpawnPointId place) =>
        new(Camera: new(3.4f, 1.25f, 1.1f), Sight: new(0f, 1.07f, 1.05f)) { FieldOfView = 54f, Place = place };
}
