using Skyline.Skills.Framework.Search;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <content>Targets: whom the skill may reach, and what it is aimed at.</content>
public abstract partial class AbstractActiveSkill<T>
{
    private readonly List<IUnit> _foundUnits = [];
    private readonly List<IUnitSearcher> _extraUnitSearchers = [];
    private IUnitSearcher? _unitSearcher;

    public ISkillTarget? SkillTarget { get; protected set; }

    public IReadOnlyList<IUnit> FoundTargets { get; protected set; } = [];

    protected IUnitSearcher UnitSearcher =>
        _unitSearcher ??= Data.SearchConfig is { } config ? CreateSearcher(config) : new MockUnitSearcher();

    protected IReadOnlyList<IUnitSearcher> UnitExtraSearchers
    {
        get
        {
            if (Data.SearchConfig is not null && _extraUnitSearchers.Count != Data.ExtraSearchConfigs.Count)
            {
                _extraUnitSearchers.Clear();
                _extraUnitSearchers.AddRange(Data.ExtraSearchConfigs.Select(CreateSearcher));
            }

            return _extraUnitSearchers;
        }
    }

    /// <summary>The first of the searches that allows the skill decides.</summary>
    protected bool TrySearchTargets()
    {
        if (Test(Data.SearchConfig, UnitSearcher))
        {
            return true;
        }

        var searchers = UnitExtraSearchers;
        for (var i = 0; i < searchers.Count; i++)
        {
            if (Test(Data.ExtraSearchConfigs[i], searchers[i]))
            {
                return true;
            }
        }

        return false;
    }

    protected bool IsTargetCorrect(IUnit unit) =>
        Data.SearchConfig is { } config && TryFind(config, UnitSearcher) && config.AllowUnitsInSearchArea && _foundUnits.Contains(unit);

    /// <summary>Without a target the skill is aimed at what lies ahead.</summary>
    protected void TryInitTarget(IUnit? target) => SkillTarget = target is null ? new EmptySkillTarget(Unit) : new UnitSkillTarget(target);

    protected void CheckIsTargetDead(IReadOnlyList<IUnit>? hitUnits)
    {
        if (hitUnits is not null && HasDeadUnits(hitUnits))
        {
            TargetUnitDead();
        }
    }

    protected virtual void TargetUnitDead()
    {
    }

    /// <summary>Pays for a skill whose search asks for the power of an ultimate.</summary>
    protected void SpendAttackPower()
    {
        if (Data.SearchConfig is { RequiredEnergy: > 0f } && Unit.State.AttackPowerForUltimate > 0)
        {
            Unit.State.SpendAttackPower(Unit.State.AttackPowerForUltimate);
        }
    }

    protected static bool HasDeadUnits(IReadOnlyList<IUnit> units)
    {
        for (var i = 0; i < units.Count; i++)
        {
            if (units[i].Health.Normalize <= 0f)
            {
                return true;
            }
        }

        return false;
    }

    private IUnitSearcher CreateSearcher(SearchUnitConfig config) =>
        new UnitSearcher(Unit, config, ConfigProvider.Get<TargetsSearchConfig>() ?? new TargetsSearchConfig());

    private bool Test(SearchUnitConfig? config, IUnitSearcher searcher)
    {
        if (!searcher.CanSearch)
        {
            return false;
        }

        return config is null
            || (TryFind(config, searcher)
                && (config.AllowUnitsInSearchArea || _foundUnits.Count == 0)
                && (searcher.AvailableWithoutTargets || _foundUnits.Count > 0));
    }

    /// <summary>Keeps the units that were found if there are neither too few nor too many of them.</summary>
    private bool TryFind(SearchUnitConfig config, IUnitSearcher searcher)
    {
        var units = searcher.GetUnits();
        if (units.Count < config.TargetsCount.Min || units.Count > config.TargetsCount.Max)
        {
            return false;
        }

        _foundUnits.Clear();
        for (var i = 0; i < units.Count; i++)
        {
            _foundUnits.Add(units[i]!);
        }

        FoundTargets = _foundUnits;
        return true;
    }
}
