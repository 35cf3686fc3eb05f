/*
 * Connects a unit's events to its series system, whose availability flags would otherwise stay as
 * last evaluated. It subscribes on construction and must be disposed to detach its handlers from
 * the unit.
 */
using Skyline.Combat.Weapons;
using Skyline.Units;

namespace Skyline.Ai.Series;

/// <summary>Refreshes which series are available when a unit's health stage or weapon changes.</summary>
public sealed class UnitStateChangeNotifier : IDisposable
{
    private readonly IUnit _unit;
    private readonly ISeriesSystem _seriesSystem;
    private int _currentStage;

    public UnitStateChangeNotifier(IUnit unit, ISeriesSystem seriesSystem)
    {
        _unit = unit;
        _seriesSystem = seriesSystem;
        _currentStage = unit.State.HealthStage;
        // The series system starts with every series marked available, so the conditions are
        // evaluated once before any event arrives.
        RequestRefreshSeries();
        unit.State.OnHealthStageChange += SetCurrentStage;
        unit.Weapons.ReplaceWeapon += WeaponReplaced;
        unit.Weapons.Dropped += WeaponDropped;
    }

    public void Dispose()
    {
        _unit.State.OnHealthStageChange -= SetCurrentStage;
        _unit.Weapons.ReplaceWeapon -= WeaponReplaced;
        _unit.Weapons.Dropped -= WeaponDropped;
    }

    private void SetCurrentStage(int stage)
    {
        // A repeated report of the same stage is ignored, which spares evaluating all conditions
        // again; weapon events always refresh.
        if (stage != _currentStage)
        {
            _currentStage = stage;
            RequestRefreshSeries();
        }
    }

    private void WeaponReplaced(WeaponController weapon, WeaponController? previous) => RequestRefreshSeries();

    private void WeaponDropped(WeaponController weapon) => RequestRefreshSeries();

    private void RequestRefreshSeries() => _seriesSystem.RefreshAvailableSeries();
}
