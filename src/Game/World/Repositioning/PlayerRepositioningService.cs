using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Movement.Anchors;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.World.Repositioning;

/// <inheritdoc cref="IPlayerRepositioningService"/>
public sealed class PlayerRepositioningService(
    IPlayerProvider playerProvider,
    IWebHandlesProvider webHandlesProvider,
    ISpawnPointsProvider spawnPointsProvider,
    ICurrentMissionInfoProvider currentMissionInfoProvider) : IPlayerRepositioningService
{
    /// <summary>Within this distance of the mission's start the highest anchor wins; beyond it the closest.</summary>
    private const float SpawnHeightRadius = 30f;

    public Task<bool> TryToMoveToSpawnPoint()
    {
        var player = playerProvider.Player!;
        player.CombatManager.InterruptAll();
        player.Body.MoveAnimatorToBody();
        return Task.FromResult(TryPlaceAtEntryPoint(player));
    }

    public async Task MoveToClosestMissionPoint()
    {
        var player = playerProvider.Player!;
        if (!TryPlaceAtEntryPoint(player))
        {
            PlaceOnWebHandle(player);
        }

        await Runtime.Current.Tasks.Until(() => !player.IsExist || player.State.IsOnGround);
    }

    private bool TryPlaceAtEntryPoint(IUnit player)
    {
        if (currentMissionInfoProvider.CurrentMissionInfo?.PlayerEntryPoint is not { MovePlayerToSpawnPoint: true } entry)
        {
            return false;
        }

        // A perch or a wall would turn him back at once.
        UnitUtils.LetGoOfWall(player);
        player.State.Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
        player.Body.Transform!.SetPositionAndRotation(entry.Position, entry.Rotation);
        player.Animator.SkinTransform!.LocalRotation = Quaternion.Identity;
        if (entry.IsOnPillar)
        {
            player.State.Attributes.TryApply(UnitAttributesUtility.OnPillar);
        }

        return true;
    }

    private void PlaceOnWebHandle(IUnit player)
    {
        var start = GetStart(player).Position;
        var target = FindWebHandle(start)?.Position ?? start;
        player.Body.Transform!.SetPositionAndRotation(target, Maths.LookRotation((start - target).Flat().Normalized()));
        player.IsActive = true;
        player.State.Attributes.TryApply(UnitAttributesUtility.OnPillar);
    }

    /// <summary>Between two missions a new hero begins anywhere, and stays near when the side missions go on and move him again.</summary>
    private ISpawnPoint GetStart(IUnit player) =>
        currentMissionInfoProvider.CurrentMissionInfo is { } mission ? spawnPointsProvider.Get(mission.MissionStartPoint)
        : player.Body.Position == Vector3.Zero ? spawnPointsProvider.GetRandom()
        : spawnPointsProvider.GetClosest(player.Body.Position);

    private IWebHandle? FindWebHandle(Vector3 start)
    {
        // Not IsFixed: that tells a point from an edge, and holds for passing cars but for none of the city's perches.
        var usable = webHandlesProvider.All.Where(static handle => handle is { Type: WebHandleType.Environment, IsEnemy: false }).ToList();
        return usable.Where(handle => DistanceOf(handle) <= SpawnHeightRadius).MaxBy(static handle => handle.Position.Y)
            ?? usable.MinBy(DistanceOf);

        float DistanceOf(IWebHandle handle) => Vector3.Distance(start, handle.Position);
    }
}
