using Skyline.Engine.Core.Time;
using Skyline.Skills.Framework;

namespace Skyline.Services.Reporting.Gameplay;

/// <summary>Times the uses of one skill.</summary>
internal sealed class SkillActionState : IDisposable
{
    private readonly IActiveSkill _skill;
    private readonly Clock _clock;
    private readonly Action<SkillActionState> _onSkillComplete;
    private int _startTime;

    public SkillActionState(IActiveSkill skill, Clock clock, Action<SkillActionState> onSkillComplete)
    {
        _skill = skill;
        _clock = clock;
        _onSkillComplete = onSkillComplete;
        skill.SubscribeOnSetStatus(OnStatus);
    }

    public string Key => _skill.Key;

    public SkillStatus Status { get; private set; }

    /// <summary>Of the last use, in milliseconds.</summary>
    public float Duration { get; private set; }

    public Dictionary<string, object?> AnalyticArguments => new() { ["Name"] = Key, ["Duration"] = Duration, ["Status"] = $"{Status}" };

    public void Dispose() => _skill.UnSubscribeOnSetStatus(OnStatus);

    private void OnStatus(SkillStatus status)
    {
        if (status == SkillStatus.Running)
        {
            _startTime = AnalyticUtility.Milliseconds(_clock);
        }
        else if (status is SkillStatus.Failed or SkillStatus.Success)
        {
            Status = status;
            Duration = AnalyticUtility.Milliseconds(_clock) - _startTime;
            _onSkillComplete(this);
        }
    }
}
