/*
 * While enabled, runs a coroutine that picks a unit at each tick and hands it to the shared target
 * selector, which moves the outline. Construct must have run before OnEnabled, since the searchers
 * need the injected config. A running skill decides the target alone; otherwise the searches are
 * tried in order.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Coroutines;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Units.Conditions;
using Skyline.Utilities.Coroutines;

namespace Skyline.Units.Targeting;

/// <summary>Outlines the enemy that its unit is acting on, or would act on next.</summary>
public sealed class SelectTargetComponent : UnitComponent
{
    private readonly CoroutineContainer _checkLoop = new();
    private readonly SelectableUnit _selectableTarget = new();
    private (IUnitCondition Condition, UnitSearcher Searcher)[] _cachedSearchers = [];
    private ITargetSelector _targetSelector = null!;
    private TargetsSearchConfig _targetsConfig = null!;

    public SelectTargetConfig Config { get; init; } = new();

    [Inject]
    public void Construct(ITargetSelector targetSelector, IConfigProviderService configProvider)
    {
        _targetSelector = targetSelector;
        _targetsConfig = configProvider.Get<TargetsSearchConfig>()!;
        _targetSelector.SetTarget(_selectableTarget);
    }

    protected override void OnEnabled()
    {
        // Flattened to one entry for each pair of condition and search, in config order, which is
        // also their priority.
        _cachedSearchers =
        [
            .. from entry in Config.Conditions
               from search in entry.SearchConfigs
               select (entry.UnitCondition, new UnitSearcher(Unit, search, _targetsConfig)),
        ];
        _checkLoop.Start(SelectRepeatedly());
    }

    protected override void OnDisabled()
    {
        // Stopped before the reset, so that no further tick can outline a unit again.
        _checkLoop.Stop();
        _targetSelector.Reset();
    }

    private IEnumerator SelectRepeatedly()
    {
        var wait = Wait.Seconds(Config.TickRate);
        while (true)
        {
            _selectableTarget.SetTarget(FindTarget());
            _targetSelector.SetTarget(_selectableTarget);
            yield return wait;
        }
    }

    private IUnit? FindTarget()
    {
        if (Unit.CombatManager.ActiveSkills.RunningSkill is { } skill)
        {
            // Ends the choice even when it gives null: a skill without a unit as target leaves
            // nothing outlined, and no search runs.
            return (skill.SkillTarget as UnitSkillTarget)?.Unit;
        }

        foreach (var (condition, searcher) in _cachedSearchers)
        {
            // The condition comes first, so a search runs only where it applies; an empty result
            // moves on to the next pair.
            if (condition.IsPassed(Unit) && searcher.GetUnits() is [var first, ..])
            {
                return first;
            }
        }

        return null;
    }
}
