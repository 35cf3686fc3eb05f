using Skyline.Configuration.Settings;
using Skyline.Engine.Core;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework.Usage;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;

namespace Skyline.Skills.Framework;

/// <summary>
/// Turns button input into the hero's skills: continues, chains or interrupts the running skill or starts another, and reports the result
/// to the buttons.
/// </summary>
public sealed class PlayerSkillTaskManager : AbstractSkillTaskManager
{
    private const string FatalityFamilyName = SkillFamilies.Ultimate;

    private static readonly Func<float> OneChargeProvider = static () => 1f;

    private readonly ActiveSkillsUsageSequence _usageSequence;
    private readonly IAttackPowerConfiguration _attackPowerConfiguration;

    /// <summary>The real time at which a skill of each family was last started here.</summary>
    private readonly Dictionary<string, double> _startTimes = [];

    /// <summary>What the next skill's button has done so far.</summary>
    private readonly List<ButtonState> _nextStates = [];

    /// <summary>Seconds that the next skill's button had been down when it was chosen.</summary>
    private float _nextDuration;
    private IActiveSkill? _runningSkill;
    private IActiveSkill? _cutSkill;
    private IActiveSkill? _nextSkill;

    public PlayerSkillTaskManager(
        IUnit unit,
        IActiveSkillsManager skillsManager,
        IReadOnlyList<ActiveSkillModel> baseSkills,
        ActiveSkillsUsageSequence usageSequence,
        IAttackPowerConfiguration attackPowerConfiguration)
        : base(unit, skillsManager, baseSkills)
    {
        _usageSequence = usageSequence;
        _attackPowerConfiguration = attackPowerConfiguration;
        SubscribeOnEnergyChange();
    }

    public override void Initialize() => UpdateUltimateButtonState();

    public override void HandleEvent(string familyName, ButtonState state, float duration)
    {
        if (state == ButtonState.None)
        {
            return;
        }

        if (_nextSkill is { } next)
        {
            if (next.Family == familyName)
            {
                _nextStates.Add(state);
            }

            return;
        }

        if (!Unit.State.CanUseSkills || UnitUtils.HasAnyAttribute(Unit, UnitAttributesUtility.DeadAttributes))
        {
            return;
        }

        if (SkillsManager.RunningSkill is { } running)
        {
            if (!running.CanBeInterrupted)
            {
                _ = TryContinue(familyName, state, running)
                    || TrySelectNextSkill(familyName, running, state, duration)
                    || TryInterrupt(familyName, running, state, duration);
                return;
            }

            running.Interrupt();
        }

        if (Unit.CanUseSkill || CanStartFamily(familyName))
        {
            TryStart(familyName, state, duration);
        }
    }

    public override IActiveSkill? GetPreparedSkill(string familyName) =>
        FindAvailable(_usageSequence.FindSequence(familyName)?.Sequence ?? [], familyName, ButtonState.None)?.Skill;

    public override SkillResponseType StartSkill(IActiveSkill skill, ButtonState state, params object[] args)
    {
        // First of all: a queued skill that is over at once would else be started again by its own end.
        _nextSkill = null;
        var response = SkillResponseType.ErrorUsage;
        if (skill.IsAvailable(skill.Family, state))
        {
            Follow(skill);
            _startTimes[skill.Family] = Runtime.Current.Clock.RealTime;
            skill.Use(state, args);
            response = SkillResponseType.SuccessUsage;
        }

        if (skill.Status == SkillStatus.Failed)
        {
            response = SkillResponseType.ErrorUsage;
        }

        Answer(skill, response);
        if (response == SkillResponseType.ErrorUsage)
        {
            // The answer dims the button, also that of an ultimate whose power is still there.
            UpdateUltimateButtonState();
        }

        return response;
    }

    private void TryStart(string familyName, ButtonState state, float duration)
    {
        if (_usageSequence.FindSequence(familyName) is not { } sequence
            || FindAvailable(sequence.Sequence, familyName, state) is not var (model, skill))
        {
            return;
        }

        if (StartSkill(skill, state, duration) == SkillResponseType.SuccessUsage)
        {
            sequence.SkillExecuted(model);
        }
    }

    private bool TryContinue(string familyName, ButtonState state, IActiveSkill running)
    {
        if (running.Family != familyName || !running.TryContinue(state))
        {
            return false;
        }

        Answer(running, SkillResponseType.SuccessUsage);
        return true;
    }

