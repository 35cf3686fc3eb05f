using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive;

/// <summary>The model of a passive skill.</summary>
public abstract class PassiveSkillModel : SkillModel
{
    private string? _skillKey;

    /// <summary>Seconds; below 0 it never ends.</summary>
    public float Duration { get; init; } = -1f;

    public override string SkillKey => _skillKey ??= $"{Key}_passive_skill_{GetType().Name}";

    public abstract IPassiveSkill CreateSkill(IUnit unit, Container container);
}
