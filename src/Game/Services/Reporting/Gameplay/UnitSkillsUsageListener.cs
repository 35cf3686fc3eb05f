using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Services.Reporting.Gameplay;

/// <summary>Reports the skills that the hero uses.</summary>
public sealed class UnitSkillsUsageListener(Runtime runtime, IUnitFactory unitFactory, IGameFeaturesConfiguration features)
    : IInitialize, IDisposable
{
    private readonly Dictionary<string, SkillActionState> _states = [];
    private ICombatManager? _combatManager;
    private IActiveSkillsManager? _skills;

    public void Initialize() => unitFactory.OnSpawnPlayer += OnSpawnPlayer;

    public void Dispose()
    {
        unitFactory.OnSpawnPlayer -= OnSpawnPlayer;
        _combatManager?.OnBuildComplete -= TrackSkills;
        DropSkills();
    }

    private void OnSpawnPlayer(IUnit player)
    {
        if (features.CollectPlayerSkillsAnalytic)
        {
            _combatManager?.OnBuildComplete -= TrackSkills;
            _combatManager = player.CombatManager;
            _combatManager.OnBuildComplete += TrackSkills;
            TrackSkills();
        }
    }

    private void TrackSkills()
    {
        DropSkills();
        _skills = _combatManager!.ActiveSkills;
        _skills.OnAddSkill += Add;
        _skills.OnRemoveSkill += Remove;
        foreach (var skill in _skills.AllSkills)
        {
            Add(skill);
        }
    }

    private void DropSkills()
    {
        _skills?.OnAddSkill -= Add;
        _skills?.OnRemoveSkill -= Remove;
        foreach (var state in _states.Values)
        {
            state.Dispose();
        }

        _states.Clear();
    }

    private void Add(IActiveSkill skill)
    {
        if (!_states.ContainsKey(skill.Key))
        {
            _states.Add(skill.Key, new SkillActionState(skill, runtime.Clock, Report));
        }
    }

    private void Remove(IActiveSkill skill)
    {
        if (_states.Remove(skill.Key, out var state))
        {
            state.Dispose();
        }
    }

    private void Report(SkillActionState state)
    {
        if (features.PlayerSkillsAnalyticSkillKeys is var keys && (keys.Count == 0 || keys.Contains(state.Key)))
        {
            Analytics.SendAttributionEvent("SkillUsed", state.AnalyticArguments);
        }
    }
}