    private bool TrySelectNextSkill(string familyName, IActiveSkill running, ButtonState state, float duration)
    {
        if (FindAvailable(_usageSequence.GetNextSkillsInSequence(running.Key), familyName, state) is not var (_, next))
        {
            return false;
        }

        // What begins with a press, such as a sprint, is only kept up by a held button: queued, it would shut out the other buttons.
        var goesOn = state == ButtonState.Hold && next.UseTrigger.HasFlag(ButtonState.Press);
        if (running.Family == SkillFamilies.Evade && (goesOn || IsSpent(familyName, state, duration)))
        {
            return false;
        }

        // The running skill may be one that the game started by itself; its end must start the next one too.
        Follow(running);
        _nextSkill = next;
        _nextStates.Clear();
        _nextStates.Add(state);
        _nextDuration = duration;
        return true;
    }

    /// <summary>
    /// Whoever dodges out of a charged shot may still hold its button, and doesn't ask for another one. Nor does he ask for a leap if he
    /// lets go of the button with which he had gathered himself for it.
    /// </summary>
    private bool IsSpent(string familyName, ButtonState state, float duration) =>
        _startTimes.TryGetValue(state == ButtonState.Release ? SkillFamilies.Evade : familyName, out var startTime)
        && duration >= (float)(Runtime.Current.Clock.RealTime - startTime);

    private bool TryInterrupt(string familyName, IActiveSkill running, ButtonState state, float duration)
    {
        if (FindAvailable(_usageSequence.GetSkillsForInterruption(running.Key), familyName, state) is not var (_, skill))
        {
            return false;
        }

        StopFollowing();
        _cutSkill = running;
        StartSkill(skill, state, duration);
        EndCutSkill();
        return true;
    }

    private void EndCutSkill()
    {
        var cut = _cutSkill;
        _cutSkill = null;
        cut?.Interrupt();
    }

    private (ActiveSkillModel Model, IActiveSkill Skill)? FindAvailable(
        IReadOnlyList<ActiveSkillModel> models, string familyName, ButtonState state)
    {
        for (var i = 0; i < models.Count; i++)
        {
            var skill = SkillsManager.Get(models[i]);
            if (skill.IsAvailable(familyName, state))
            {
                return (models[i], skill);
            }
        }

        return null;
    }

    private bool CanStartFamily(string familyName)
    {
        foreach (var availability in Unit.Settings.SkillFamilyAvailabilitySet)
        {
            if (availability.CanLaunch(Unit, familyName))
            {
                return true;
            }
        }

        return false;
    }

    private void Follow(IActiveSkill skill)
    {
        StopFollowing();
        _runningSkill = skill;
        skill.SubscribeOnSetStatus(SetStatus);
    }

    private void StopFollowing()
    {
        _runningSkill?.UnSubscribeOnSetStatus(SetStatus);
        _runningSkill = null;
    }

    private void SetStatus(SkillStatus status)
    {
        switch (status)
        {
            case SkillStatus.Running:
                // By now the new skill has read the state that the old one leaves, and it has not set its own yet.
                EndCutSkill();
                break;
            case SkillStatus.Success:
                StopFollowing();
                if (SkillsManager.RunningSkill is { } successor)
                {
                    Follow(successor);
                }
                else if (_nextSkill is { } next)
                {
                    StartNext(next);
                }

                break;
            case SkillStatus.Failed:
                StopFollowing();
                _nextSkill = null;
                break;
        }
    }

    /// <summary>A button that was held or let go while the skill waited counts as if it were held or let go now.</summary>
    private void StartNext(IActiveSkill skill)
    {
        ButtonState[] states = [.. _nextStates];
        StartSkill(skill, states[0], _nextDuration);
        foreach (var state in states.AsSpan(1))
        {
            if (skill.Status == SkillStatus.Running)
            {
                skill.TryContinue(state);
            }
        }
    }

    private void Answer(IActiveSkill skill, SkillResponseType response) => Unit.Events.Fire(skill.Answer(response));

    private void SubscribeOnEnergyChange()
    {
        var watch = Runtime.Current.Samples.EachFrame(() => Unit.State.AttackPower.Value, AttackPowerChanged, changesOnly: true);
        Unit.Body.OnUnitDestroyed += _ => watch.Dispose();
        UpdateUltimateButtonState();
    }

    private void UpdateUltimateButtonState() => AttackPowerChanged(Unit.State.AttackPower.Value);

    private void AttackPowerChanged(float power)
    {
        var isFull = power >= _attackPowerConfiguration.AttackPowerForUltimate;
        Unit.Events.Fire(new ActiveSkillLaunchResponseSignal(
            FatalityFamilyName, OneChargeProvider, 1, 0f, true, isFull ? SkillResponseType.Available : SkillResponseType.ErrorUsage));
    }
}
