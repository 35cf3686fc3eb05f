/*
 * Narrows the enemies around a unit to those a skill may target. GetUnits passes them through the
 * volume scanner, then drops those behind obstacles or failing the target conditions, keeping the
 * scanner's order. It checks neither CanSearch nor the target counts, so those are up to the
 * caller.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <inheritdoc cref="IUnitSearcher"/>
public sealed class UnitSearcher(IUnit unit, SearchUnitConfig searchUnitConfig, TargetsSearchConfig targetsSearchConfig) : IUnitSearcher
{
    private readonly IVolumeScanner _volumeScanner = searchUnitConfig.GetScanner(targetsSearchConfig);
    private readonly List<IUnit> _cachedTargets = [];
    /// <summary>
    /// Read once at construction, so the default mask needs Runtime.Current to be ready by then.
    /// </summary>
    private readonly LayerMask _layerMask = searchUnitConfig.UseCustomObstaclesLayers
        ? searchUnitConfig.ObstaclesLayers
        : Runtime.Current.Physics.Layers.MaskOf(WorldLayers.Enemy, WorldLayers.Player, WorldLayers.AreaCollider, WorldLayers.Environment);

    public bool CanSearch => HasEnergy && searchUnitConfig.UnitConditions.IsPassed(unit);

    public bool AvailableWithoutTargets => searchUnitConfig.TargetsCount.Min < 1;

    /// <summary>
    /// The required energy acts only as a switch: 1 and 50 both demand the full ultimate amount.
    /// </summary>
    private bool HasEnergy => searchUnitConfig.RequiredEnergy <= 0f || unit.State.AttackPower.Value >= unit.State.AttackPowerForUltimate;

    public IReadOnlyList<IUnit?> GetUnits()
    {
        _cachedTargets.Clear();
        // Missing conditions yield null, not false, and let the search go on.
        if (searchUnitConfig.UnitSearchConditions?.IsPassed(unit) == false)
        {
            return _cachedTargets;
        }

        var found = _volumeScanner.GetTargets(unit, unit.CombatManager.EnemyAround);
        for (var i = 0; i < found.Count; i++)
        {
            // Allowing obstacles skips the raycast altogether.
            if ((searchUnitConfig.AllowObstaclesBetween || !HasObstaclesBetween(found[i]))
                && searchUnitConfig.TargetConditions.IsPassed(found[i]))
            {
                _cachedTargets.Add(found[i]);
            }
        }

        return _cachedTargets;
    }

    private bool HasObstaclesBetween(IUnit target)
    {
        var from = unit.Body.ColliderCenter;
        var offset = target.Body.ColliderCenter - from;
        var direction = offset.Normalized();
        // The ray starts one radius out from the centre. A hit on something without a unit blocks,
        // as does a third unit; the searcher and the target themselves do not.
        return Runtime.Current.Physics.Raycast(
                from + direction * unit.Body.Radius, direction, offset.Length(), _layerMask, out var hit, withTriggers: false)
            && (hit.Object.Get<IUnit>() is not { } between || (between != unit && between != target));
    }
}
